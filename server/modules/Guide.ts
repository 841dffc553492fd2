import { type Player, serverModule } from '../frame';

/** How far the player is in the tutorial. */
serverModule('Guide', {
  fresh: () => ({ id: 0 }),
  /** The tutorial used to count as finished after its first sentence. Whoever has asked nobody in yet begins it again. */
  renew(p) {
    if (p.my.Guide.id === FINISHED && !p.my.PetBox.drawCount) p.my.Guide.id = 0;
  },
  login(p) {
    p.push.Guide.onSetGuide(p.my.Guide);
  },
  ready: { mid: finish, full: finish },
  requests: {
    save(p, id) {
      p.my.Guide.id = id;
      p.push.Guide.onSave({ id });
    },
  },
});

/** The saved step of a player who has finished the tutorial. */
const FINISHED = -1;
function finish(p: Player): void {
  p.my.Guide.id = FINISHED;
}

declare module '../frame' {
  interface Save {
    Guide: { id: number };
  }
}
