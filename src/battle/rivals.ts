// Another player's team as opponents: from what the server tells of him, or from the tables when he is a robot.
import type { RoleDetail } from '../../content/protocol/Player';
import { clientdb, text } from '../foundation/clientdb';
import { G_BATTLE_TYPE_TAB, SOLDIER_ENTER_STYLE, SOLDIER_SIDE } from '../rules/battle';
import { unityLevel } from '../rules/core';
import { placeOf as placeInTeam, teamOf } from '../rules/lineups';
import { isRobot } from '../rules/neighbours';
import type { BattleStart } from './battletypes';
import type { Team } from './core/battleconfig';
import { soldiercfg } from './core/soldiercfg';
import { type BuffRef, buffRefs } from './core/tables';
import { createRobotFighter, suitBuffs } from './fightlists';
import { heroes, type RivalHero, rivalGearOf } from './ports';

/** The opponent, as the screens around a battle show him. */
export interface battleenemyinfo {
  roleID: number;
  level: number;
  name: string;
  face: number;
  power: number;
  frame: number;
}

/**
 * Places count from 1, as in the columns station1 to station6, while the robot's monster lists
 * count from 0; hence place - 1 wherever those are read.
 */
const PLACES = [1, 2, 3, 4, 5, 6];
const MATCHES = 3;

/**
 * Gives undefined for an ordinary player and also for a robot without a row; both callers then go
 * on with the data in detail.
 */
const robotOf = (roleID: number) => (isRobot(roleID) ? clientdb.instance.getBaseVoById_not_Clone('robot', roleID) : undefined);
/**
 * An empty name counts as missing too, which ?? would let through.
 */
const nameOf = (name?: string) => name || text('stranger');

/**
 * For a robot the table row decides, and of baseInfo only the roleID is used. Missing levels and
 * powers become 0 and a missing frame 1, so the screens needn't check for them.
 */
export function rivalInfo({ baseInfo }: Pick<RoleDetail, 'baseInfo'>): battleenemyinfo {
  const roleID = Number(baseInfo.roleID) || 0;
  const robot = robotOf(roleID);
  if (robot) return { roleID, level: robot.level || 0, name: nameOf(robot.name), face: robot.face, power: robot.fight || 0, frame: 1 };
  const { lvl, name, face, fight, power, frame } = baseInfo;
  // fight goes before power. The latter is converted first, and the final 0 catches both a missing
  // value and text that isn't a number.
  return { roleID, level: lvl || 0, name: nameOf(name), face, power: fight || Number(power) || 0, frame: frame || 1 };
}

/** Makes the opponent's teams into fighters, for the enemies of a battle type. A robot's come when their tables are loaded. */
export function loadRival(detail: RoleDetail, { type }: BattleStart, done: (teams: Team[]) => void) {
  const robot = robotOf(Number(detail.baseInfo.roleID) || 0);
  // A player's teams are handed over at once, before loadRival returns, but a robot's only in the
  // callback of addMonsterConfig. Callers must cope with both.
  if (!robot) return done(playerTeams(detail, type));
  // The cast allows the station columns to be read by a computed name.
  const cells = robot as unknown as Record<string, number>;
  // A station of 0 or none means that nobody stands there, so the place is left out of the loading
  // and of the team.
  const places = PLACES.filter(place => cells[`station${place}`]);
  const foes = places.flatMap(place => [robot.monsterIdTop[place - 1], robot.monsterIdBottom[place - 1]]);
  // The part of a monster's id above the last six digits names its table: 12000345 gives 12. The
  // Set asks for each table once, however many foes share it. Fighters are made in the callback,
  // since they need these rows.
  clientdb.instance.addMonsterConfig([...new Set(foes.map(id => Math.floor(id / 1_000_000)))], () => {
    const { monsterIdTop: top, monsterIdBottom: bottom, monsterDetailBottomRate: rate } = robot;
    const at = (teamPos: number) => ({ teamPos, style: SOLDIER_ENTER_STYLE.MOVE_IN });
    done([places.flatMap(place => createRobotFighter(cells[`station${place}`], top[place - 1], bottom[place - 1], rate, at(place)) ?? [])]);
  });
}

function playerTeams(detail: RoleDetail, battleType: number): Team[] {
  // A battle of three matches starts with three empty teams, so a match without heroes still keeps
  // its index. Other battles have a single team.
  const teams: soldiercfg[][] = battleType === G_BATTLE_TYPE_TAB.BattleOnline ? Array.from({ length: MATCHES }, () => []) : [[]];
  for (const [key, entry] of Object.entries(detail.pet ?? {})) {
    // Object keys are strings, but the artifacts, laws and saved slots are compared with svrID by
    // ===, so it must be a number. The original key still serves to look up specialEquipDB.
    const svrID = Number(key);
    const place = placeOf(detail, svrID, entry, battleType);
    const { petID, level, quality, norSkill, bigSkill, attr } = heroes.readHero(svrID, entry, detail.specialEquipDB?.[key]);
    const {
      pvpDamageDelProb = 0,
      pvpDamageAddProb = 0,
      buffList = [],
    } = (entry.attr ?? {}) as Partial<Record<'pvpDamageDelProb' | 'pvpDamageAddProb', number>> & {
      buffList?: string | string[];
    };
    // The two PvP values from the server are added to the hero's own attributes in all modes but
    // the friendly fight. Missing ones count as 0.
    if (battleType !== G_BATTLE_TYPE_TAB.BattlePlayer) {
      attr._subhurt += pvpDamageDelProb;
      attr._addhurt += pvpDamageAddProb;
    }
    const hero: RivalHero = { svrID, petID, ...place };
    // The holy of the place is used only when rivalGearOf leaves holyID undefined; a null or 0
    // from there stands.
    const { buffs, holyID = detailHoly(detail, place.holySlot), shenbingcfg = null } = rivalGearOf(detail, hero);
    // The server's buffList may be one text or a list of them; wrapping and flattening brings both
    // to a list before parsing.
    const own: BuffRef[] = [
      ...[buffList].flat().flatMap(text => buffRefs(text)),
      ...wornSuit(detail, svrID),
      ...buffs,
      ...coreBuffs(detail, place.gangqiSlot),
      ...lawBuffs(detail, svrID),
    ];
    const { team, teamPos, battlePos } = place;
    // Enemies' battle places lie 100 above ours, so place 2 becomes 102 and can't be confused with
    // our own 2.
    const fields = { petID, level, quality, norSkill, bigSkill, attr, battleType, teamPos, battlePos: battlePos + 100, buffList: own, holyID, shenbingcfg };
    // A team index beyond those prepared gets its list here, on its first hero.
    (teams[team] ??= []).push(new soldiercfg({ ...fields, side: SOLDIER_SIDE.ENEMY, style: SOLDIER_ENTER_STYLE.MOVE_IN }));
  }
  // Array.from also visits holes left by a skipped team index, which map would pass over, so each
  // becomes an empty team.
  return Array.from(teams, team => team ?? []);
}

/** The team and place of an opponent's hero. In a battle of three matches the opponent's saved line-up decides. */
function placeOf(detail: RoleDetail, svrID: number, entry: RoleDetail['pet'][string], battleType: number) {
  // The ordinary place: formation serves as position and also as the slot for holy and Core, and
  // formation_p is the battle place.
  const own = { team: 0, teamPos: entry.formation, battlePos: entry.formation_p, holySlot: entry.formation, gangqiSlot: entry.formation };
  if (battleType !== G_BATTLE_TYPE_TAB.BattleOnline) return own;
  const found = Object.entries(detail.onlineBattleFormationDB ?? {}).find(([, slot]) => slot.petID === svrID);
  if (!found) return own;
  // A gangqiSlot of 0 or none falls back to formationSlot, so formationSlot 3 with gangqiSlot 0
  // gives 3. A holySlot of 0 stays 0.
  const [slot, { formationSlot = 0, holySlot = 0, gangqiSlot }] = [Number(found[0]), found[1]];
  // teamOf counts from 1 and the list of teams from 0, so team 2 goes to index 1.
  return { team: teamOf(slot) - 1, teamPos: placeInTeam(slot), battlePos: formationSlot, holySlot, gangqiSlot: gangqiSlot || formationSlot };
}

const detailHoly = ({ holyFormation }: RoleDetail, slot: number) => Number(holyFormation?.[slot]) || 0;

/** The buffs of a suit, when the hero wears two Secret Arts of it. */
function wornSuit({ artifact }: RoleDetail, svrID: number): BuffRef[] {
  const worn = Object.values(artifact ?? {}).filter(({ petID }) => petID === svrID);
  // Only the first two worn pieces are compared: suitId 7 and 7 give the buffs of suit 7, while 7
  // and 8 give none. A missing row or a suitId of 0 gives none either.
  const [first, second] = worn.map(({ id }) => clientdb.instance.getBaseVoById_not_Clone('artifact', id)?.suitId);
  return first && first === second ? suitBuffs(first) : [];
}

/** The buffs of a place's Core, whose level is that of its weakest Current. */
function coreBuffs({ dantian }: RoleDetail, slot: number): readonly BuffRef[] {
  // A slot that isn't found is treated as one without Currents, and a level that isn't above 0
  // brings no buffs.
  const level = unityLevel(dantian?.slots.find(({ slotId }) => slotId === slot)?.list ?? []);
  return level > 0 ? buffRefs(clientdb.instance.getBaseVoById_not_Clone('dantianyiqi', level)?.buffID ?? '') : [];
}

function lawBuffs({ heartLawArr = [] }: RoleDetail, svrID: number): readonly BuffRef[] {
  // The first law whose owner is this hero counts; without one there are no buffs.
  const law = heartLawArr.find(({ owner }) => owner === svrID)?.protoID;
  return law ? buffRefs(clientdb.instance.getBaseVoById_not_Clone('xinfaconfig', law)?.battleBuff ?? '') : [];
}
