import type { FirstRecharge } from '../../content/protocol/ActivityFirstRecharge';
import type { ById } from '../../content/records';
import { serverModule } from '../frame';

/** Gifts for the first purchases. */
serverModule('ActivityFirstRecharge', {
  fresh: () => ({}),
  login(p) {
    p.push.ActivityFirstRecharge.onSetFirstRechargeDB(p.my.ActivityFirstRecharge);
  },
});

declare module '../frame' {
  interface Save {
    ActivityFirstRecharge: ById<FirstRecharge>;
  }
}
