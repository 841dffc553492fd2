// The puzzle: strips are spun until they show one hero.
import type { PuzzleSlot } from '../../../content/protocol/ActivityPuzzle';
import type { ById } from '../../../content/records';
import { tipsmanager } from '../../foundation/tipsmanager';
import { Server } from '../../net/csdefmanager';
import type { activitydata } from '../activitydata';
import { activitymamanager } from '../activitymamanager';
import { registerActivity } from '../types';

export function install(): void {
  registerActivity(32, { open: record => tipsmanager.instance.showRotatingCardTip(record), isPrize: isSolved });
}

function isSolved({ id }: activitydata): boolean {
  const store = activitymamanager.instance;
  const slots = store.getValue<ById<PuzzleSlot>>('puzzleDB');
  if (!slots) return store.askOnce(id, () => Server.ActivityPuzzle.query(id));
  return new Set(Object.values(slots).map(slot => slot.id)).size <= 1;
}
