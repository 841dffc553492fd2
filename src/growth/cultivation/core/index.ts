// The Core: each place of the team has one, and whoever stands there has what is in it.
import { registerGear } from '../../../battle/ports';
import { registerRecord, text } from '../../../foundation/clientdb';
import { NET_EVT, UI_EVT } from '../../../foundation/eventdef';
import { eventmanager } from '../../../foundation/eventmanager';
import { systems } from '../../../foundation/ports';
import { scenemanager } from '../../../foundation/scenemanager';
import { registerHeroEntry } from '../../../heroes/entries';
import { registerHeroRedPoint, registerPower } from '../../../heroes/ports';
import { playerdata } from '../../../main/player/playerdata';
import { constants } from '../../../rules/constants';
import { currentID } from '../../../rules/core';
import { SYS_VIEW_ENUM as S } from '../../../rules/systems';
import { dantianmanager } from './dantianmanager';

const BUFFS_COME = 50;

/**
 * A function rather than a constant, so that the state is looked up at each call and an opening
 * during play is noticed.
 */
const isOpen = (): boolean => systems.isOpenSys(S.DANTIAN_GENIUS);
/** A Core's tile, whose quality rises with its Unity. */
function tileOf(place: number) {
  // A row made up for the icon, which gets it through getBase. Unity level 0 gives quality 2,
  // level 3 gives quality 5.
  const row = { ID: currentID(0, 0), name: text('coreScreen'), icon: 'dantian_core', quality: 2 + dantianmanager.instance.getYiQiLevel(place) };
  return { getBase: () => row };
}

/**
 * Hooks the Core into records, hero power, battle gear, red points and the hero entry, then
 * listens for the timer and for level-ups. The callbacks look up the manager when they run, so
 * installing reads no Core data yet.
 */
export function install(): void {
  registerRecord(constants.T_GANGQI, id => dantianmanager.instance.createGangQiByTypeID(id), { isAlike: true });
  // `core` is used as a place number: the attributes belong to the place, not to the hero in it.
  registerPower('common', (_, { core }) => dantianmanager.instance.getAttr(core));
  registerGear(BUFFS_COME, ({ gangqiSlot }) => ({ buffs: dantianmanager.instance.getBuff(gangqiSlot) }));
  // While the system is closed, the first check fails and the manager isn't asked.
  registerHeroRedPoint(hero => isOpen() && dantianmanager.instance.isRedPoint(hero.getTeamPos()));
  registerHeroEntry('gangqi', {
    isOpen,
    show: (icon, _, place) => icon.setItem(tileOf(place)),
    touch: (_, slotIdx) => scenemanager.instance.changeViewBySysID(S.DANTIAN_GENIUS, { slotIdx }),
    isRedPoint: (_, place) => dantianmanager.instance.isRedPoint(place),
  });

  const bus = eventmanager.getInstance();
  // Returns at once while no point is awaited or all are reached.
  bus.on(UI_EVT.ON_TIMER, () => dantianmanager.instance.countDownDantianNext(), dantianmanager);
  // Both levels are needed to spot the crossing: if the Core opened at 30, going from 29 to 31
  // would request the record, from 30 to 31 not.
  bus.on(
    NET_EVT.PLAYER_LEVEL_UP,
    () => dantianmanager.instance.checkSyncAll(playerdata.instance.getBeforeLevel(), playerdata.instance.getLevel()),
    dantianmanager,
  );
}
