import { type Player, serverModule } from '../frame';

/** How far the player is in the tutorial. */
serverModule('Guide', {
  fresh: () => ({ id: 0 }),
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

/** No step has this number: the player has seen them all. */
const FINISHED = -1;
function finish(p: Player): void {
  p.my.Guide.id = FINISHED;
}

declare module '../frame' {
  interface Save {
    Guide: { id: number };
  }
}
