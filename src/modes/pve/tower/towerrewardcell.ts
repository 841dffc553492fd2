/*
 * Turns a floor's row into a claim row: the floor reached is measured against the floor needed,
 * and the claim button asks the server for that floor's gift.
 */
import { claimrow, claimState } from '../../../activities/pieces/claimrow';
import { text } from '../../../foundation/clientdb';
import { Server } from '../../../net/csdefmanager';
import { goodsOf } from '../../../rules/eventgoods';
import { type TowerFloorRow, towermanager } from './towermanager';

/** A milestone of a tower. */
export class towerrewardcell extends claimrow {
  /**
   * The first argument of claimState is a fixed false, since getMilestones has already left out
   * the gifts that were taken. With 17 floors climbed, the row for floor 20 has have 17 and need
   * 20.
   */
  setData(type: number, row: TowerFloorRow): void {
    const have = towermanager.instance.getTowerDB(type).floor;
    this.show({
      words: text('reachTowerFloor', row.floor),
      have,
      need: row.floor,
      goods: goodsOf(row, 'specialReward', 'specialNum'),
      state: claimState(false, have >= row.floor),
      claim: () => Server.Tower.reward(type, row.floor),
    });
  }
}
