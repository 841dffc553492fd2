import { serverModule } from '../frame';
import { recordsOf } from '../shared/eventnews';

/** The event of the first seven days. */
serverModule('ActivitySeven', {
  login: p => p.push.ActivitySeven.onSetSevenDB({ sevenDB: recordsOf(p).sevenDB }),
});
