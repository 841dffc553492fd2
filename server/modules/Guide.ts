import { type Player, serverModule } from '../frame';

/** How far the player is in the tutorial. */
serverModule('Guide', {
  fresh: () => ({ step: 0 }),
  /**
   * Moves the step out of `id`, its name in earlier saves. There the tutorial counted as finished after its first sentence, so whoever has asked nobody in yet
   * begins it again, this once.
   */
  renew(p) {
    const me = p.my.Guide;
    if (me.id === undefined) return;
    me.step = me.id === FINISHED && !p.my.PetBox.drawCount ? 0 : me.id;
    delete me.id;
  },
  login(p) {
    p.push.Guide.onSetGuide({ id: p.my.Guide.step });
  },
  ready: { mid: finish, full: finish },
  requests: {
    save(p, id) {
      p.my.Guide.step = id;
      p.push.Guide.onSave({ id });
    },
  },
});

/** The saved step of a player who has finished the tutorial. */
const FINISHED = -1;
function finish(p: Player): void {
  p.my.Guide.step = FINISHED;
}

declare module '../frame' {
  interface Save {
    Guide: { step: number; id?: number };
  }
}
