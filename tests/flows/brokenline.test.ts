// A fight that a player has won survives every loss of the line: it counts once, he sees it, and can go on. Goods: lostgoods.test.ts.
import { expect, onTestFinished, test, vi } from 'vitest';
import type { Role } from '../../server/core/player';
import { Session } from '../../server/core/session';
import { modules, refuse } from '../../server/frame';
import { neighboursGuard, postingsOf, setOut } from '../../server/shared/escorts/escorts';
import { holdersOf } from '../../server/shared/hunt/huntpoints';
import { NO_TEAM, placeIssue } from '../../server/shared/hunt/huntsites';
import { person } from '../../server/shared/people';
import { FORMATION_TYP } from '../../src/rules/battle';
import { MEET_SLOTS } from '../../src/rules/contests';
import { blankEntry } from '../../src/rules/lineups';
import { FIRST_NEIGHBOUR, usualPower } from '../../src/rules/neighbours';
import { jumpTo, type Player, play, server, shared } from '../driver';
import { type Deed, MISHAPS, suffer } from '../support/brokenline';
import { tapAll } from '../support/gestures';
import { huntTeams } from '../support/hunting';
import { ordinary } from '../support/ordinary';
import { closeNews, dismiss, RESULTS } from '../support/results';

const LEVEL = 90;
/** A Sunday noon in a week of the Timed Raid: every place is open. */
const SUNDAY = new Date(2026, 1, 15, 12);

/** A fight that is reached from its screen by these taps; some may be done already. ready gives back what the last one has used up. */
function fight(request: Deed['request'], screen: string, taps: string[], ready: (p: Role) => void = () => {}): Deed {
  return {
    request,
    ready,
    does(me) {
      me.open('MAIN');
      me.open(screen as Parameters<Player['open']>[0]);
      // Twenty tries, about a second apart, leave room for screens that are slow to open. If the
      // field still isn't there, the see below fails.
      for (let tries = 0; tries < 20 && !me.sees('battleview'); tries++) {
        // News may pop up at any second and would catch the next tap.
        closeNews(me);
        // Takes the last of the taps that is on the screen, so the list has to run from the
        // outermost button to the innermost. With btn_battle and btn_travel both in sight,
        // btn_travel is pressed.
        const next = taps.findLast(me.sees);
        if (next) me.tap(next);
        me.seconds(1);
      }
      me.see('battleview');
    },
    waits: me => me.sees('btn_skip') && me.client.hands.press('btn_skip'),
    isSeen: me => ['guildcopywintip', ...RESULTS].some(me.sees) || me.client.said.includes('Your last fight has counted'),
  };
}

/**
 * Each entry must restore in ready whatever its fight uses up, because one player goes through all
 * the mishaps with the same deed.
 */
const FIGHTS: Record<string, Deed> = {
  'a stage': fight('NorCopy.challenge', 'ONHOOK', ['btn_battle', 'btn_travel']),
  'a floor of the tower': fight('Tower.challenge', 'TOWER', ['btn_challenge']),
  'a drill': fight('DailyCopy.challenge', 'DAILY_COPY', ['btn_fight'], p => void (p.my.DailyCopy.dc_record = {})),
  'a trial': fight('ConditionMap.challenge', 'TRIAL_ROAD', ['btn_open', 'trialroadtip/btn_fight']),
  'a barrier of the Expedition': fight('Expedition.challenge', 'EXPEDITION', ['btn_foe', 'expeditioninfotip/btn_battle', 'btn_select_1']),
  "the Patrol's boss": fight('Cruise.challenge', 'CRUIS', ['cruiseview/btn_battle'], p => void (p.my.Cruise.percent = 10_000)),
  'a stage of the Timed Raid': fight('LimitBattle.challenge', 'LIMIT_BATTLE', ['limitbattleview/btn_battle']),
  'the Kunlun Realm': fight('WorldBoss.challenge', 'WORLDBOSS', ['worldbossview/btn_battle'], p => {
    // Gives back the day's fights, and the line after it wipes the damage of the season, since a
    // boss who has been felled can't be challenged again.
    p.my.WorldBoss.fights = 0;
    p.world.WorldBoss.season.scores = {};
  }),
  'a peak': fight('ZhenFaCopy.challenge', 'ZHENFA_COPY', ['peak_1/Text_name', 'btn_fight'], p =>
    Object.assign(p.my.ZhenFaCopy[1], { challenges: 2, stageID: 0 }),
  ),
  'a floor of the Library': fight('ArtifactCopy.challenge', 'ARTIFACT_COPY', ['wing_1', 'btn_fight']),
  'the Arena': fight('Arena.challenge', 'ARENA_BASE', ['btn_challenge', 'lv_opponent/btn_challenge'], p => void (p.my.Arena.freeUsed = 0)),
  'the Gauntlet': fight('BreakBattle.challenge', 'ARENA_BREAK', ['lv_opponent/btn_challenge'], p => Object.assign(p.my.BreakBattle, { number: 5, beaten: [] })),
  'the Grand Meet': fight('OnlineBattle.challenge', 'ARENA_ONLINE', ['btn_challenge', 'lv_opponent/btn_challenge'], p => {
    // Gives heroes 1, 2 and 3 to slots 1, 7 and 13, the first slot of each team. Slot 7 has index
    // 1 and gets hero 2; slot 2 isn't found, and -1 + 1 leaves it empty with 0.
    const petOn = (slot: number) => [1, 7, 13].indexOf(slot) + 1;
    Object.assign(p.my.OnlineBattle, { freeUsed: 0, lineUp: Object.fromEntries(MEET_SLOTS.map(slot => [slot, { ...blankEntry(slot), petID: petOn(slot) }])) });
  }),
  'the Guild Raid': fight('GuildFight.challenge', 'GUILD_COPY', ['btn_apply', 'raid', 'guildcopyview/btn_challenge'], p => void (p.my.GuildFight.fought = 0)),
  'a point of the Hunt': {
    ...fight('TreasureHunt.challengeInfo', 'TANBAO_MAIN_VIEW', [], p => {
      const site = p.my.TreasureHunt.sites[1];
      p.my.Formation[FORMATION_TYP.BATTLETANBAO] = huntTeams();
      delete site.stay;
      // The site is stripped of its old team before the issue is placed on it, so nothing of the
      // last fight carries over.
      placeIssue(p, Object.assign(site, NO_TEAM), 2001);
    }),
    does(me) {
      // Looks for a point held by somebody else, since the player's own is nothing to fight for.
      // Its number is known only at run time, which is why this deed has its own way to the field.
      const held = [...holdersOf(me.role, 1)].find(([, { who }]) => who.id !== me.role.id)!;
      me.open('TANBAO_MAIN_VIEW', { isClearTips: true });
      tapAll(me, 'node_inlet_1', 'node_tab/tab_0', `point_${held[0]}`, 'team_1', 'tip_tanbao_info/btn_ok');
      me.see('battleview');
    },
  },
  'a stolen cart': {
    ...fight('Bounty.startBattleTask', 'BOUNTY', [], p => {
      // Old carts are cleared away first, so the robbery meets the cart that is set out here and
      // not the remains of an earlier round.
      p.world.Bounty.carts = [];
      const job = postingsOf(p, person(p, p.id))[2];
      setOut(p, job, neighboursGuard(FIRST_NEIGHBOUR + 90, job));
      Object.assign(p.my.Bounty, { exp: 680 });
    }),
    does(me) {
      me.open('MAIN');
      me.open('BOUNTY');
      tapAll(me, 'cellItem_3/btn_rob', 'btn_onekey', 'bountydispatchtip/btn_dispatch');
      me.see('battleview');
    },
  },
};

async function strongPlayer(): Promise<Player> {
  // Six times the usual power makes victory all but certain, so a fight that isn't counted points
  // to the report and not to the outcome.
  await ordinary(await server(), 'ann', { level: LEVEL, power: 6 * usualPower(LEVEL) });
  // The clock is set before the client starts, so its first screens already belong to that Sunday.
  await jumpTo(SUNDAY);
  return play('ann', 'en');
}

const champion = shared(strongPlayer);

// the first meets every mishap, each other one every second of them, by turns
const CASES = Object.entries(FIGHTS).map(([name, deed], i) => [name, deed, MISHAPS.filter((_, n) => !i || n % 2 === i % 2)] as const);

test.each(CASES)('%s is won once, whatever happens to the report', async (_, deed, mishaps) => {
  const me = await champion();
  for (const mishap of mishaps) {
    me.seconds(2);
    closeNews(me);
    // The mishap stands on both sides of the comparison only to be named when it fails. A count of
    // 0 would be a victory forgotten, 2 one that was paid twice.
    expect([mishap, suffer(me, deed, mishap)]).toEqual([mishap, { counted: 1, isSeen: true }]);
    me.seconds(1);
    dismiss(me);
    // A report that is sent again must not bring the field back after its result has been closed.
    expect([mishap, me.sees('battleview')]).toEqual([mishap, false]);
  }
});

test('a report that meets a fault of the server comes again at the next login, for a week', async () => {
  const me = await strongPlayer();
  const { does, waits } = FIGHTS['a floor of the tower'];
  // Spies on the server's own handler, so its calls can be counted and its answer turned into a
  // refusal without touching the line.
  const challenge = vi.spyOn(modules.get('Tower')!.requests!, 'challenge');
  const asked = () => challenge.mock.calls.length;
  const fails = () => refuse('common_game_interval');
  const fights = () => {
    // Clearing sets the count back to zero, so each call of this helper measures one fight alone.
    challenge.mockClear().mockImplementation(fails);
    does(me);
    // Presses skip once a second until the report has reached the server, for at most 100 seconds.
    for (let seconds = 0; seconds < 100 && !asked(); seconds++) {
      waits!(me);
      me.seconds(1);
    }
    me.seconds(3);
    // The refusal must not trigger a quick second report, nor leave the player standing on the
    // field.
    expect([asked(), me.sees('battleview')]).toEqual([1, false]);
  };
  onTestFinished(() => challenge.mockRestore());
  const floor = () => me.role.my.Tower.towers[1].floor;
  const before = floor();
  fights();
  // From here on the real handler answers again, and the count begins at zero.
  challenge.mockReset();
  // The first login delivers the report. The second is there to show that it isn't sent once more:
  // one call, one floor.
  for (let logins = 0; logins < 2; logins++) {
    me.days(0);
    me.seconds(3);
  }
  expect([asked(), floor()]).toEqual([1, before + 1]);

  fights();
  for (const days of [0, 8, 0]) {
    me.days(days);
    me.seconds(3);
  }
  // One call comes from the fight itself, and the three logins add two. So one of them no longer
  // sends the report, although the server has refused it each time.
  expect(asked()).toBe(3);
});

test("a server that doesn't know the numbers of reports gets none twice, and the player is led off the field", async () => {
  // Makes the session send a bare system message that carries nothing but its type and data. It is
  // a function and not an arrow, because it needs the session as this to reach its peer.
  const older = vi.spyOn(Session.prototype as unknown as { sendSystem(data: unknown[]): void }, 'sendSystem').mockImplementation(function (this: object, data) {
    Reflect.get(this, 'peer').send(JSON.stringify({ MSG_TYPE: 2, MSG_DATA: data }));
  });
  onTestFinished(() => older.mockRestore());
  const me = await champion();
  // No result can be promised here, so it is enough that the player stands off the field; the
  // fight must still count once.
  const stage = { ...FIGHTS['a stage'], isSeen: (me: Player) => !me.sees('battleview') };
  // The answer is lost first, then the line closes or the client is reloaded.
  for (const how of ['closed', 'reloaded'] as const) expect(suffer(me, stage, ['answer', how])).toEqual({ counted: 1, isSeen: true });
});
