// The chests of the raid: which ones a damage wins, how they look, how they fall.
import type { Drop } from '../../../../content/records';
import { Node, Sprite, tween } from '../../../engine';
import { clientdb } from '../../../foundation/clientdb';
import { getRandomNum } from '../../../foundation/dice';
import { constants } from '../../../rules/constants';
import { chestsAt, raidLevel, WHETSTONES_A_CHEST } from '../../../rules/guilds';

const PICTURES = { first: 17, last: 24 };
const SIZE = 72;
/** The steps of a chest's fall: down, then ever smaller bounces. */
const FALL = [
  [0.5, -200, 'sineIn'],
  [0.3, 60, 'sineOut'],
  [0.35, -60, 'sineIn'],
  [0.2, 20, 'sineOut'],
  [0.3, -20, 'sineIn'],
  [0.1, 5, 'sineOut'],
  [0.1, -5, 'sineIn'],
] as const;

export const threshold = (level: number): number | undefined => clientdb.instance.getGuildFight()?.[level]?.dmgMin;
export const hurtLevel = (boss: number, damage: number): number => raidLevel(boss, damage, threshold);
/** The damage that a sweep was paid for: the record or, if the team has become much weaker since, the least that wins as many chests. */
export function sweptDamage(boss: number, record: number, drops: readonly Drop[]): number {
  const whetstones = drops.find(({ objectID }) => objectID === constants.ITEM_ENHANCE)?.objectCount ?? 0;
  const chests = whetstones / WHETSTONES_A_CHEST;
  if (chests >= chestsAt(hurtLevel(boss, record))) return record;
  return chests && Math.max(1, threshold(100 * boss + chests - 1) ?? 0);
}
export const chestPicture = (level: number): string => `ui/common/common_0${Math.min(PICTURES.last, PICTURES.first + chestsAt(level))}`;

/** Drops the chests of the levels after `from`, up to `to`, somewhere below the middle of a node. */
export function dropChests(onto: Node, from: number, to: number): void {
  const random = (spread: number) => getRandomNum(-spread, spread);
  for (let level = from + 1; level <= to; level++) {
    const chest = onto.addChild(new Node('chest'));
    Object.assign(chest.add(Sprite), { sizeMode: 'custom', path: chestPicture(level) });
    chest.setSize(SIZE, SIZE);
    chest.setPosition(random(200), random(50));
    const fall = tween(chest);
    for (const [seconds, y, easing] of FALL) fall.by(seconds, { y }, { easing });
    fall.start();
  }
}
