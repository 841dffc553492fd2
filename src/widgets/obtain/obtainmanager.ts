// Knows the ways to obtain things. A way leads to the screen that gives the thing, as soon as that is open.
import type { iconrecord } from '../../foundation/basedata';
import { text } from '../../foundation/clientdb';
import { commondefine as D } from '../../foundation/commondefine';
import { scenemanager } from '../../foundation/scenemanager';
import { tipsmanager } from '../../foundation/tipsmanager';
import { type way, wayOf } from '../../foundation/ways';
import { recordOf } from '../icons/iconparts';

/** Column of an object's row that lists its ways. */
const WAYS_OF: Readonly<Record<number, string>> = {
  [D.T_SPIRITE]: 'fragmentWayNum',
  [D.T_EQUIP_FRAGMENT]: 'fragmentWayNum',
  [D.T_BATTLE_PET_FRAGMENT]: 'fragmentWayNum',
  [D.T_AWAKE_ITEM]: 'obtainWay',
  [D.T_TREASURE]: 'obtainWay',
  [D.T_TREASURE_FRAGMENT]: 'obtainWay',
  [D.T_GANGQI]: 'obtainwayID',
};

export class obtainmanager {
  static readonly instance = new obtainmanager(); // lasts: it keeps nothing

  /** Shows the ways to an object. isShort: the player has just tried to pay with it, and is told that it is not enough. */
  showObtainTip(objectID: number, isShort = false): void {
    tipsmanager.instance.showObtainwaytip(objectID, () => {
      if (isShort) tipsmanager.instance.flyMsg(text('notEnoughOf', recordOf(objectID)?.getBase()?.name ?? ''));
    });
  }

  /** The ids that an object lists, as far as the game has these ways. */
  waysOf(record: iconrecord, row: Record<string, number[] | undefined>, kind: number): readonly number[] {
    const listed = kind === D.T_NEWPET ? (record as { obtainWay?: number[] }).obtainWay : row[WAYS_OF[kind] ?? 'wayNum'];
    return (listed ?? []).filter(wayOf);
  }

  /** The ways of an object's list that the player may know of: the open ones that still bring it, then those that will open. */
  sorted(wayIDs: readonly number[], objectID: number): way[] {
    const known = wayIDs.flatMap(id => wayOf(id) ?? []).filter(way => (way.isOpen ? way.brings(objectID) : !way.isToEvent));
    return [...known.filter(way => way.isOpen), ...known.filter(way => !way.isOpen)];
  }

  checkOpen = (wayID: number): boolean => !!wayOf(wayID)?.isOpen;
  goToObtainWayId(wayID: number): void {
    if (this.checkOpen(wayID)) scenemanager.instance.gotoViewByObtainWayID(wayID);
  }
}
