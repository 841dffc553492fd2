// The puzzle: strips are spun until they show one hero.
import { tipsmanager } from '../../foundation/tipsmanager';
import { Server } from '../../net/csdefmanager';
import { EVENT } from '../../rules/events';
import { isSolved } from '../../rules/fair';
import { registerActivity } from '../types';
import { puzzleDB } from './ActivityPuzzle';

export function install(): void {
  // The record given to open reaches the pop-up unchanged, while query needs only its id.
  registerActivity(EVENT.WHO_IS_IT, {
    open: record => tipsmanager.instance.showRotatingCardTip(record),
    query: ({ id }) => Server.ActivityPuzzle.query(id),
    // Judged from the stored strips, an empty record until the server's first answer is stored.
    isPrize: () => isSolved(puzzleDB()),
  });
}
