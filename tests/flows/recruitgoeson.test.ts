// Automatic recruiting is left to itself for hours: whatever happens meanwhile, visitors go on coming, and each is dealt with once.
import { expect, test, vi } from 'vitest';
import xinfaconfig from '../../content/tables/xinfaconfig';
import { modules, refuse } from '../../server/frame';
import { AT_THE_DOOR, addHero, newHero, removeHero, teamOf, teamPower } from '../../server/shared/heroes';
import { countOf } from '../../server/shared/holdings';
import { rowsOf } from '../../server/shared/tables';
import { POINTS } from '../../src/rules/maxims';
import { type Player, play, type Trouble } from '../driver';
import { closeTip, loseAnswer } from '../support/gestures';

/** What a Keepsake's stars cost. */
const CLASP = 40586;

/** Lets automatic recruiting begin, for whoever is better than those in the house. */
async function recruiting(conditions = ['btn_hp', 'btn_atk']): Promise<Player> {
  const game = await play('full');
  game.change(({ my }) => void (my.PetBox.upPets = {}));
  game.see('btn_auto'); // the gate comes a moment after the idle screen
  game.tap('btn_auto');
  for (const condition of conditions) game.tap(condition);
  game.tap('autorecruittip/btn_save');
  return game;
}
/** Answers what only the player can answer. */
function attend(game: Player) {
  // The confirmation for selling comes first because it opens over petcontrasttip, which is still
  // on screen beneath it. Asking for the comparison first would tap a button of the covered
  // window.
  if (game.sees('recruitsellconfirmtip')) game.tap('recruitsellconfirmtip/btn_ok');
  else if (game.sees('petnewcontrasttip')) game.tap('petnewcontrasttip/btn_save');
  else if (game.sees('petcontrasttip')) game.tap('petcontrasttip/btn_save');
  else if (game.sees('confirmtip')) {
    game.seconds(0.5);
    game.tap('confirmtip/btn_1');
  }
}
/** Waits until some more visitors have come, in long frames, since no moment matters meanwhile; fails after a minute. */
function expectVisitors(game: Player, count: number, when: string) {
  // Counting starts from what has been drawn at the call, so successive calls each demand new
  // visitors.
  const { drawCount } = game.role.my.PetBox;
  const { frame } = game.world;
  game.world.frame = 0.1;
  // 120 halves make the minute. The loop ends as soon as enough have come, so a quick cycle costs
  // little time.
  for (let half = 0; half < 120 && game.role.my.PetBox.drawCount < drawCount + count; half++) {
    game.seconds(0.5);
    attend(game);
  }
  // The caller's frame length comes back before the check, so the waits that follow run as finely
  // as they did before.
  game.world.frame = frame;
  // Several visitors may come within one half second, so the count can go past the goal.
  expect(game.role.my.PetBox.drawCount - drawCount, when).toBeGreaterThanOrEqual(count);
}

// The numbers are the lag and the step between moments, both for one way of breaking. A step of
// 0.4 breaks the connection 0, 0.4, 0.8, 1.2, 1.6 and 2 seconds after a visitor, all in the same
// game, so each break also meets whatever the last one left behind.
test.each<[Trouble, number, number]>([
  ['closed', 0, 0.15],
  ['closed', 2000, 0.2],
  ['silent', 0, 0.4],
])('the connection is %s, for %i ms, at every moment of the cycle', async (how, lag, step) => {
  const game = await recruiting();
  game.lag = lag;
  for (let moment = 0; moment < 2.4; moment += step) {
    // Waiting for one visitor ties the moment to the cycle, to within the half second of polling.
    // Without it the offset would count from wherever the previous round happened to stop.
    expectVisitors(game, 1, 'before');
    game.seconds(moment);
    game.break(how);
    expectVisitors(game, 3, `after ${moment} seconds`);
  }
});

test.each(['recruit', 'sell', 'savePetPack'])('the answer to PetBox.%s is lost', async request => {
  // An empty list taps no condition, while undefined falls back to the default two.
  const game = await recruiting(request === 'savePetPack' ? [] : undefined);
  for (let times = 0; times < 3; times++) {
    // The loss is arranged before the visitors are awaited, so it strikes in the middle of the
    // cycle. Five more must come after each of the three losses, which shows that recovery works
    // repeatedly.
    loseAnswer(game, 'PetBox', request);
    expectVisitors(game, 5, `time ${times}`);
  }
});

test('the wheel turns while visitors come; it stands still while one waits for the player, and after refusals', async () => {
  const game = await recruiting([]);
  const wheel = game.client.innards.nodeNamed('img_auto');
  const isTurning = () => {
    // This takes the angle as a plain number, so the comparison below reads the node afresh after
    // 0.2 seconds. Each question therefore also moves the game on by that much.
    const { angle } = wheel;
    game.seconds(0.2);
    return wheel.angle !== angle;
  };
  expect(isTurning()).toBe(true);
  const isAsked = () => game.sees('petnewcontrasttip') || game.sees('petcontrasttip');
  // Nothing calls attend here, so the first question stays open and ends the loop. The limit of
  // 100 seconds keeps a game that asks nothing from running on forever.
  for (let seconds = 0; seconds < 100 && !isAsked(); seconds++) game.seconds(1); // until the guest rooms are full
  expect(isAsked()).toBe(true);
  game.touch(0, -600); // he puts him off
  game.seconds(5);
  // Five seconds later neither comparison has come back by itself, so recruiting waits for the
  // player to start it again.
  expect(isAsked()).toBe(false);
  expect(isTurning()).toBe(false);

  game.tap('btn_auto');
  game.tap('autorecruittip/btn_save');
  expectVisitors(game, 3, 'he has answered');
  // From here the server refuses every recruit request. Fewer than five calls in 20 seconds means
  // that the client gives up or slows down instead of asking again in each cycle.
  const refused = vi.spyOn(modules.get('PetBox')!.requests!, 'recruit').mockImplementation(() => refuse('common_game_praram'));
  game.seconds(20);
  expect(refused.mock.calls.length).toBeLessThan(5);
  expect(isTurning()).toBe(false);
  // The handler belongs to the shared modules, so it must be put back for the tests below. The
  // calls are counted before this, since restoring clears them.
  refused.mockRestore();
});

/** A visitor like one of the team stands at the gate; he is better in everything. With isNewKind the other has left, and his place is free. */
async function visited(isNewKind = false): Promise<Player> {
  const game = await play('mid');
  const { Pet } = game.role.my;
  // This takes the first hero with a place in the formation. The destructuring throws if the team
  // is empty, so the tests need a save with a team.
  const [id, hero] = Object.entries(Pet.heroes).find(([, hero]) => hero.formation)!;
  const baseAttr = Object.fromEntries(Object.entries(hero.baseAttr).map(([name, value]) => [name, 2 * value]));
  // The deep copy keeps the two heroes from sharing nested data. The overrides stand after the
  // spread so that they win: the copy has doubled attributes and no place, under an id that lastID
  // has just moved on to.
  Pet.heroes[++Pet.lastID] = { ...structuredClone(hero), baseAttr, state: 0, source: 0, formation: 0, formation_p: 0 };
  if (isNewKind) removeHero(game.role, Number(id));
  // No day goes by, but the game is opened anew and so starts from the changed state.
  game.days(0);
  return game;
}

test.each([
  ['PetBox', 'accept'],
  ['Pet', 'joinFormation'],
])('a newcomer stands on the free place in the yard, though the answer to %s.%s was lost', async (module, request) => {
  const game = await visited(true);
  game.see('petnewcontrasttip');
  // One label stands for each hero in the yard: five while the place is free, six once the
  // newcomer has it.
  expect(game.client.hands.count('node_words/label_stage')).toBe(5);
  loseAnswer(game, module, request);
  game.tap('petnewcontrasttip/btn_save');
  game.seconds(5);
  expect(game.sees('petnewcontrasttip')).toBe(false);
  // The server's formation and the yard on screen are checked separately, because a lost answer
  // can leave the two at odds.
  expect(Object.values(game.role.my.Pet.heroes).filter(({ formation }) => formation)).toHaveLength(6);
  expect(game.client.hands.count('node_words/label_stage')).toBe(6);
  expect(game.sees('spine_recruit')).toBe(true);
});

test('a newcomer finds his place though the game was closed when he had just moved in', async () => {
  const game = await visited(true);
  game.see('petnewcontrasttip');
  const { requests } = modules.get('PetBox')!;
  // The real handler is kept before the spy takes its place. Looking it up inside the mock would
  // find the mock itself.
  const accept = requests!.accept;
  // The server does its work first and the connection goes afterwards, so the newcomer belongs to
  // the house while the step that gives him a place is still to come. A later accept reaches the
  // real handler again.
  vi.spyOn(requests!, 'accept').mockImplementationOnce((...values) => {
    accept(...values);
    game.goOffline();
  });
  game.tap('petnewcontrasttip/btn_save');
  // Still five: he has been accepted but has no place yet. The sixth appears after the game is
  // opened again.
  expect(teamOf(game.role)).toHaveLength(5);
  game.isOffline = false;
  game.days(0);
  game.seconds(1);
  expect(teamOf(game.role)).toHaveLength(6);
  expect(game.client.hands.count('node_words/label_stage')).toBe(6);
});

test('the comparison closes when the visitor has left, though the answer was lost; when he has moved in, it is about the other', async () => {
  const game = await visited();
  game.see('petcontrasttip');
  game.tap('btn_autosale');
  // The visitor's value is read from sheetB before the swap. Finding it in sheetA afterwards
  // proves that the two have changed sides and that the window is now about the hero who made
  // room.
  const his = game.text('sheetB/label_hp');
  loseAnswer(game, 'PetBox', 'accept');
  game.tap('btn_save');
  game.seconds(5);
  expect(game.text('sheetA/label_hp')).toBe(his);
  game.tap('btn_save'); // takes the old one back
  game.seconds(1);
  game.tap('btn_sell');
  loseAnswer(game, 'PetBox', 'sell');
  game.tap('recruitsellconfirmtip/btn_ok');
  game.seconds(5);
  expect(game.sees('petcontrasttip')).toBe(false);
  expect(game.sees('spine_recruit')).toBe(true);
});

test.each([
  // the visitor's quality and share of the host's attributes, the stars of the host's Keepsake, the level of his Maxim
  ['a weaker visitor', 5, 0.9, 0, 0],
  ["one who can't wear the Keepsake", 4, 1.2, 3, 0],
  ["one who can't follow the Maxim", 3, 1.1, 0, 20],
])('%s is best sent off; if he is taken in, nobody is dismissed by himself, and nothing is lost', async (_, quality, share, star, level) => {
  const game = await play('mid');
  const [[id, host]] = teamOf(game.role);
  const { my } = game.role;
  // The host gets his things before his power is measured, so the loss of them counts in the
  // comparison below.
  my.SpecialEquip[id] = { grade: 0, quality: 0, star };
  const point = Object.fromEntries(POINTS.map(point => [point, level]));
  if (level) my.HeartLaw.held[1] = { heartID: 1, protoID: rowsOf(xinfaconfig).at(-1)!.id, owner: id, point };
  const baseAttr = Object.fromEntries(Object.entries(host.baseAttr).map(([name, value]) => [name, Math.round(share * value)]));
  const visitor = { ...newHero(game.role, host.id, quality), baseAttr, state: AT_THE_DOOR, source: 1 };
  game.change(p => addHero(p, visitor));
  const [power, clasps] = [teamPower(game.role), countOf(game.role, CLASP)];
  game.see('petcontrasttip');
  game.seconds(1);
  // The sell button is looked at first, so the answer btn_save also proves that btn_sell isn't
  // golden.
  const golden = () => ['btn_sell', 'btn_save'].find(name => game.client.innards.isGolden(name));
  expect([game.text('label_gain')[0], golden()]).toEqual(['-', 'btn_sell']);
  game.tap('btn_save');
  if (star) closeTip(game);
  game.seconds(2);
  expect(teamPower(game.role)).toBeLessThan(power);
  // The host waits at the door and the cost of his stars comes back: three stars return 1 + 2 + 3
  // = 6, none return 0.
  expect([my.Pet.heroes[id]?.state, countOf(game.role, CLASP)]).toEqual([AT_THE_DOOR, clasps + (star * (star + 1)) / 2]);
  // the old hero is the better one still, also when the game was closed meanwhile
  game.days(0);
  game.see('petcontrasttip');
  game.seconds(1);
  expect([game.text('label_gain')[0], golden()]).toEqual(['+', 'btn_save']);
  game.tap('btn_sell');
  expect([game.sees('recruitsellconfirmtip'), my.Pet.heroes[id]?.state]).toEqual([true, AT_THE_DOOR]);
  // without his things he isn't yet, so the other doesn't leave by himself when he is taken back
  game.tap('recruitsellconfirmtip/btn_cancel');
  game.tap('btn_save');
  game.seconds(2);
  const isAtTheDoor = Object.values(my.Pet.heroes).some(({ state }) => state === AT_THE_DOOR);
  // The host has his first place again. In the first case star + level is 0, and the weaker
  // visitor has left by himself; with 3 or 20 somebody is still at the door.
  expect([my.Pet.heroes[id].formation, isAtTheDoor]).toEqual([1, star + level > 0]);
});

test('automatic recruiting leaves a hero who has made room to the player', async () => {
  const game = await visited();
  const [[id]] = teamOf(game.role);
  game.see('petcontrasttip');
  game.touch(0, -600);
  game.tap('btn_auto');
  game.tap('btn_hp');
  game.tap('autorecruittip/btn_save');
  game.see('petcontrasttip');
  game.tap('btn_autosale');
  game.tap('btn_save');
  game.seconds(5);
  // Five seconds of automatic recruiting have neither closed the window nor sent the old hero
  // away.
  expect([game.sees('petcontrasttip'), game.role.my.Pet.heroes[id]?.state]).toEqual([true, AT_THE_DOOR]);
});

test('whoever was swapped for another is gone from the yard, though the answer was lost', async () => {
  const game = await play('mid');
  game.tap('node_pet1');
  game.see('selectpettip');
  // The pop-up shows two names, first the hero who stands there and then the one who will replace
  // him.
  const [before, after] = game.texts('selectpettip/label_name');
  loseAnswer(game, 'Pet', 'joinFormation');
  game.tap('selectpettip/btn_right');
  game.seconds(5);
  const names = game.texts('node_words/label_name');
  expect(names).toContain(after);
  expect(names).not.toContain(before);
});
