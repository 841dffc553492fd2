import type { TurnRecord } from '../../content/protocol/ActivityTurn';
import type { ById } from '../../content/records';
import { serverModule } from '../frame';

/** The turntable. */
serverModule('ActivityTurn', {
  fresh: () => ({}),
  login(p) {
    p.push.ActivityTurn.onSetTurnDB(p.my.ActivityTurn);
  },
});

declare module '../frame' {
  interface Save {
    ActivityTurn: ById<TurnRecord>;
  }
}
