// What the buttons of the bag do with an item: chests and packs are opened, potions and tokens used up.
import type { Tunable } from '../../content/tables/control';
import { setting, type TextName, text } from '../foundation/clientdb';
import { player } from '../foundation/ports';
import { tipsmanager } from '../foundation/tipsmanager';
import { playerdata } from '../main/player/playerdata';
import { Server } from '../net/csdefmanager';
import { askForGoods } from '../net/reports';
import { checkIsBagFull, getMaxOpenCount } from './boxes';
import type { itemdata } from './itemdata';
import { itemmanager } from './itemmanager';

/**
 * Values of buttonType. With any other value useItem does nothing, unless isQuick is set.
 */
const BUTTON = { OPEN: 1, USE: 2 } as const;
/**
 * Values of itemType that open tells apart; the numbers in FILLS belong to the same field.
 */
const TYPE = { BOX: 2, PACK: 3 } as const;

const HOW_MANY = 4;

/** By itemType: what an item refills, the tunable with its maximum, and the text for when it is full. */
const FILLS: Readonly<Record<number, { strength: 'hp' | 'mp' | 'wp' | 'cp'; most: Tunable; isFull: TextName; use(id: number, count: number): void }>> = {
  4: { strength: 'hp', most: 'role_hp_max_limit', isFull: 'burstingWithStamina', use: (id, count) => Server.Item.useHPItem(id, count) },
  5: { strength: 'mp', most: 'role_mp_max_limit', isFull: 'burstingWithVigour', use: (id, count) => Server.Item.useMPItem(id, count) },
  13: { strength: 'wp', most: 'role_wp_max_limit', isFull: 'raidsToSpare', use: (id, count) => Server.Item.useWPItem(id, count) },
  19: { strength: 'cp', most: 'cruise_Times_Num', isFull: 'patrolsToSpare', use: (id, count) => Server.Item.useCPItem(id, count) },
};

/** One chest or pack after the other. */
const openBox = (id: number, count: number, chosen = 0) => askForGoods(itemmanager.instance, () => Server.Item.openBox(id, count, chosen));

/** Uses an item; with isQuick, as many as fit. */
export function useItem(id: number, isQuick = false): void {
  const item = itemmanager.instance.getMyItemByTypeID(id);
  if (!item) return;
  const { buttonType } = item.getBase();
  // A quick use goes to openBox whatever the buttonType is, and leaves the chosen reward at 0.
  if (isQuick) {
    if (!checkIsBagFull(item)) openBox(id, getMaxOpenCount(item, item.getCount()));
  } else if (buttonType === BUTTON.OPEN) open(item);
  else if (buttonType === BUTTON.USE) useUp(item);
}

function open(item: itemdata): void {
  if (checkIsBagFull(item)) return;
  const { ID, itemType, needLevel, reward, rewardChoosable } = item.getBase();
  // Tested before the type, so an item with a choice of rewards gets the choosing tip whatever its
  // itemType is.
  if (rewardChoosable) {
    // The tip answers with a position in the reward list, but openBox is given the entry at that
    // position.
    const choose = (at: number, count: number) => openBox(ID, count, reward[at]!);
    tipsmanager.instance.showOneKeyChooseTips(item, choose, getMaxOpenCount(item, item.getCount()));
  } else if (itemType === TYPE.PACK) askForGoods(itemmanager.instance, () => Server.Item.openPackage(ID, 1));
  else if (itemType === TYPE.BOX && player.getLevel() < needLevel) {
    tipsmanager.instance.refuse(text('levelTooLowToOpen'));
  } else if (itemType === TYPE.BOX) openBox(ID, 1);
}

/**
 * Offers to use up to as many items as fit below the maximum. An itemType without an entry in
 * FILLS does nothing.
 */
function useUp(item: itemdata): void {
  const { ID, itemType, effect } = item.getBase();
  const fill = FILLS[itemType];
  if (!fill) return;
  // The maximum for cp is asked of playerdata; the other three are read from their tunables.
  const holds = fill.strength === 'cp' ? playerdata.instance.getCPMaxTimes() : setting(fill.most);
  // A strength that the role doesn't have yet counts as 0. Above the maximum this gets negative,
  // which the test for a full strength below also covers.
  const missing = holds - (playerdata.instance.getRoleVo()[fill.strength] ?? 0);
  // Rounds down, so that no item is partly wasted: with a maximum of 100, 35 left and an effect of
  // 20, missing is 65 and 3 items fit, even if the player owns 5.
  const most = Math.min(item.getCount(), Math.floor(missing / effect));
  // Full means that not even one whole item fits: with 15 missing and an effect of 20 the player
  // gets the message and nothing is used.
  if (missing < effect) tipsmanager.instance.flyMsg(text(fill.isFull));
  else if (most > 0) tipsmanager.instance.showOneKeyTip(HOW_MANY, item, (count: number) => fill.use(ID, count), most);
}
