// What an honest client sends, for requests whose values guessing rarely hits: the fuzzer begins with these and spoils them.
import dailymapdata from '../../content/tables/dailymapdata';
import mapdata from '../../content/tables/mapdata';
import shenbing from '../../content/tables/shenbing';
import shenbingquenching from '../../content/tables/shenbingquenching';
import shenbingstarlevel from '../../content/tables/shenbingstarlevel';
import shenbingzhushiunlock from '../../content/tables/shenbingzhushiunlock';
import shopmain from '../../content/tables/shopmain';
import type { Player } from '../../server/frame';
import { baseOf } from '../../server/shared/escorts/escortnews';
import { type Posting, postingsOf, termsFor } from '../../server/shared/escorts/escorts';
import { IN_THE_HOUSE } from '../../server/shared/heroes';
import { countOf } from '../../server/shared/holdings';
import { holdersOf } from '../../server/shared/hunt/huntpoints';
import { issueOf, sitesOf } from '../../server/shared/hunt/huntsites';
import { person } from '../../server/shared/people';
import { rowOf, rowsOf } from '../../server/shared/tables';
import { TANBAO_STATUS } from '../../src/rules/constants';
import { slotsOfLevel } from '../../src/rules/hunt';
import { SHOP, SHOP_KIND } from '../../src/rules/shops';
import { costsIn, STONES_A_MERGE } from '../../src/rules/weapons';

/**
 * The label is module and request joined by a dot, by which the round looks the request up; the
 * values follow in the order they are sent.
 */
type Deed = [label: string, ...values: unknown[]];

/** One after the other: each goes by what the ones before have done. Whoever can't do one of them is refused. */
export function* honestDeeds(p: Player): Generator<Deed> {
  // A generator runs on only when the next deed is asked for, so code after a yield sees the save
  // as the request just sent has left it.
  yield* shopping();
  yield* forging(p);
  yield* mining(p);
  yield* fighting(p);
  yield* escorting(p);
  yield* hunting(p);
}

function* shopping(): Generator<Deed> {
  // Place 2 of a shop numbered 3 would be 302.
  const goods = (place: number) => 100 * SHOP.INGOTS + place;
  yield ['Shop.buy', SHOP.INGOTS, goods(1), 1];
  yield ['Shop.buyAll', SHOP.INGOTS, [1, 2].map(place => ({ id: goods(place), num: 1 }))];
  yield ['Shop.refresh', rowsOf(shopmain).find(({ shopCfgType }) => shopCfgType === SHOP_KIND.ROLLED)!.shopType];
}

function* forging(p: Player): Generator<Deed> {
  const { weapons, stones } = p.my.ShenBing;
  const all = Object.values(weapons);
  // Strictly more than one merge takes, so that a stone is left for the mosaic below. Without such
  // a pile compose is left out.
  const stone = Object.values(stones).find(({ stoneID }) => countOf(p, stoneID) > STONES_A_MERGE)?.stoneID;
  if (stone) yield ['ShenBing.compose', { [stone]: STONES_A_MERGE }];
  for (const { weaponID, protoID, quenchLv = 0 } of all.slice(0, 1)) {
    // The row of the next level: protoID 47 at quenchLv 3 gives 4704. Where no such row exists,
    // the costs are taken from an empty one.
    yield ['ShenBing.quench', weaponID, costsIn(rowOf(shenbingquenching, 100 * protoID + quenchLv + 1) ?? {})];
    const place = rowsOf(shenbingzhushiunlock).find(({ shenbingType }) => shenbingType === rowOf(shenbing, protoID)!.type);
    yield ['ShenBing.mosaic', weaponID, stone, place?.posIndex];
  }
  for (const { weaponID, protoID, starLv = 0 } of all) {
    // How many further copies of the weapon the next star costs. It is undefined when the costs
    // name none; no length equals that, so the weapon is passed over below.
    const need = costsIn(rowOf(shenbingstarlevel, 100 * protoID + starLv + 1) ?? {})[protoID];
    const spare = all.filter(other => other.protoID === protoID && other.weaponID !== weaponID && !other.owner && !other.level).slice(0, need);
    if (spare.length !== need) continue;
    yield ['ShenBing.star', weaponID, Object.fromEntries(spare.map(({ weaponID }) => [weaponID, 1]))];
    // One is enough, and the list was made before this request: going on could name copies that it
    // has used up.
    break;
  }
}

function* mining(p: Player): Generator<Deed> {
  for (let find = 0; find < 4; find++) {
    yield ['Dig.dig'];
    // Read after the dig was sent, and kept for all four ways, whatever the first of them changes
    // in the save.
    const { curOutputID } = p.my.Dig.dig;
    // one of these fits
    for (const way of ['put', 'collect', 'sell', 'takeReward']) yield [`Dig.${way}`, curOutputID];
  }
}

function* fighting(p: Player): Generator<Deed> {
  const [label, won, power, checks, attributes] = ['', 1, 0, {}, {}];
  // Four kinds of battle below take these five in this order; NorCopy wants won at the end, so it
  // lists them itself.
  const report = [label, won, power, checks, attributes];
  // The first stage without an entry in the map. One must be left, as its ID is read unchecked;
  // 1203 would go out as 12 and 3.
  const stage = rowsOf(mapdata).find(({ ID }) => !p.my.NorCopy.map[ID])!;
  yield ['NorCopy.challenge', Math.floor(stage.ID / 100), stage.ID % 100, label, 3, power, checks, attributes, won];
  for (const { id } of rowsOf(dailymapdata).filter(({ difficulty }) => difficulty === 1)) {
    yield ['DailyCopy.startChallenge', id];
    yield ['DailyCopy.challenge', id, ...report];
  }
  yield ['Arena.getArenaData'];
  // The opponent is looked up only after the query before it has been sent, here and in the two
  // battles below.
  yield ['Arena.challenge', p.my.Arena.above[0], ...report];
  yield ['BreakBattle.query'];
  yield ['BreakBattle.challenge', p.my.BreakBattle.opponents[0], ...report, 0];
  yield ['OnlineBattle.challengeList'];
  yield ['OnlineBattle.challenge', p.my.OnlineBattle.opponents[0], ...report, [true, true, true]];
  yield ['SceneGather.callPlayerSync', { type: 'skillUp', id: 1006, level: 2 }];
}

function* escorting(p: Player): Generator<Deed> {
  yield ['Bounty.query', p.id];
  yield ['Bounty.bountyList'];
  const jobsOf = (id: number) => postingsOf(p, person(p, id)).filter(({ isDone }) => !isDone);
  // Reads the save anew for each job, so the second escort goes by what the first has changed.
  const guardFor = (job: Posting) => {
    const { usePetIds } = baseOf(p);
    const free = Object.values(p.my.Pet.heroes).filter(({ id, state }) => state === IN_THE_HOUSE && !usePetIds.includes(id));
    // Heroes may share an id, which is sent once: of 20007, 20007 and 20004, with two wanted,
    // 20007 and 20004 go. If too few are free, the list is shorter.
    return [job.owner, job.slot, 1, [...new Set(free.map(({ id }) => id))].slice(0, termsFor(job).heroes)];
  };
  const own = jobsOf(p.id).find(({ cart }) => !cart);
  if (own) yield ['Bounty.startTask', ...guardFor(own)];
  const guarded = p.my.Bounty.listed.flatMap(jobsOf).find(({ cart }) => cart);
  if (!guarded) return;
  yield ['Bounty.taskInfo', guarded.owner, guarded.slot];
  yield ['Bounty.startBattleTask', ...guardFor(guarded), 1];
}

function* hunting(p: Player): Generator<Deed> {
  yield ['TreasureHunt.query'];
  // A waiting site counts only if its issue has a first parameter other than 0, which serves as
  // the level below.
  const site = sitesOf(p).find(site => site.status === TANBAO_STATUS.WAIT && issueOf(site)?.param2[0]);
  if (!site) return;
  const [{ mapId }, [level]] = [site, issueOf(site)!.param2];
  const held = holdersOf(p, level);
  // With slots 1, 2, 3 and only 1 held, free is 2 and taken is 1; either is undefined when no slot
  // fits.
  const [free, taken] = [false, true].map(isHeld => slotsOfLevel(level).find(slot => held.has(slot) === isHeld));
  yield ['TreasureHunt.pointInfo', mapId, taken];
  yield ['TreasureHunt.challengeInfo', 2, mapId, taken, 1];
  yield ['TreasureHunt.fallback', mapId];
  yield ['TreasureHunt.startChallenge', mapId, free, 1];
}
