import type { Manual } from '../../content/protocol/Holy';
import type { ById } from '../../content/records';
import { serverModule } from '../frame';

/** Manuals that heroes wear. */
serverModule('Holy', {
  fresh: () => ({}),
  login(p) {
    p.push.Holy.onSetHolyDB(p.my.Holy);
    p.push.Holy.onSetFragmentDB({});
  },
});

declare module '../frame' {
  interface Save {
    Holy: ById<Manual>;
  }
}
