// Chi, treasures, Secret Arts and the Lost Library on the server.
import { expect, test } from 'vitest';
import { G_BATTLE_TYPE_TAB } from '../../src/rules/battle';
import { chiId, drawChi } from '../../src/rules/chi';
import { checkParty, pickParty } from '../../src/rules/library';
import { closesIn } from '../../src/rules/time';
import { type Answer, errorOf, testClock, testGame, visit } from '../../tests/support/testclient';
import { modules } from '../frame';
import { handOver, heroPower, teamOf } from '../shared/heroes';
import { countOf, give, pairs, take } from '../shared/holdings';
import { treasureDraw } from '../shared/itemdraws';

const [PAGES, RUSH_SLIP, CHI_TICKET, CHI_EVENT] = [43003, 40551, 45006, 7000];
const reply = <T>(answers: Answer[]) => answers.at(-1)![1] as T;
/**
 * Allows five standard deviations either way, so that chance alone hardly ever fails a test. For
 * 100,000 tries at a share of 0.3 that is about 725 around the expected 30,000.
 */
const expectShare = (count: number, of: number, share: number) => expect(Math.abs(count - of * share)).toBeLessThan(5 * Math.sqrt(of * share * (1 - share)));

/** Logs in to a fresh game on a Monday noon. */
async function enter(account: string) {
  const clock = testClock(new Date(2026, 0, 5, 12).getTime());
  const game = await testGame(clock);
  return { clock, game, ...(await visit(account, game)) };
}

// The chance rises by ten points with each failure until a merge succeeds. One success therefore
// takes 1 + 0.3 + 0.06 + 0.006 = 1.366 tries on average, which makes a share of about 73.2%.
test('100,000 merges succeed as often as is shown, and each uses up two Chi', async () => {
  const { game, p, ask } = await enter('mid');
  const [material, target] = [chiId(20), chiId(21)];
  let [made, failed, given] = [0, 0, 0];
  while (made + failed < 100_000) {
    game.step(() => void give(p, { [material]: 5_000 }));
    given += 5_000;
    const { successNum, failNum } = reply<{ successNum: number; failNum: number }>(ask('Holy', 'oneMerge', target));
    [made, failed] = [made + successNum, failed + failNum];
    game.step(() => take(p, { [target]: successNum }));
  }
  // Successes and failures must cost the same: whatever was given and is no longer held went in
  // pairs into the tries.
  expect(countOf(p, material)).toBe(given - 2 * (made + failed));
  // 70, 80, 90, 100 %
  expectShare(made, made + failed, 1 / (1 + 0.3 + 0.3 * 0.2 + 0.3 * 0.2 * 0.1));
}, 60_000);

test('a single merge that fails costs both Chi and leaves luck behind', async () => {
  const { game, p, ask } = await enter('mid');
  const keys = () => Object.keys(p.my.Holy.manuals).filter(key => p.my.Holy.manuals[key].id === chiId(20));
  const isMade = () => {
    game.step(() => void give(p, { [chiId(20)]: 2 }));
    return reply<{ dropData: unknown[] }>(ask('Holy', 'merge', keys())).dropData.length > 0;
  };
  // Repeats until the first failure; the check below is about the state that this one leaves.
  while (isMade());
  expect([keys(), p.my.Holy.manuals[chiId(21)].rate]).toEqual([[], 1_000]);
});

test('100,000 draws bring what the help says', async () => {
  const { game, p } = await enter('mid');
  const DRAWS = 100_000;
  const counts: Record<number, number> = {};
  game.step(() => {
    for (let i = 0; i < DRAWS; i++) for (const id of [drawChi(69, p.random), pairs(treasureDraw.roll(p))[0][0]]) counts[id] = (counts[id] ?? 0) + 1;
  });
  const shards = [180005, 180006, 180007, 180008, 180009, 180010];
  const said = [[chiId(8), 0.6], [chiId(9), 0.3], [chiId(10), 0.1], ...shards.map(id => [id, 1 / 6])];
  // An object lists whole-number keys in ascending order, whatever was drawn first. The comparison
  // thus shows that nothing else was ever drawn, but it needs `said` to be in ascending order as
  // well.
  expect(Object.keys(counts).map(Number)).toEqual(said.map(([id]) => id));
  for (const [id, share] of said) expectShare(counts[id], DRAWS, share);
}, 60_000);

test('a draw needs room for all it brings, and a box its twenty draws', async () => {
  const { game, p, ask } = await enter('mid');
  expect(errorOf(ask('Recruit', 'drawItemsReward', CHI_EVENT))).toBe('drawItems_count_not_enough');
  ask('Recruit', 'drawItems', 1, CHI_EVENT);
  expect(reply(ask('Recruit', 'drawItemsReward', CHI_EVENT))).toEqual({ dropData: [{ objectID: chiId(10), objectCount: 1 }] });
  // The two draws beyond the twenty that the box costs stay counted towards the next one.
  expect([p.my.Recruit.itemCount, countOf(p, CHI_TICKET)]).toEqual([2, 90]);

  const held = Object.values(p.my.Holy.manuals).filter(({ state }) => state === 1).length;
  // Fills the store up to 191 pieces. The larger draw no longer fits and must be refused before it
  // takes a ticket, while the smaller one still finds room.
  game.step(() => void give(p, { [chiId(1)]: 191 - held }));
  expect(errorOf(ask('Recruit', 'drawItems', 1, CHI_EVENT))).toBe('holy_number_limit');
  expect(countOf(p, CHI_TICKET)).toBe(90);
  expect(errorOf(ask('Recruit', 'drawItems', 0, CHI_EVENT))).toBeUndefined();
});

test('nothing worn or locked can be used up', async () => {
  const { p, ask } = await enter('mid');
  const keys = <T>(all: Record<string, T>, is: (thing: T) => unknown) => Object.keys(all).filter(key => is(all[key]));
  const before = JSON.stringify([p.my.Holy, p.my.Artifact]);
  const [spareChi] = keys(p.my.Holy.manuals, ({ id, owner }) => id === chiId(8) && !owner);
  const [spareArt] = keys(p.my.Artifact.arts, ({ petID, state }) => !petID && !state);
  expect(errorOf(ask('Holy', 'merge', [spareChi, keys(p.my.Holy.manuals, ({ owner }) => owner)[0]]))).toBe('holy_refine_material');
  // The same key twice would let one Chi stand for both that a merge needs.
  expect(errorOf(ask('Holy', 'merge', [spareChi, spareChi]))).toBe('common_game_praram');
  for (const kept of keys(p.my.Artifact.arts, ({ petID, state }) => petID || state)) {
    expect(errorOf(ask('Artifact', 'decompose', [spareArt, kept]))).toBe('artifact_is_kept');
  }
  // Comparing the whole state shows that no refusal came too late, after the spare piece had
  // already been used.
  expect(JSON.stringify([p.my.Holy, p.my.Artifact])).toBe(before);
});

test('an Art gains different minor attributes on its way up, and salvage gives its Pages back', async () => {
  const { game, p, ask } = await enter('full');
  game.step(() => void give(p, { 90101: 1, [PAGES]: 1_000_000 }));
  // The Art just given is the newest, so `lastID` is its id. The Pages are counted before any are
  // spent on it.
  const [id, pages] = [p.my.Artifact.lastID, countOf(p, PAGES)];
  const minors = () => Object.entries(p.my.Artifact.arts[id]).flatMap(([slot, value]) => (slot.startsWith('minor') && value ? [value] : []));
  const openedAt: number[] = [];
  for (let level = 2; level <= 50; level++) {
    ask('Artifact', 'enhance', id);
    if (minors().length > openedAt.length) openedAt.push(level);
  }
  expect([openedAt, new Set(minors()).size]).toEqual([[10, 20, 35, 50], 4]);
  ask('Artifact', 'decompose', ['48602', String(id)]);
  // All Pages spent on the 49 steps come back, so the count from before them is the base. On top
  // come 750 for the Art itself and 7,500 for each of the 9,999 pieces in the other stack.
  expect(countOf(p, PAGES)).toBe(pages + 750 + 9_999 * 7_500);
});

test('whoever takes a hero’s place takes his Chi, his Arts and his exploration', async () => {
  const { game, p } = await enter('mid');
  const [[from]] = teamOf(p);
  // A hero without a formation is outside the team; his own power is the measure for what the
  // handover brings him.
  const to = Number(Object.keys(p.my.Pet.heroes).find(id => !p.my.Pet.heroes[id].formation));
  const before = heroPower(p, to);
  game.step(() => handOver(p, from, to));
  expect(Object.values(p.my.Artifact.arts).filter(({ petID }) => petID === to)).toHaveLength(2);
  expect(Object.values(p.my.Holy.manuals).filter(({ owner }) => owner === to)).toHaveLength(1);
  expect(p.my.ArtifactCopy[1].guardData).toContain(to);
  expect(heroPower(p, to)).toBeGreaterThan(before);
});

test('Chi stays at its place when somebody else is put there, and none is left with a hero outside the team', async () => {
  const { game, p, ask } = await enter('mid');
  const [[old, { formation, formation_p }]] = teamOf(p);
  const next = Number(Object.keys(p.my.Pet.heroes).find(id => !p.my.Pet.heroes[id].formation));
  const [worn] = Object.values(p.my.Holy.manuals).filter(({ owner }) => owner === old);
  ask('Pet', 'joinFormation', formation_p, formation, next);
  // `worn` is still the same saved object, so its new owner shows that the Chi changed hands
  // without leaving its place.
  expect([worn.owner, p.my.Pet.heroes[next].formation]).toEqual([next, formation]);
  game.step(() => void (worn.owner = old)); // as it was until now
  game.step(() => modules.get('Holy')!.renew!(p));
  // `renew` takes the Chi from the hero who is no longer in the team, sets its owner to 0, and
  // leaves the four on the team alone.
  expect(Object.values(p.my.Holy.manuals).filter(({ owner }) => owner)).toHaveLength(4);
  expect(worn.owner).toBe(0);
});

test('an exploration goes on while the game is closed, and pays once', async () => {
  const { clock, game, p, ask, leave } = await enter('full');
  const team = teamOf(p).map(([id]) => id);
  const party = team.slice(0, 3);
  // Collects the exploration that this account already has under way, so that the wing is free for
  // a new party.
  ask('ArtifactCopy', 'reward', 1);
  expect(errorOf(ask('ArtifactCopy', 'guard', 3, 324, party))).toBe('artifactCopy_open_not');
  expect(errorOf(ask('ArtifactCopy', 'guard', 1, 125, party))).toBe('artifactCopy_found_not');
  // The first party leaves out the leading hero and the second is one too small; neither meets the
  // conditions of floor 124.
  for (const wrong of [team.slice(1, 4), team.slice(0, 2)]) expect(errorOf(ask('ArtifactCopy', 'guard', 1, 124, wrong))).toBe('artifactCopy_condition_not');

  ask('ArtifactCopy', 'guard', 1, 124, party);
  ask('ArtifactCopy', 'speedUp', 1, 500);
  // Of the 500 slips offered only 24 are used, as many as finish the exploration.
  expect(countOf(p, RUSH_SLIP)).toBe(9_999 - 24);
  ask('ArtifactCopy', 'reward', 1);
  ask('ArtifactCopy', 'guard', 1, 124, party);
  expect(errorOf(ask('ArtifactCopy', 'reward', 1))).toBe('artifactCopy_time_not');
  leave();

  clock.time += 4 * 3600_000;
  const back = await visit('full', game);
  const pages = countOf(p, PAGES);
  back.ask('ArtifactCopy', 'reward', 1);
  expect(errorOf(back.ask('ArtifactCopy', 'reward', 1))).toBe('artifactCopy_not_guarding');
  expect(countOf(p, PAGES)).toBe(pages + 1_200);
  // Both explorations of the day are used up by now, the hurried one and the one that ran while he
  // was away. A day later there is one to begin again.
  expect(errorOf(back.ask('ArtifactCopy', 'guard', 1, 124, party))).toBe('artifactCopy_none_left');
  clock.time += 24 * 3600_000;
  expect(errorOf(back.ask('ArtifactCopy', 'guard', 1, 124, party))).toBeUndefined();
});

test('a floor that is won after midnight counts if its fight began while the wing was open', async () => {
  const { clock, ask } = await enter('full');
  const win = (floor: number) => errorOf(ask('ArtifactCopy', 'challenge', 3, floor, 1, 0, {}, {}));
  clock.time = new Date(2026, 0, 8, 0, 10).getTime(); // Thursday: open are Friday to Sunday
  expect(win(325)).toBe('artifactCopy_open_not');
  const enterWing = () => errorOf(ask('Pet', 'queryTeamAttr', G_BATTLE_TYPE_TAB.BattleArtifact, { wing: 3 }));
  clock.time = new Date(2026, 0, 11, 23, 59).getTime();
  expect(enterWing()).toBeUndefined();
  clock.time = new Date(2026, 0, 12, 0, 20).getTime();
  // The fight was entered on Sunday at 23:59, so the victory counts twenty minutes into Monday,
  // when nobody can enter any more.
  expect([win(325), enterWing()]).toEqual([undefined, 'artifactCopy_open_not']);
});

test.each([
  ['Sunday to Tuesday', [1, 2, 7], 62],
  ['every day', [1, 2, 3, 4, 5, 6, 7], 158],
  ['not today', [1, 2], 0],
])('on Sunday at ten a wing that is open %s closes in so many hours', (_, weekdays, hours) => {
  // Weekdays run from 1 for Monday to 7 for Sunday, and both times are in seconds. Sunday has 14
  // hours left; Monday and Tuesday add 48, which makes 62. A wing that never closes counts today
  // and six more days, 14 + 144 = 158.
  expect(closesIn(weekdays, new Date(2026, 0, 4, 10).getTime() / 1000)).toBe(3600 * hours);
});

test('a party is picked by camp and quality, each hero once', () => {
  const condition = { needRace1: 4, needRace2: 2, needQuality1: 6, qualityNum1: 1, needQuality2: 4, qualityNum2: 1 };
  const [pine, tide, weakFlame, flame] = [
    [7, 1],
    [7, 3],
    [3, 2],
    [6, 2],
  ].map(([quality, camp]) => ({ quality, camp }));
  // Pine, of camp 1, is accepted for the demand for camp 4 and covers quality 6. The Flame hero of
  // quality 6 then covers camp 2 and quality 4, for which the weak one with 3 is not enough.
  expect(pickParty(condition, [pine, tide, weakFlame, flame])).toEqual([pine, flame]);
  // The second party has nobody of camp 2. The third has, but he is too weak, and pine cannot
  // stand in for his quality as well.
  expect(
    [
      [pine, flame],
      [pine, tide],
      [pine, weakFlame],
    ].map(party => checkParty(condition, party).isMet),
  ).toEqual([true, false, false]);
});
