// How much there is of each kind of deed. No task asks for more, and those that come back ask for what never ends, which isn't in here.
import { LAMP_TOWER } from '../../src/rules/challenges';
import { constants } from '../../src/rules/constants';
import { enhanceCap } from '../../src/rules/gear';
import { LAST_STAGE, stageId, TOP_LEVEL } from '../../src/rules/pacing';
import conditionmapdata from '../tables/conditionmapdata';
import equiplvmaster from '../tables/equiplvmaster';
import { floorAt } from './towers';

const GEAR = enhanceCap(TOP_LEVEL);
export const mostOf: Readonly<Record<number, number>> = {
  [constants.T_OWER_LEVEL]: TOP_LEVEL,
  [constants.T_BATTLE_LEVEL]: stageId(LAST_STAGE),
  [constants.T_TOWER_LEVEL]: floorAt(LAMP_TOWER, TOP_LEVEL),
  [constants.T_TRIAL_CNT]: conditionmapdata.rows.length,
  [constants.T_EQUIP_STRONG_CNT]: constants.PET_ARRAY_NUM * GEAR,
  [constants.T_PET_STRONGMASTER_LEVEL]: equiplvmaster.rows.filter(({ equipLevel = 0 }) => equipLevel <= GEAR).length,
};
