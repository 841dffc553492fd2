// The floors of the four towers: who waits on each, and what it pays.
import { floorId, LAMP_TOWER, TOWER_TYPES } from '../../src/rules/challenges';
import { TOP_LEVEL } from '../../src/rules/pacing';
import { heroes } from './heroes';
import { MONEY } from './money';
import { FOE_TABLES } from './road';
import { GOODS, gang, goodsCells, HONES, inTurn, minutes, ofRank, type Pay, placeCells, teamRows } from './teams';
import { range } from './words';

const FLOORS_A_LEVEL = 2;
const firstLevel = (type: number) => (type === LAMP_TOWER ? 12 : 40);
const topFloor = (type: number) => FLOORS_A_LEVEL * (TOP_LEVEL - firstLevel(type));
/** The floor that is made for a level. */
export const floorAt = (type: number, level: number) => Math.min(topFloor(type), FLOORS_A_LEVEL * (level - firstLevel(type)));

/**
 * The floors with two teams, and the factor on their strength. One is fought by the player's second best, so each is weaker: most where only two camps may
 * climb.
 */
const doubleOf = (type: number) => (type === LAMP_TOWER ? { floors: [100, 150, 200, 250], factor: 0.9 } : { floors: [80, 160, 240], factor: 0.78 });
/** The last floors that pay Rough, Fine and Water Hones. */
const HONE_FLOORS = [140, 225, 262];
const SHARDS = 10_000;

const honeAt = (floor: number) => HONES[HONE_FLOORS.filter(last => floor > last).length];
const ofCamp = (type: number) => heroes.filter(hero => hero.camp === type - 1);

/** The leader of a floor's foes. In a camp's tower each milestone is kept by the hero whose shards it pays. */
function keeperOf(type: number, floor: number) {
  if (type !== LAMP_TOWER && floor % 5 === 0) return inTurn(ofCamp(type), floor / 5 - 1);
  const rank = floor % 10 === 0 ? 'boss' : floor % 2 === 0 ? 'elite' : 'common';
  return inTurn(ofRank(rank), 3 * type + Math.floor(floor / (rank === 'boss' ? 10 : 2)));
}

function payOf(type: number, floor: number, level: number): { first: Pay; sweep: Pay; milestone: Pay } {
  if (type !== LAMP_TOWER) return { first: [minutes(5, level)], sweep: [], milestone: floor % 5 ? [] : [[keeperOf(type, floor).id + SHARDS, 10]] };
  const milestone: Pay = [
    [MONEY.INGOTS, 20],
    [GOODS.WOODEN_CHEST, 1],
  ];
  return { first: [minutes(5, level), [honeAt(floor), 2]], sweep: [minutes(20, level), [honeAt(floor), 20]], milestone: floor % 10 ? [] : milestone };
}

const floors = TOWER_TYPES.flatMap(type =>
  range(topFloor(type)).map(floor => {
    const level = firstLevel(type) + floor / FLOORS_A_LEVEL;
    const double = doubleOf(type);
    const isDouble = double.floors.includes(floor);
    const teams = range(isDouble ? 2 : 1).map(team => {
      const at = { table: FOE_TABLES.tower + type - 1, row: floor, team };
      return teamRows(gang(keeperOf(type, floor + team - 1), 'tower', type, floor, team), level, at, isDouble ? double.factor : 1);
    });
    return { type, floor, level, isDouble, teams };
  }),
);
const teamId = ([first]: (typeof floors)[number]['teams'][number]) => Math.floor(first.id / 10);

export const floorRows = floors.map(({ type, floor, level, isDouble, teams }) => {
  const { first, sweep, milestone } = payOf(type, floor, level);
  return {
    id: floorId(type, floor),
    floor,
    towerType: type,
    monsterID: keeperOf(type, floor).id,
    ...(isDouble ? { monstercount: 2, team1: teamId(teams[0]), team2: teamId(teams[1]) } : placeCells('monster', teams[0])),
    ...goodsCells(first),
    ...goodsCells(sweep, 'cleanReward', 'cleanNum'),
    ...goodsCells(milestone, 'specialReward', 'specialNum'),
  };
});

/** All foes of a tower's floors of one team. */
export const towerFoes = (type: number) => floors.flatMap(floor => (floor.type === type && !floor.isDouble ? floor.teams[0] : []));
/** The foes of a floor, all teams together. */
export const foesOfFloor = (type: number, floor: number) => floors.find(one => one.type === type && one.floor === floor)?.teams.flat() ?? [];

const doubles = floors.flatMap(({ isDouble, teams }) => (isDouble ? teams : []));
export const towerTeams = doubles.map(team => ({ teamid: teamId(team), ...placeCells('monster', team, row => row.petID), ...placeCells('attrlv', team) }));
export const towerTeamAttributes = doubles.flat().map(({ id, petID: _, ...cells }) => ({ attrlvid: id, ...cells }));
