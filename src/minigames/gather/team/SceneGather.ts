import type { Handles, Reply } from '../../../../content/schema';
import { NET_EVT } from '../../../foundation/eventdef';
import { emit } from '../../../foundation/eventmanager';
import { handler } from '../../../net/csdefmanager';
import { gathermanager } from '../gathermanager';

/** What the server says during a run: the records of team mates, and whether a refresh or a revive has been paid. */
export class SceneGather extends handler implements Handles<'SceneGather'> {
  onPlayerSync({ data }: Reply<'SceneGather', 'onPlayerSync'>): void {
    emit(NET_EVT.GATHER_SYNC_INFO, data);
  }
  onRandSkill({ data }: Reply<'SceneGather', 'onRandSkill'>): void {
    emit(NET_EVT.GATHER_RAND_SKILL, data);
  }
  onRevive(): void {
    if (gathermanager.instance.isLive) gathermanager.instance.myHeroRevive();
  }
}
