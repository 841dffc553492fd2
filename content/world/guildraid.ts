// The bosses of the Guild Raid, one for each ten levels, and what a fight against one pays.
import { constants } from '../../src/rules/constants';
import { fighter, foe, powerOf } from '../../src/rules/fighters';
import { RAID_CHESTS, RAID_LEVELS, WHETSTONES_A_CHEST } from '../../src/rules/guilds';
import { FOE_TABLES, foeId, foeRow, whoIs } from './road';
import { range } from './words';

const KINDS = [10140, 10105, 10115, 10135, 10130, 10110, 10125, 10120, 10076, 10054, 10056, 10059, 10066, 10143, 10144];
/** The boss's place: alone, in the middle of the back row. */
const PLACE = 5;
/** The damage of a usual team in one fight, as a multiple of its power. It wins the tenth chest. */
export const USUAL_DAMAGE = 1.1;
/** The factor on the boss's HP: he is never defeated, only the damage counts. */
const LIVES = 1000;

const CHI_TICKET = 45006;
/** What a fight pays from which level of the player on: for each chest, or once. */
const PAY = [
  { id: constants.ITEM_ENHANCE, from: 1, aChest: WHETSTONES_A_CHEST, once: 0 },
  { id: CHI_TICKET, from: 42, aChest: 0, once: 1 },
  { id: constants.ITEM_SOUL, from: 80, aChest: 2, once: 0 },
];
export const raidPay = (level: number, chests: number) =>
  PAY.filter(({ from }) => level >= from).map(({ id, aChest, once }) => [id, once + aChest * chests] as const);

const bosses = RAID_LEVELS.map((level, i) => ({ number: i + 1, level, foeID: foeId(FOE_TABLES.guildRaid, i + 1, PLACE), who: whoIs(KINDS[i]) }));

export const raidFoes = bosses.map(({ level, foeID, who }) => {
  const { atk, hp, def } = foe(level);
  return foeRow(foeID, who, level, { atk: 2 * atk, hp: LIVES * hp, def });
});

export const raidBosses = bosses.map(({ number, level, foeID }) => ({
  id: number,
  monsterID5: foeID,
  ...Object.fromEntries(raidPay(level, 1).map(([id], i) => [`drop${i + 1}`, id])),
}));

/** Even steps: any damage wins the first chest, and each dmgMin the next. */
export const raidChests = bosses.flatMap(({ number, level }) => {
  const step = Number(((USUAL_DAMAGE * 6 * powerOf(fighter(level))) / 9).toPrecision(2));
  return range(RAID_CHESTS + 1, 0).map(chests => ({ id: 100 * number + chests, dmgMin: chests * step }));
});
