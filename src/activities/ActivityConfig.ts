import type { Handles, Reply } from '../../content/schema';
import { platform } from '../engine';
import { clientdb } from '../foundation/clientdb';
import { handler } from '../net/csdefmanager';
import { activitymamanager } from './activitymamanager';

/** Stores the events' configuration as the server sends it. */
export class ActivityConfig extends handler implements Handles<'ActivityConfig'> {
  onSetActivityControlConfig({ data }: Reply<'ActivityConfig', 'onSetActivityControlConfig'>): void {
    activitymamanager.instance.setQueryActivityConfigTimestamp(platform.now());
    activitymamanager.instance.setData({ activityControlConfig: data });
  }
  onSetActivityCaseConfig({ data }: Reply<'ActivityConfig', 'onSetActivityCaseConfig'>): void {
    activitymamanager.instance.setData({ activityCaseConfig: clientdb.instance.checkTabToTextConfig(data) });
  }
  onActivityExtraConfig({ data }: Reply<'ActivityConfig', 'onActivityExtraConfig'>): void {
    activitymamanager.instance.setData({ activityExtraConfig: data });
  }
  onSetExtReward({ data }: Reply<'ActivityConfig', 'onSetExtReward'>): void {
    clientdb.instance.setExtReward(data);
  }
  onSetActivityAnywayConfig({ data }: Reply<'ActivityConfig', 'onSetActivityAnywayConfig'>): void {
    clientdb.instance.setServerCfg(clientdb.instance.checkTabToTextConfig(data));
  }
}

// Server modules that no screen uses. A class puts its module into the registry; a reply without a method has no effect.
export class ActivityHalfMonth extends handler {}
export class ActivityLuckCircleTurn extends handler {}
export class ActivityRank extends handler {}
export class ActivityTimeMagicClock extends handler {}
