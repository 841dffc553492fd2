import { serverModule } from '../frame';

/** Which events run, and everything that configures them. None runs yet. */
serverModule('ActivityConfig', {
  login(p) {
    p.push.ActivityConfig.onSetActivityControlConfig({});
    p.push.ActivityConfig.onSetActivityCaseConfig({});
    p.push.ActivityConfig.onActivityExtraConfig({});
    p.push.ActivityConfig.onSetExtReward([]);
    p.push.ActivityConfig.onSetActivityAnywayConfig({ giftPack: {} });
  },
});
