import type { SevenRecord } from '../../content/protocol/ActivitySeven';
import type { ById } from '../../content/records';
import { serverModule } from '../frame';

/** The event of the first seven days. */
serverModule('ActivitySeven', {
  fresh: () => ({}),
  login(p) {
    p.push.ActivitySeven.onSetSevenDB({ sevenDB: p.my.ActivitySeven });
  },
});

declare module '../frame' {
  interface Save {
    ActivitySeven: ById<SevenRecord>;
  }
}
