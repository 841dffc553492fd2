// Somebody who has finished the game: the ready-made account `full`, with all that it still had to do behind it.
import activityachieve from '../../content/tables/activityachieve';
import activityachievecallname from '../../content/tables/activityachievecallname';
import artifactmapdata from '../../content/tables/artifactmapdata';
import biaojuactivetasklevel from '../../content/tables/biaojuactivetasklevel';
import conditionmapdata from '../../content/tables/conditionmapdata';
import dailymapdata from '../../content/tables/dailymapdata';
import dantianget from '../../content/tables/dantianget';
import equipforgesoul from '../../content/tables/equipforgesoul';
import shenbinglevel from '../../content/tables/shenbinglevel';
import shenbingquenching from '../../content/tables/shenbingquenching';
import shenbingrefinelevel from '../../content/tables/shenbingrefinelevel';
import shenbingstarlevel from '../../content/tables/shenbingstarlevel';
import specialequipquality from '../../content/tables/specialequipquality';
import specialequipstar from '../../content/tables/specialequipstar';
import territory from '../../content/tables/territory';
import treasure from '../../content/tables/treasure';
import xinfaconfig from '../../content/tables/xinfaconfig';
import zhenfalevel from '../../content/tables/zhenfalevel';
import zhenfastar from '../../content/tables/zhenfastar';
import { floorAt } from '../../content/world/towers';
import type { Game } from '../../server/core/game';
import type { Player } from '../../server/frame';
import { GEAR_TABLES } from '../../server/shared/gear';
import { give } from '../../server/shared/holdings';
import { rowsOf } from '../../server/shared/tables';
import { TOP_BOX } from '../../src/rules/cardbox';
import { BARRIERS, PATROL_FULL } from '../../src/rules/challenges';
import { constants } from '../../src/rules/constants';
import { enhanceCap, GEAR_KINDS } from '../../src/rules/gear';
import { LAST_STAGE, stageId, TOP_LEVEL } from '../../src/rules/pacing';
import { TASK } from '../../src/rules/tasks';
import { TOP_STAR } from '../../src/rules/treasures';

/**
 * Takes the largest value of the column wherever its row stands, so the order of the table doesn't
 * matter. Without rows it gives -Infinity.
 */
const highest = <K extends string>(rows: readonly { readonly [k in K]: number }[], column: K) => Math.max(...rows.map(row => row[column]));

/** Turns the account `full` of a game into one that is done. */
export function finishGame(game: Game): Player {
  const full = game.everyone().find(({ base }) => base.ready === 'full')!;
  // A refusal comes back as a value; unless it is thrown, the test goes on with an account that
  // isn't done.
  const refusal = game.step(() => finish(full));
  if (refusal) throw new Error(refusal);
  return full;
}

function finish(p: Player): void {
  const { my } = p;
  give(p, { [constants.ITEM_EXP]: 1e6 });
  finishPlaces(p);
  finishGrowth(p);
  my.PetBox.boxLevel = TOP_BOX;
  my.PetBox.progress = 0;
  my.Bounty.exp = highest(rowsOf(biaojuactivetasklevel), 'exp');
  // The last two digits of the id are the level: an id ending in 07 gives 7. Of several rows for
  // one territory the last decides. Where the player has no record, the level goes into a
  // throwaway object.
  for (const { territoryNum, id } of rowsOf(territory)) Object.assign(my.Territory.territory[territoryNum] ?? {}, { level: id % 100 });
  for (const task of Object.values(my.GodTask.task)) task.s = TASK.TAKEN;
  const achieved = rowsOf(activityachieve).map(({ ID }) => ID);
  const ranks = rowsOf(activityachievecallname).length;
  // The level is the number of rank rows. The same ids stand in completed and as keys of data, so
  // both come from one list.
  Object.assign(my.ActivityAchieve, { level: ranks, completed: achieved, data: Object.fromEntries(achieved.map(id => [id, { v: 0, s: TASK.TAKEN }])) });
}

/** Every stage, floor and trial is won. */
function finishPlaces(p: Player): void {
  const { my } = p;
  my.NorCopy.map[stageId(LAST_STAGE)] = [1, 3, 1, 0, 1];
  p.did(constants.T_BATTLE_LEVEL, 1, stageId(LAST_STAGE));
  for (const [type, tower] of Object.entries(my.Tower.towers)) tower.floor = floorAt(Number(type), TOP_LEVEL);
  // Reads the floor that the loop above has just set, so it must come after it; earlier it would
  // report the old floor. Only tower 1 is reported.
  p.did(constants.T_TOWER_LEVEL, 1, my.Tower.towers[1]!.floor);
  // Each row overwrites the one before it in its group, so a group ends at its last row in the
  // table. The group must already have its record, or this throws.
  for (const { groupId, id } of rowsOf(artifactmapdata)) my.ArtifactCopy[groupId]!.mapID = id;
  for (const { ID } of rowsOf(conditionmapdata)) my.ConditionMap.stars[ID] = 3;
  // The account may have some of these already, and the check keeps an id from standing twice in
  // the record.
  for (const { groupId, id } of rowsOf(dailymapdata)) if (!my.DailyCopy.record[groupId]!.includes(id)) my.DailyCopy.record[groupId]!.push(id);
  Object.assign(my.Cruise, { chapter: 10, percent: PATROL_FULL, boss: 1 });
  Object.assign(my.Expedition, { barrierID: BARRIERS, choose: [] });
}

/** All that strengthens heroes is at its cap. */
function finishGrowth({ my }: Player): void {
  const soulLevel = highest(rowsOf(equipforgesoul), 'lv');
  for (const [id, piece] of Object.entries(my.Equip)) {
    // Ids run through the kinds again and again: with four kinds, piece 6 would have type (6 - 1)
    // % 4 + 1 = 2. The last row of that type is taken without comparing, so the table must list
    // the best one last.
    const best = GEAR_TABLES.equip.findLast(({ type }) => type === ((Number(id) - 1) % GEAR_KINDS) + 1) as unknown as { ID: number };
    Object.assign(piece, { id: best.ID, advance: 0, enhance: enhanceCap(TOP_LEVEL), star: constants.EQUIP_STAR_MAX, soulLevel });
  }
  for (const weapon of Object.values(my.ShenBing.weapons).filter(({ owner }) => owner))
    Object.assign(weapon, {
      level: highest(rowsOf(shenbinglevel), 'id'),
      breakLv: highest(rowsOf(shenbingrefinelevel), 'level'),
      quenchLv: highest(rowsOf(shenbingquenching), 'level'),
      starLv: highest(rowsOf(shenbingstarlevel), 'level'),
    });
  for (const keepsake of Object.values(my.SpecialEquip))
    Object.assign(keepsake, {
      grade: highest(rowsOf(specialequipquality), 'maxLv'),
      quality: highest(rowsOf(specialequipquality), 'brokenMirror'),
      star: highest(rowsOf(specialequipstar), 'star'),
    });
  for (const array of Object.values(my.ZhenFa.arrays))
    Object.assign(array, { level: highest(rowsOf(zhenfalevel), 'level'), star: highest(rowsOf(zhenfastar), 'star') });
  for (const maxim of Object.values(my.HeartLaw.held)) {
    // Maxims have caps of their own, found by protoID; a maxim without a row would throw here.
    const { maxLv } = rowsOf(xinfaconfig).find(({ id }) => id === maxim.protoID)!;
    for (const point in maxim.point) maxim.point[point] = maxLv;
  }
  for (const art of Object.values(my.Artifact.arts)) art.enhance = 100;
  // Goes by the table and not by what is held, so treasures that the player lacks are added, and
  // entries he has are replaced.
  for (const { ID } of rowsOf(treasure)) my.Treasure.treasures[ID] = { id: ID, star: TOP_STAR };
  const points = rowsOf(dantianget).length;
  Object.assign(my.DanTian.backpack, { remain: 0, total: points });
  // Each stream gets the same share: with 300 rows that is 10. The shares add up to the total only
  // while there are 30 streams in all.
  for (const stream of Object.values(my.DanTian.cores).flat()) stream.num = points / 30;
}
