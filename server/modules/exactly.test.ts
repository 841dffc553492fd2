// At the exact number: with one less it is refused, with just enough it is granted.
import { expect, test } from 'vitest';
import { EVENT_ID } from '../../content/events/calendar';
import breakpvp from '../../content/tables/breakpvp';
import conditionmap from '../../content/tables/conditionmap';
import dailymapdata from '../../content/tables/dailymapdata';
import item from '../../content/tables/item';
import mapdata from '../../content/tables/mapdata';
import territory from '../../content/tables/territory';
import vip from '../../content/tables/vip';
import zhenfamapdata from '../../content/tables/zhenfamapdata';
import { FOR_PRESTIGE } from '../../content/world/shops';
import { range } from '../../content/world/words';
import { OFFICE } from '../../src/rules/guilds';
import { FIRST_NEIGHBOUR } from '../../src/rules/neighbours';
import { LAST_STAGE, stageId } from '../../src/rules/pacing';
import { SHOP } from '../../src/rules/shops';
import { boxesOf, trialId } from '../../src/rules/trials';
import { type Answer, errorOf, testGame, type Visitor, visit } from '../../tests/support/testclient';
import { running } from '../shared/events';
import { guildOf, levelRow } from '../shared/guilds/guilds';
import { rowOf, rowsOf, setting } from '../shared/tables';

type P = Visitor['p'];
/**
 * The part of a battle report that has no bearing on these limits; the requests for stages spread
 * it between the stars and their last arguments.
 */
const REPORT = [0, {}, {}] as const;
/**
 * A stage's number is its map times 100 plus its place, while the request wants the two apart.
 */
const [MAP, PLACE] = [Math.floor(stageId(LAST_STAGE) / 100), stageId(LAST_STAGE) % 100];
/**
 * The first item of type 5. Its effect is how much `mp` one use adds, so the case of the potion
 * can leave exactly that much room.
 */
const VIGOUR = rowsOf(item).find(({ itemType }) => itemType === 5)!;

/**
 * Returns the preparation for one case: one level too low with 1 missing, the exact level with 0.
 * `void` drops the value of the assignment.
 */
const setLevel = (level: number) => (p: P, missing: number) => void (p.my.Player.level = level - missing);
/** Both first chapters of the Trials are passed, the second with so many stars. */
const setStars = (stars: number) => (p: P, missing: number) => {
  // Spreads the stars over five stages so that they add up exactly. Seven give 1, 1, 1, 2, 2: the
  // sums 7 to 11, divided by 5 and rounded down.
  const ofStage = (stage: number) => Math.floor((stars - missing + stage - 1) / 5);
  // The first chapter gets full stars so that the way to the second is open, and only the second's
  // count is varied.
  const passed = [1, 2, 3, 4, 5].flatMap(stage => [
    [trialId(1, stage), 3],
    [trialId(2, stage), ofStage(stage)],
  ]);
  // Clearing the claims keeps a box from being refused as already taken.
  Object.assign(p.my.ConditionMap, { stars: Object.fromEntries(passed), claimed: {} });
};
/** All but one of a row of this event is bought; with one missing, that one, too. */
const buyOut = (event: number, limit: 'number_of_times' | 'limit') => (p: P, missing: number) => {
  // The event has to be running in the test game, or there is no state to change.
  const { state, rows } = running(p).find(({ run }) => run.id === event)!.run;
  // Here missing adds instead of subtracting: the count is at the limit with 1, and one below it
  // with 0, which leaves a last purchase.
  (state as Record<number, number>)[1] = (rows.cases as Record<number, Record<string, number>>)[1][limit] - 1 + missing;
};

// Each case has a title, the refusal expected with one missing, a preparation and the request. The
// preparation runs twice in the same game, so it must set absolute values, not change what it
// finds.
test.each<[what: string, refusal: string, prepare: (p: P, missing: number) => void, ask: (me: Visitor) => Answer[]]>([
  [
    'a stage at its own level',
    'copyscene_challenge_active',
    setLevel(rowOf(mapdata, stageId(LAST_STAGE))!.openLv),
    ({ ask }) => ask('NorCopy', 'challenge', MAP, PLACE, '', 3, ...REPORT, 1),
  ],
  ['a drill at its own level', 'daily_copy_role_level', setLevel(rowOf(dailymapdata, 110)!.needLevel), ({ ask }) => ask('DailyCopy', 'reward', 110)],
  ["a peak's stage at its own level", 'role_common_level', setLevel(rowOf(zhenfamapdata, 109)!.needLevel), ({ ask }) => ask('ZhenFaCopy', 'sweeps', 1, 9)],
  ['a building at its own level', 'role_common_level', setLevel(rowOf(territory, 904)!.lockLv), ({ ask }) => ask('Territory', 'upgrade', 9)],
  [
    'a chapter of the Trials at its own stars',
    'copyscene_challenge_active',
    setStars(rowOf(conditionmap, 3)!.lockStarNum),
    ({ ask }) => ask('ConditionMap', 'challenge', 3, 1, '', 3, ...REPORT, 1, {}),
  ],
  [
    'a box of the Trials at its own stars',
    'copyscene_box_star',
    setStars(boxesOf(rowOf(conditionmap, 2)!)[0].need),
    ({ ask }) => ask('ConditionMap', 'takeAward', 2),
  ],
  [
    'a milestone on its own floor',
    'copyscene_box_cond',
    (p, missing) => void Object.assign(p.my.Tower.towers[1], { floor: 10 - missing, reward: [] }),
    ({ ask }) => ask('Tower', 'reward', 1, 10),
  ],
  [
    'the last exchange',
    'activity_exchange_max',
    buyOut(EVENT_ID.LAST_PRICES, 'number_of_times'),
    ({ ask }) => ask('ActivityDaily', 'exchangeObject', EVENT_ID.LAST_PRICES, 1),
  ],
  [
    'the last piece to take home',
    'activity_exchange_max',
    buyOut(EVENT_ID.TAKE_HOME, 'limit'),
    ({ ask }) => ask('ActivityDaily', 'pointsExchange', EVENT_ID.TAKE_HOME, 1),
  ],
  [
    'the last friend',
    'friend_ask_friend_max',
    (p, missing) => void (p.my.Friend.friends = Array.from({ length: setting('friend_list_max') - 1 + missing }, (_, i) => 900001 + i)),
    ({ ask }) => ask('Friend', 'askForFriend', 900200),
  ],
  [
    'the last place in a guild',
    'alliance_member_count_max',
    (p, missing) => {
      // The player leaves his own guild first, since a member couldn't apply to another. If he has
      // none, key 0 is deleted, which changes nothing.
      const { guilds } = p.world.Alliance;
      delete guilds[guildOf(p, p.id)?.id ?? 0];
      // As many members as the guild's level allows with 1 missing, one fewer with 0.
      const members = range(levelRow(guilds[1]).memberCount - 1 + missing, FIRST_NEIGHBOUR);
      // The first of them leads, so the guild isn't left without a leader when its members are
      // replaced.
      guilds[1].members = Object.fromEntries(members.map((id, i) => [id, { rank: i ? OFFICE.MEMBER : OFFICE.LEADER, joined: 0, given: 0 }]));
    },
    ({ ask }) => ask('Alliance', 'apply', 1),
  ],
  [
    'a potion that just fits',
    'insufficient_conditions',
    (p, missing) => void (p.my.Player.mp = setting('role_mp_max_limit') - VIGOUR.effect + missing),
    ({ ask }) => ask('Item', 'useMPItem', VIGOUR.ID, 1),
  ],
  [
    'a gift for the whole draw score',
    'insufficient_conditions',
    (p, missing) => void (p.my.Recruit.score = setting('draw_reward_cost_score') - missing),
    ({ ask }) => ask('Recruit', 'reward'),
  ],
  [
    'goods for a place in the Arena',
    'shop_cond',
    (p, missing) => void (p.world.Arena.ranks[p.id] = 100 + missing),
    ({ ask }) => ask('Shop', 'buy', SHOP.ARENA, 30104, 1),
  ],
  [
    'goods for a level of Prestige, at its own points',
    'shop_cond',
    (p, missing) => void (p.my.Topup.vipExp = rowsOf(vip)[FOR_PRESTIGE[3].prestige].exp - missing),
    ({ ask }) => ask('Shop', 'buy', SHOP.PRESTIGE, 10204, 1),
  ],
  [
    'a box of the Gauntlet at its own points',
    'break_score_number_not',
    (p, missing) => {
      // No box has been taken yet, so the next one is that of the first row, whose points are set
      // below.
      p.my.BreakBattle.box = 0;
      p.world.BreakBattle.season.scores[p.id] = rowsOf(breakpvp)[0].prama1 - missing;
    },
    ({ ask }) => ask('BreakBattle', 'rewardBox'),
  ],
  [
    'goods for the last Ingots',
    'shop_currency',
    (p, missing) => void (p.my.Player.diamond = 50 - missing),
    ({ ask }) => ask('Shop', 'buy', SHOP.INGOTS, 10102, 1),
  ],
])('%s', async (_, refusal, prepare, ask) => {
  const game = await testGame();
  const me = await visit('full', game);
  // The refusal comes first because a granted request would change the state and could spoil the
  // second try. It also shows that being refused once doesn't stand in the way of the success.
  const refusals = [1, 0].map(missing => {
    game.step(() => prepare(me.p, missing));
    return errorOf(ask(me));
  });
  // Both halves are needed: the named refusal shows that this very limit was hit and no other, and
  // undefined shows that the limit itself is enough.
  expect(refusals).toEqual([refusal, undefined]);
});
