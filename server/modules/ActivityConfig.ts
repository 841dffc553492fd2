import { serverModule } from '../frame';
import { sendControls, sendRows } from '../shared/eventnews';

/** Which events run for the player, and everything that configures them. */
serverModule('ActivityConfig', {
  // the client builds its icons from the control map, so all that they depend on goes first
  order: 1,
  login(p) {
    p.push.ActivityConfig.onSetExtReward([]);
    sendRows(p);
    sendControls(p);
  },
});
