import type { TowerRecord } from '../../content/protocol/Tower';
import type { ById, LineUp } from '../../content/records';
import pet from '../../content/tables/pet';
import towerchallenge from '../../content/tables/towerchallenge';
import towertype from '../../content/tables/towertype';
import { floorAt, foesOfFloor } from '../../content/world/towers';
import { ADVERT } from '../../src/rules/adverts';
import { G_BATTLE_TYPE_TAB } from '../../src/rules/battle';
import { FREE_SWEEPS, floorId, LAMP_TOWER, TOWER_RANKED, TOWER_TYPES, towerFormation, weekdayOf } from '../../src/rules/challenges';
import { COST_COUNT_TYPE, constants } from '../../src/rules/constants';
import { goodsOf } from '../../src/rules/eventgoods';
import { blankEntry } from '../../src/rules/lineups';
import { diceOf } from '../../src/rules/neighbours';
import { type Player, refuse, serverModule, touched } from '../frame';
import { boughtLeft, needLevel, payIngots, priceOf, vipOf } from '../shared/allowances';
import { endFight, type Try, useTry } from '../shared/fights';
import { heroPower, IN_THE_HOUSE } from '../shared/heroes';
import { give } from '../shared/holdings';
import { asLineUp, replaceIn } from '../shared/lineups';
import { cardOf, detailOf, type Person, people } from '../shared/people';
import { ranking, rankOf } from '../shared/ranks';
import { rowOf, setting } from '../shared/tables';
import { asCount, asId } from '../shared/values';
import { canWin } from '../shared/victories';

const { BattleTower } = G_BATTLE_TYPE_TAB;
/** How many players who have passed the next floor are shown beside it. */
const PASSERS = 3;
/** The most floors by which a neighbour lags behind the floor of his level. */
const LAG = 5;

/** The four towers, climbed floor by floor. The Lamp Tower can be swept; the camps' towers have line-ups of their own. */
serverModule('Tower', {
  fresh: () => ({
    towers: Object.fromEntries(TOWER_TYPES.map(type => [type, { floor: 0, challenges: 0, sweeps: 0, buySweeps: 0, reward: [] }])),
    lineups: {},
    kept: 0,
  }),
  login(p) {
    p.push.Tower.onSetTowerDB(p.my.Tower.towers);
    p.push.Tower.onQuery(p.my.Tower.lineups);
  },
  changed(p, { lineups }, patch) {
    if (patch.towers) p.push.Tower.onUpdateTowerDB(touched(p.my.Tower.towers, patch.towers).changed);
    if (lineups) p.push.Tower.onQuery(lineups);
  },
  midnight(p) {
    const lamp = p.my.Tower.towers[LAMP_TOWER];
    const kept = boughtLeft(lamp.sweeps, FREE_SWEEPS, p.my.Tower.kept + lamp.buySweeps);
    p.my.Tower.kept = kept;
    lamp.sweeps = FREE_SWEEPS + kept;
    for (const tower of Object.values(p.my.Tower.towers)) Object.assign(tower, { challenges: 0, buySweeps: 0 });
  },
  lineUps: p => Object.values(p.my.Tower.lineups),
  handOver(p, from, to) {
    for (const lineup of Object.values(p.my.Tower.lineups)) replaceIn(lineup, from, to);
  },
  adverts: { [ADVERT.TOWER_SWEEP]: sweep },
  ready: {
    mid: p => climbTo(p, [70, 14, 9, 0]),
    full: p => climbTo(p, [199, 130, 124, 117]),
  },
  fights: {
    [BattleTower](p, { tower }): Try | undefined {
      if (!tower) return undefined;
      checkDay(p, asId(tower));
      return { place: asId(tower), price: {} };
    },
  },
  requests: {
    challenge(p, floor, type, _power, _checks, _attributes, result) {
      const tower = towerOf(p, type);
      const row = (floor === tower.floor + 1 && floorOf(type, floor)) || refuse('copyscene_challenge_active');
      const begun = endFight<Try>(p, BattleTower);
      checkDay(p, type, begun?.at);
      const lineup = lineUpFor(p, row);
      checkCamps(p, type, lineup ?? {});
      p.did(constants.T_TOWER_CHALLENGE);
      if (result !== 1 || !canWin(p, foesOfFloor(type, floor), lineup)) return p.push.Tower.onChallenge({ battleResult: 0 });
      // only victories count, since a defeat's pop-up fights again by itself
      useTry(p, begun, () => tower.challenges++, type);
      reach(p, type, floor);
      p.push.Tower.onChallenge({ battleResult: 1, dropData: give(p, goodsOf(row, 'reward', 'num')) });
    },
    reward(p, type, floor) {
      const tower = towerOf(p, type);
      const row = floorOf(type, floor);
      if (!row?.specialReward1) refuse('copyscene_box_none');
      if (floor > tower.floor) refuse('copyscene_box_cond');
      if (tower.reward.includes(floor)) refuse('copyscene_box_dup');
      tower.reward.push(floor);
      p.push.Tower.onReward({ dropData: give(p, goodsOf(row, 'specialReward', 'specialNum')) });
    },
    sweeps(p, type) {
      if (type !== LAMP_TOWER) refuse('common_game_praram');
      const goods = sweep(p);
      if (p.my.Tower.towers[type].sweeps-- < 1) refuse('copyscene_mopup_num');
      p.push.Tower.onSweeps({ dropData: give(p, goods) });
    },
    buySweepsCount(p) {
      const tower = towerOf(p, LAMP_TOWER);
      if (tower.buySweeps >= vipOf(p).towerBuyTimes) refuse('break_buy_number_not');
      payIngots(p, priceOf(COST_COUNT_TYPE.TOWER_SWEEP, ++tower.buySweeps));
      tower.sweeps++;
      p.push.Tower.onBuySweepsCount({});
    },
    query: p => p.push.Tower.onQuery(p.my.Tower.lineups),
    justFormation(p, type, sent) {
      towerOf(p, type);
      if (type === LAMP_TOWER) refuse('common_game_praram');
      const lineup = asLineUp(p, sent);
      checkCamps(p, type, lineup);
      p.my.Tower.lineups[type] = lineup;
      p.push.Tower.onJustFormation(p.my.Tower.lineups);
    },
    getRank(p, type) {
      const all = climbers(p, type);
      const best = all.slice(0, TOWER_RANKED);
      const hots = Object.fromEntries(best.map(({ who, score }) => [who.id, { ...cardOf(p, who), floor: score }]));
      p.push.Tower.onGetRank({ rank: best.map(({ who }) => who.id), hots, myRank: rankOf(all, p.id) });
    },
    lastFormationList(p, type, sent) {
      const floor = asCount(sent);
      const passed = climbers(p, type).filter(({ who, score }) => score >= floor && who.id !== p.id);
      p.push.Tower.onLastFormationList(passed.slice(-PASSERS).map(({ who }) => detailOf(p, who)));
    },
  },
});

const opensOf = (type: number) => (type === LAMP_TOWER ? 'open_lv_tower' : 'open_lv_racetower');

/** His record of a tower that exists and is open at his level. */
function towerOf(p: Player, type: number): TowerRecord {
  const tower = p.my.Tower.towers[type] ?? refuse('common_game_praram');
  needLevel(p, opensOf(type));
  return tower;
}

/** Refuses fights in a tower that is closed, or where today's victories are used up. */
function checkDay(p: Player, type: number, time = p.now): void {
  const { challenges } = towerOf(p, type);
  const { openTime, towerChallengeTimes } = rowOf(towertype, type)!;
  if (!openTime.includes(weekdayOf(time))) refuse('daily_copy_open_time');
  if (challenges >= towerChallengeTimes) refuse('max_challenge_times');
}

function floorOf(type: number, floor: number) {
  const row = rowOf(towerchallenge, floorId(type, floor));
  return row?.towerType === type ? row : undefined;
}

const mayClimb = (p: Player, type: number, heroID: number) => rowOf(towertype, type)!.towerCamp.includes(rowOf(pet, p.my.Pet.heroes[heroID].id)!.camp);

/** Refuses a line-up with a hero whose camp may not climb this tower. Heroes who have left since are ignored. */
function checkCamps(p: Player, type: number, lineup: LineUp): void {
  if (Object.values(lineup).some(({ petID }) => p.my.Pet.heroes[petID] && !mayClimb(p, type, petID))) refuse('formation_adjust_pet_invalid');
}

/** The line-up that fights on a floor; undefined means the team of six. */
function lineUpFor(p: Player, { monstercount, towerType }: { monstercount: number; towerType: number }): LineUp | undefined {
  if (monstercount > 1) return p.my.Formation[towerFormation(towerType)] ?? {};
  return towerType === LAMP_TOWER ? undefined : (p.my.Tower.lineups[towerType] ?? {});
}

function reach(p: Player, type: number, floor: number): void {
  p.my.Tower.towers[type].floor = floor;
  if (type === LAMP_TOWER) p.did(constants.T_TOWER_LEVEL, 1, floor);
}

/** Pays the reward of the highest cleared floor of the Lamp Tower again. */
function sweep(p: Player) {
  const row = floorOf(LAMP_TOWER, towerOf(p, LAMP_TOWER).floor) ?? refuse('copyscene_mopup_active');
  p.did(constants.T_TOWER_SWEEP_CNT);
  // at the top there is nothing else to climb
  if (!floorOf(LAMP_TOWER, row.floor + 1)) p.did(constants.T_TOWER_CHALLENGE);
  return goodsOf(row, 'cleanReward', 'cleanNum');
}

/** Everybody who has cleared a floor of a tower, the highest first. */
function climbers(p: Player, type: number) {
  towerOf(p, type);
  const reached = ({ id, level, player }: Person) =>
    player ? player.my.Tower.towers[type].floor : floorAt(type, level) - Math.floor((LAG + 1) * diceOf(id, 'tower', type)());
  return ranking(people(p, setting(opensOf(type))), reached);
}

/** A ready-made account stands on these floors with its best heroes of each camp; the last milestone of each tower waits. */
function climbTo(p: Player, floors: readonly number[]): void {
  const strongest = Object.keys(p.my.Pet.heroes)
    .map(Number)
    .filter(id => p.my.Pet.heroes[id].state === IN_THE_HOUSE)
    .sort((a, b) => heroPower(p, b) - heroPower(p, a));
  for (const type of TOWER_TYPES) {
    const top = floors[type - 1];
    reach(p, type, top);
    const milestones = Array.from({ length: top }, (_, i) => i + 1).filter(floor => floorOf(type, floor)?.specialReward1);
    p.my.Tower.towers[type].reward = milestones.slice(0, -1);
    if (type === LAMP_TOWER) continue;
    const team = strongest.filter(id => mayClimb(p, type, id)).slice(0, constants.PET_ARRAY_NUM);
    p.my.Tower.lineups[type] = Object.fromEntries(team.map((petID, i) => [i + 1, { ...blankEntry(i + 1), petID }]));
  }
}

declare module '../frame' {
  interface Save {
    /** His records and line-ups, by type of tower. kept: the Lamp Tower's sweeps that were bought before today. */
    Tower: { towers: ById<TowerRecord>; lineups: ById<LineUp>; kept: number };
  }
}
