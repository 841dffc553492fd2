// A robot's profile, in the form in which the server describes a player. Made from the tables.
import { clientdb, type RowOf } from '../../foundation/clientdb';
import { attrdata } from '../../rules/attributes';
import { qualityAt } from '../../rules/neighbours';
import { realmOf } from '../../rules/pacing';
import { writeWithSums } from '../../rules/power';

/**
 * The stations of a robot's row, station1 to station9.
 */
const PLACES = 9;
/**
 * Slots per station in the robot's equip list; MANUAL_PLACES is the same for holy. Changing one
 * shifts the slots of all later stations.
 */
const GEAR_PLACES = 4;
const MANUAL_PLACES = 2;
/** A robot's last login: any moment long ago, since robots are never online. */
const LAST_SEEN = 1585637225;

type Numbered<T> = Record<number, T>;
/**
 * pet is keyed by the hero's order, equip and holy by the slot of the whole team, all from 1 on.
 * The owner of a worn thing is a key of pet.
 */
export interface RoleProfile {
  baseInfo: Record<string, number | string>;
  pet: Numbered<object>;
  equip: Numbered<object>;
  holy: Numbered<object>;
}
type Monster = Record<string, number>;

/** Loads the monsters that a robot's heroes are made from, then hands over the profile. Does nothing for an unknown robot. */
export function withRobotProfile(roleID: number, ready: (profile: RoleProfile) => void): void {
  const robot = clientdb.instance.getBaseVoById_not_Clone('robot', roleID);
  if (!robot) return;
  // Top and bottom monster of each place, without the zeros of empty ones.
  const monsters = robot.monsterIdTop.flatMap((top, i) => [top, robot.monsterIdBottom[i] ?? 0]).filter(id => id);
  // The millions of an id name its group: 1000001 lies in group 1, 2000002 in group 2. The set
  // asks for each group once.
  const groups = [...new Set(monsters.map(id => Math.floor(id / 1000000)))];
  // The profile is made only in the callback, since blended looks the monsters up and a hero whose
  // top monster isn't found gets no strength.
  clientdb.instance.addMonsterConfig(groups, () => ready(robotProfile(robot, roleID)));
}

function robotProfile(robot: RowOf<'robot'>, roleID: number): RoleProfile {
  const profile: RoleProfile = {
    baseInfo: {
      alliance_id: 0,
      alliance_name: '',
      face: robot.face,
      heartbeat: LAST_SEEN,
      lvl: robot.level,
      name: robot.name,
      power: robot.fight,
      roleID,
      title: 0,
      vip: 0,
    },
    pet: {},
    equip: {},
    holy: {},
  };
  // The cast lets the loop read the station fields by a name put together at run time.
  const stations = robot as unknown as Record<string, number>;
  // Counts only filled stations, while place also counts the gaps. The robot's lists go by place;
  // the profile's heroes are numbered by order.
  let order = 0;
  for (let place = 1; place <= PLACES; place++) {
    const heroID = stations[`station${place}`];
    if (!heroID) continue;
    order++;
    profile.pet[order] = heroOf(robot, heroID, place, order);
    const owner = order;
    worn(GEAR_PLACES, place, robot.equip, robot.equipLevel, (slot, id, enhance) => {
      profile.equip[slot] = { id, enhance, owner, advance: 0, exp: 0, feeds: {}, refine: 0, star: 0 };
    });
    worn(MANUAL_PLACES, place, robot.holy, robot.holylevel, (slot, id, enhance) => {
      profile.holy[slot] = { id, enhance, owner, exp: 0, refine: 0 };
    });
  }
  return profile;
}

/** What a hero wears, by the slots of the whole team, from 1 on. */
function worn(
  places: number,
  station: number,
  ids: readonly number[] = [],
  levels: readonly number[] = [],
  put: (slot: number, id: number, level: number) => void,
) {
  // Slots count from 1, the lists from 0. With four places, station 4 has slots 13 to 16, read
  // from indexes 12 to 15. Empty slots are left out, and a missing level counts as 0.
  for (let slot = places * (station - 1) + 1; slot <= places * station; slot++) if (ids[slot - 1]) put(slot, ids[slot - 1]!, levels[slot - 1] ?? 0);
}

function heroOf(robot: RowOf<'robot'>, id: number, place: number, order: number) {
  // Read by place, not by order, so a gap before the hero doesn't give him another's level. A
  // missing level counts as 1.
  const level = robot.petLevel[place - 1] ?? 1;
  const { realm, floor } = realmOf(level);
  const strength = blended(robot, place);
  return {
    id,
    level,
    grade: realm,
    floor,
    quality: qualityAt(level),
    formation: order,
    formation_p: place,
    // the profile reads attributes by the server's names, too
    attr: { ...strength, ...writeWithSums(Object.assign(new attrdata(), strength)) },
    awake: { level: 0 },
    power: 837351,
    skillID: 5000003,
    ally: 0,
    exp: 0,
    wait_for_battle: 0,
    culture: {},
    destiny_list: {},
    feeds: {},
    potential: {},
  };
}

/** The attributes of a robot's hero, blended between a stronger and a weaker monster. */
function blended(robot: RowOf<'robot'>, place: number): Record<string, number> {
  const db = clientdb.instance;
  const top: Monster | undefined = db.getMonsterDataById(robot.monsterIdTop[place - 1] ?? 0);
  // Without a bottom monster the top one stands in for both, so the blend gives its own values.
  // Without a top one there is no strength at all.
  const bottom: Monster | undefined = db.getMonsterDataById(robot.monsterIdBottom[place - 1] ?? 0) ?? top;
  if (!top || !bottom) return {};
  // The rate is in ten-thousandths and is the bottom monster's part: 2500 gives 0.25.
  const share = robot.monsterDetailBottomRate / 10000;
  // Rounds down once, after blending; rounding each part first could lose a point more.
  const mix = (value: (monster: Monster) => number) => Math.floor(value(top) * (1 - share) + value(bottom) * share);
  // The 5 is joined to n as text: attr1 is raised by attr51, attr2 by attr52. The raise is in
  // ten-thousandths, so 100 with 5000 becomes 150.
  const raised = (monster: Monster, n: number) => (monster[`attr${n}`] ?? 0) * (1 + (monster[`attr5${n}`] ?? 0) / 10000);
  const plain = (n: number) => mix(monster => monster[`attr${n}`] ?? 0);
  // attr5 counts towards both defences, each time with its own raise. _ang and _angAdd come from
  // the top monster alone, unblended.
  return {
    _speed: mix(monster => monster.speed ?? 0),
    _atk: mix(monster => raised(monster, 1)),
    _hp: mix(monster => raised(monster, 2)),
    _def1: mix(monster => raised(monster, 3) + raised(monster, 5)),
    _def2: mix(monster => raised(monster, 4) + raised(monster, 5)),
    _ang: top.attr6 ?? 0,
    _angAdd: top.attr7 ?? 0,
    _exact: plain(101),
    _dodge: plain(102),
    _crit: plain(103),
    _uncrit: plain(104),
    _subhurt: plain(105),
    _addhurt: plain(106),
  };
}
