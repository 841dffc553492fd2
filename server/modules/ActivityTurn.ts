import { serverModule } from '../frame';
import { recordsOf } from '../shared/eventnews';

/** The turntable. */
serverModule('ActivityTurn', {
  login: p => p.push.ActivityTurn.onSetTurnDB(recordsOf(p).turnDB),
});
