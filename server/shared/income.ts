// What idling pays: for every minute, by the stage that the player has reached.
import { constants } from '../../src/rules/constants';
import { idle, stageLevel, stageNumber } from '../../src/rules/pacing';
import { PRIVILEGE } from '../../src/rules/privileges';
import type { Player } from '../frame';
import { privilegeOf } from './privileges';

const { ITEM_GOLD, ITEM_EXP, ITEM_MEDIUM_CALL, ITEM_ENHANCE } = constants;

/** The id of the player's last cleared stage. */
export const lastStage = (p: Player): number => Math.max(...Object.keys(p.my.NorCopy.map).map(Number));

export function idleIncome(p: Player, minutes: number): [id: number, count: number][] {
  const { coins, exp, cards, whetstones } = idle(stageLevel(stageNumber(lastStage(p))));
  const raised = (amount: number, kind: number) => amount * (1 + privilegeOf(p, kind) / 10000);
  const pay: [number, number][] = [
    [ITEM_GOLD, raised(coins, PRIVILEGE.IDLE_COINS)],
    [ITEM_EXP, raised(exp, PRIVILEGE.IDLE_EXP)],
    [ITEM_MEDIUM_CALL, cards],
    [ITEM_ENHANCE, whetstones],
  ];
  return pay.map(([id, count]) => [id, Math.floor(count * minutes)]);
}
