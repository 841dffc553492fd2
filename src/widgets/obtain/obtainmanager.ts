// Knows the ways to obtain things. A way leads to the screen that gives the thing, as soon as that is open.
import type { iconrecord } from '../../foundation/basedata';
import { type RowOf, text } from '../../foundation/clientdb';
import { commondefine as D } from '../../foundation/commondefine';
import { player, systems } from '../../foundation/ports';
import { scenemanager } from '../../foundation/scenemanager';
import { tipsmanager } from '../../foundation/tipsmanager';
import { wayOf } from '../../foundation/ways';
import { SYS_VIEW_ENUM as SYS } from '../../rules/systems';
import { recordOf } from '../icons/iconparts';

export interface obtainway {
  row: RowOf<'obtainway'>;
  isOpen: boolean;
}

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

  /** All ways of a list that the player may know of, the open ones first. */
  sorted(wayIDs: readonly number[]): obtainway[] {
    const ways = wayIDs.map(id => ({ row: wayOf(id)?.row, isOpen: this.checkOpen(id) }));
    const known = ways.filter((way): way is obtainway => !!way.row && (way.isOpen || way.row.jump !== SYS.DAILY_ACTIVITY));
    return [...known.filter(way => way.isOpen), ...known.filter(way => !way.isOpen)];
  }

  /** Is this way open to the player now? Shops and events decide for themselves. */
  checkOpen(wayID: number): boolean {
    const way = wayOf(wayID);
    if (!way) return false;
    const { row, event, opening } = way;
    if (way.isToEvent) return !!opening?.isOpen && player.getLevel() >= (event?.needLevel ?? 0);
    return opening?.isOpen ?? (systems.isOpenSys(row.jump) && player.getLevel() >= row.openLevel);
  }

  goToObtainWayId(wayID: number): void {
    if (this.checkOpen(wayID)) scenemanager.instance.gotoViewByObtainWayID(wayID);
  }
}
