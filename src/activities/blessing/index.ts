// The blessing: floors of cards that are turned until the chosen prize is found.
import type { FlopRecord } from '../../../content/protocol/Flop';
import { countOf } from '../../foundation/clientdb';
import { tipsmanager } from '../../foundation/tipsmanager';
import { Server } from '../../net/csdefmanager';
import type { activitydata } from '../activitydata';
import { activitymamanager } from '../activitymamanager';
import { registerActivity } from '../types';

export function install(): void {
  registerActivity(116, { open: record => tipsmanager.instance.showBlessingTip(record), isPrize: canChooseOrTurn });
}

function canChooseOrTurn(event: activitydata<object, object, { step: number; costNum: number }>): boolean {
  const store = activitymamanager.instance;
  const record = store.getValue<Partial<FlopRecord>>(`flopDB${event.id}`);
  if (!record) return store.askOnce(event.id, () => Server.Flop.query(event.id));
  const floor = event.extra.find(({ step }) => step === record.level);
  return !Object.keys(record.choice ?? {}).length || (!!floor && floor.costNum <= countOf(event.setting('cost_item_id')));
}
