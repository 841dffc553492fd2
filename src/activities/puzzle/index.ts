// The puzzle: strips are spun until they show one hero.
import { tipsmanager } from '../../foundation/tipsmanager';
import { Server } from '../../net/csdefmanager';
import { EVENT } from '../../rules/events';
import { isSolved } from '../../rules/fair';
import type { activitydata } from '../activitydata';
import { activitymamanager } from '../activitymamanager';
import { registerActivity } from '../types';
import { puzzleDB } from './ActivityPuzzle';

export function install(): void {
  registerActivity(EVENT.WHO_IS_IT, { open: record => tipsmanager.instance.showRotatingCardTip(record), isPrize: canExchange });
}

function canExchange({ id }: activitydata): boolean {
  activitymamanager.instance.askOnce(id, () => Server.ActivityPuzzle.query(id));
  return isSolved(puzzleDB());
}
