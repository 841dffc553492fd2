import type { CastStone, Weapon } from '../../content/protocol/ShenBing';
import type { ById } from '../../content/records';
import { serverModule } from '../frame';

/** Fabled weapons and the stones in them. */
serverModule('ShenBing', {
  fresh: () => ({ weapons: {}, stones: {} }),
  login(p) {
    p.push.ShenBing.onSetShenBingDB(p.my.ShenBing.weapons);
    p.push.ShenBing.onSetCastStoneDB(p.my.ShenBing.stones);
  },
});

declare module '../frame' {
  interface Save {
    ShenBing: { weapons: ById<Weapon>; stones: ById<CastStone> };
  }
}
