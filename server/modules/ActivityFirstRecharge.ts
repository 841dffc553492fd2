import { serverModule } from '../frame';
import { recordsOf } from '../shared/eventnews';

/** Gifts for the first purchases. */
serverModule('ActivityFirstRecharge', {
  login: p => p.push.ActivityFirstRecharge.onSetFirstRechargeDB(recordsOf(p).firstGiftDB),
});
