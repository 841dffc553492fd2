import type { PuzzleSlot } from '../../../content/protocol/ActivityPuzzle';
import type { ById } from '../../../content/records';
import type { Handles, Reply } from '../../../content/schema';
import { basetip } from '../../foundation/basetip';
import { NET_EVT } from '../../foundation/eventdef';
import { emit } from '../../foundation/eventmanager';
import { tipsmanager } from '../../foundation/tipsmanager';
import { petmanager } from '../../heroes/petmanager';
import { handler } from '../../net/csdefmanager';
import type { s_tenpetshow } from '../../recruit/summon/s_tenpetshow';
import { type Added, activitymamanager, addToStore } from '../activitymamanager';

/** The strips by their number from 1 on; none until the server has been asked. */
export const puzzleDB = (): ById<PuzzleSlot> => activitymamanager.instance.getValue<ById<PuzzleSlot>>('puzzleDB') ?? {};

const puzzle = addToStore({
  /** Merges changed strips. A plain number in place of a slot sets only its lock. */
  updatePuzzleDB(slots: ById<PuzzleSlot | number>): void {
    const all: ById<Partial<PuzzleSlot>> = { ...puzzleDB() };
    for (const [key, slot] of Object.entries(slots)) all[key] = typeof slot === 'object' ? slot : { ...all[key], lock: slot };
    this.setValue('puzzleDB', all);
  },
});
declare module '../activitymamanager' {
  interface activitymamanager extends Added<typeof puzzle> {}
}

/** Keeps the puzzle's strips. After an exchange the server sends the new ones by itself. */
export class ActivityPuzzle extends handler implements Handles<'ActivityPuzzle'> {
  onQuery({ data }: Reply<'ActivityPuzzle', 'onQuery'>): void {
    activitymamanager.instance.setValue('puzzleDB', data);
    emit(NET_EVT.ACTIVITY_RORATINGCARD_QUERY);
  }
  onUpdate({ data }: Reply<'ActivityPuzzle', 'onUpdate'>): void {
    activitymamanager.instance.updatePuzzleDB(data);
    emit(NET_EVT.ACTIVITY_RORATINGCARD_TURN);
  }
  onChangeLock({ data }: Reply<'ActivityPuzzle', 'onChangeLock'>): void {
    activitymamanager.instance.updatePuzzleDB(data);
    emit(NET_EVT.ACTIVITY_LOCK_STATE_CHANGE, data);
  }
  /** Introduces the hero first, then shows the whole reward. */
  onExchange({ data: { dropData = [] } }: Reply<'ActivityPuzzle', 'onExchange'>): void {
    const tips = tipsmanager.instance;
    const [first] = dropData;
    const showAll = () => tips.showGetRewardTip(dropData);
    if (!first?.petID) showAll();
    else {
      const hero = petmanager.instance.getPetByID(first.petID) ?? first.objectID;
      tips.showTip<s_tenpetshow>('prefab/summon/s_tenpetshow', hero, node => node.get(basetip)!.setHideCallFunc(showAll));
    }
  }
}
