/*
 * Runs a weekly contest in which a player's three teams meet those of another. challengeList
 * offers opponents and stores their ids, the start of a fight records their powers, and challenge
 * checks the reported result against both before it books points. The score then decides the rank,
 * the open slots of the line-up and the goods sent by night and at the season's end. A player's
 * own state lives in p.my.OnlineBattle, while the season with its scores is shared by the realm. A
 * finished challenge empties the stored list, so a new one must be asked for before the next.
 */
import type { MeetRecord, MeetReport } from '../../content/protocol/OnlineBattle';
import type { LineUp } from '../../content/records';
import serverpvp from '../../content/tables/serverpvp';
import { ADVERT } from '../../src/rules/adverts';
import { G_BATTLE_TYPE_TAB } from '../../src/rules/battle';
import { constants } from '../../src/rules/constants';
import { hasThreeTeams, MEET_PAY, MEET_SLOTS, MEET_TEAMS, payOfScore, RIBBON_PERIOD } from '../../src/rules/contests';
import { goodsOf } from '../../src/rules/eventgoods';
import { blankEntry } from '../../src/rules/lineups';
import { clamp } from '../../src/rules/maths';
import { isRobot } from '../../src/rules/neighbours';
import { type Player, refuse, serverModule } from '../frame';
import { needLevel, vipOf } from '../shared/allowances';
import { dayOf } from '../shared/calendar';
import { endFight, freeOrPass, type Try, useTry } from '../shared/fights';
import { heroPower } from '../shared/heroes';
import { give, take } from '../shared/holdings';
import { asLineUp, replaceIn } from '../shared/lineups';
import { bookFight, isVictory } from '../shared/meetfights';
import { inTheMeet, MEET, meetScore, meetSeason, openSlots, ownScore, powerOfTeams, teamsOf, teamsOfPlayer } from '../shared/meetteams';
import { canBeat, cardOf, detailOf, near, type Person, person, powersOf } from '../shared/people';
import { addScore, noSeason, rankOf, type Season, standings, TOP_ROWS, turnSeason } from '../shared/ranks';
import { bookRibbons, ribbonsOf, takeRibbons } from '../shared/ribbons';
import { dayAt, notAfter, weekAt } from '../shared/spans';
import { rowsOf } from '../shared/tables';
import { asList } from '../shared/values';
import { sendDaily, sendMail } from './AwardCenter';

const { BattleOnline } = G_BATTLE_TYPE_TAB;
const OPPONENTS = 5;
/**
 * The price of a challenge once the free ones of the day are used up.
 */
const PASS = { [constants.ITEM_OBCHALLENGE]: 1 };
const [NIGHTLY_LETTER, SEASON_LETTER] = [20, 21];

/** The Grand Meet: three teams against three. The week's score opens slots, yields Ribbons by the hour, and pays at night and at its end. */
serverModule('OnlineBattle', {
  fresh: () => ({ lineUp: {}, freeUsed: 0, joinedAt: 0, gathered: 0, gatheredAt: 0, day: 0, opponents: [], reports: [] }),
  world: () => ({ season: noSeason() }),
  login(p) {
    p.push.OnlineBattle.onSetOnlineBattleDB(recordOf(p));
    p.push.OnlineBattle.onSetFormation(p.my.OnlineBattle.lineUp);
  },
  changed(p, { lineUp }) {
    p.push.OnlineBattle.onUpdateOnlineBattleDB(recordOf(p));
    if (lineUp) p.push.OnlineBattle.onSetFormation(lineUp);
  },
  // fills the cache between requests, so that no list of opponents has to wait for it
  pulse(p) {
    if (p.my.Player.level >= MEET.fromLevel) powerOfTeams(p);
  },
  worldMidnight(realm) {
    turnSeason(realm, realm.world.OnlineBattle.season, weekAt(realm.now), p => {
      // Ribbons are booked before the letter is written. Its goods and the score it quotes both
      // come from ownScore, so the two agree.
      bookRibbons(p);
      sendMail(p, SEASON_LETTER, Object.fromEntries(rewardOf(MEET_PAY.SEASON, ownScore(p))), { score: ownScore(p) });
    });
  },
  clockSet: p => notAfter(p.now, p.my.OnlineBattle, 'joinedAt', 'gatheredAt'),
  midnight(p) {
    // hasFreeFight compares freeUsed with the VIP allowance, so 0 gives the full number of free
    // fights back.
    Object.assign(p.my.OnlineBattle, { freeUsed: 0, day: dayAt(p.now).start });
  },
  payNights(p, nights) {
    // joinedAt is 0 until the player first looks in or fights, and until then no night is paid.
    if (!p.my.OnlineBattle.joinedAt) return;
    // a season may have ended while the server was off
    const sinceItsEnd = clamp(dayOf(p.now) - dayOf(meetSeason(p).end), 0, nights);
    // Splits the nights at the season's end. With 5 nights to pay and a season that ended 2 days
    // ago, 3 are paid by the player's own score and 2 by the base score. While the season still
    // runs the difference is negative and clamps to 0, so the own score counts for them all.
    const pay = (days: number, score: number) => sendDaily(p, days, NIGHTLY_LETTER, rewardOf(MEET_PAY.NIGHT, score), { score });
    pay(nights - sinceItsEnd, ownScore(p));
    pay(sinceItsEnd, MEET.base!);
  },
  lineUps: p => [p.my.OnlineBattle.lineUp],
  handOver: (p, from, to) => replaceIn(p.my.OnlineBattle.lineUp, from, to),
  shares: { arena: p => ({ onlineData: { onlineRank: ownRank(p), onlineStartTime: meetSeason(p).start, onlineEndTime: meetSeason(p).end } }) },
  adverts: {
    [ADVERT.MEET_PASS](p, advert) {
      mayEnter(p);
      return advert.goods;
    },
  },
  fights: {
    // What is noted here when a fight begins comes back in challenge as the memo of endFight. The
    // powers of the offered opponents are therefore those measured at the start, not those at the
    // time of the report.
    [BattleOnline]: (p): Try => ({
      powers: powersOf(p.my.OnlineBattle.opponents.map(id => inTheMeet(p, person(p, id)))),
      price: freeOrPass(p, hasFreeFight(p), PASS),
    }),
  },
  order: 5,
  ready: { full: playedSoFar },
  requests: {
    query(p) {
      mayEnter(p);
      // Only a 0 is replaced, so later visits keep the time of the first.
      p.my.OnlineBattle.joinedAt ||= p.now;
      // whoever looks in takes part in the season, and is paid at its end
      addScore(meetSeason(p), p.id, 0);
      bookRibbons(p);
      const top = standings(p, MEET, meetSeason(p)).slice(0, TOP_ROWS);
      p.push.OnlineBattle.onQuery({ rankList: top.map(({ who, rank, score }) => ({ ...cardOf(p, inTheMeet(p, who)), rank, score })) });
    },
    challengeList(p) {
      mayEnter(p);
      // One set of standings serves for the choice of opponents and for the ranks, so the answer
      // can't contradict itself.
      const all = standings(p, MEET, meetSeason(p));
      const isRanked = ({ id }: Person) => rankOf(all, id) > 0;
      const offered = near(p, OPPONENTS, MEET.fromLevel, isRanked, who => inTheMeet(p, who));
      // challenge accepts only these ids. A new list replaces the old one, and whoever was on that
      // alone can no longer be fought.
      p.my.OnlineBattle.opponents = offered.map(({ id }) => id);
      const ranks = offered.map(({ id }) => [id, { rank: rankOf(all, id) }] as const);
      // A smaller rank is a better one. With an own rank of 12, opponents ranked 9 and 11 go to
      // frontN and one ranked 14 to backN. An own rank of 0 leaves frontN empty, as no rank lies
      // below it.
      const own = rankOf(all, p.id);
      p.push.OnlineBattle.onChallengeList({
        frontN: Object.fromEntries(ranks.filter(([, { rank }]) => rank < own)),
        backN: Object.fromEntries(ranks.filter(([, { rank }]) => rank > own)),
        hots: Object.fromEntries(offered.map(who => [who.id, { ...cardOf(p, who), score: meetScore(p, who) }])),
      });
    },
    queryRoleInfo(p, roleID) {
      mayEnter(p);
      if (isRobot(roleID)) refuse('break_target_not');
      const who = person(p, roleID);
      const teams = teamsOf(p, who);
      const detail = detailOf(p, who, teams);
      p.push.OnlineBattle.onQueryRoleInfo({ ...detail, baseInfo: cardOf(p, inTheMeet(p, who)), onlineBattleFormationDB: teams });
    },
    /** Charges nothing: a fight that a lost connection cuts short is free. */
    enterChallenge(p) {
      mayEnter(p);
      p.push.OnlineBattle.onEnterChallenge({});
    },
    // Settles a fight that the client reports. The parameters with an underscore are ignored: a
    // win is judged by powers that the server worked out itself.
    challenge(p, roleID, _label, result, _power, _checkList, _attributes, flags) {
      mayEnter(p);
      const me = p.my.OnlineBattle;
      const begun = endFight<Try>(p, BattleOnline);
      // The list is emptied after a fight, so the same report sent twice is refused here.
      if (!me.opponents.includes(roleID)) refuse('break_target_not');
      if (!hasThreeTeams(teamsOfPlayer(p))) refuse('formation_adjust_slot_zero');
      // Anything but true counts as a lost bout. There must be one flag for each team, and
      // together they must agree with result.
      const reported = asList(flags, flag => flag === true, MEET_TEAMS.length);
      if (reported.length < MEET_TEAMS.length || (result === 1) !== isVictory(reported)) refuse('thefame_battle_error');
      useTry(p, begun, () => {
        // Free fights go first; a pass is taken only when none is left.
        if (hasFreeFight(p)) me.freeUsed++;
        else take(p, PASS);
      });

      const who = person(p, roleID);
      // A claimed victory must be within the player's power. If it isn't, all bouts are turned
      // into losses: [true, true, false] becomes [false, false, false], and the answer reports a
      // defeat. A reported defeat skips this test and keeps its bouts as they were sent.
      const isPossible = result !== 1 || canBeat(p, inTheMeet(p, who), begun?.memo?.powers, teamsOfPlayer(p));
      const bouts = reported.map(isWon => isWon && isPossible);
      const won = isVictory(bouts);
      me.opponents = [];
      me.joinedAt ||= p.now;
      bookFight(p, person(p, p.id), who, bouts);
      // a successful defence wins no points
      const defence = bouts.map(isWon => !isWon);
      // The same fight from the other side, each bout reversed: [true, false, true] is booked for
      // the opponent as [false, true, false].
      bookFight(p, who, person(p, p.id), defence, 0);
      const dropData = won ? give(p, { [constants.ITEM_SPEED]: 1 }) : [];
      // The opponent's score is read after both bookings, so the client sees it as the fight has
      // left it.
      p.push.OnlineBattle.onChallenge({ battleResult: won ? 1 : 0, dropData, onlineBattleOppDB: { score: meetScore(p, who) } });
    },
    reward(p) {
      mayEnter(p);
      p.push.OnlineBattle.onReward({ dropData: give(p, { [constants.ITEM_OB]: takeRibbons(p) }) });
    },
    record(p) {
      mayEnter(p);
      // A report stores only the opponent's id. Name, face and level are looked up at each
      // request, so they are the present ones.
      const onlineBattleRecordDB = p.my.OnlineBattle.reports.map(report => {
        const { serverID, name, face, frame, level } = cardOf(p, person(p, report.opponentID));
        return { ...report, serverID, name, face, frame, level };
      });
      p.push.OnlineBattle.onRecord({ onlineBattleRecordDB });
    },
    justFormation(p, formation) {
      mayEnter(p);
      const me = p.my.OnlineBattle;
      const sent = asLineUp(p, formation, MEET_TEAMS.length);
      const open = openSlots(ownScore(p));
      // a slot that has closed again, by a lower score or a new season, stays usable until it is emptied
      if (MEET_SLOTS.some(slot => sent[slot]?.petID && !open.includes(slot) && !me.lineUp[slot]?.petID)) refuse('formation_join_active');
      // The new line-up replaces the old one whole: a slot that wasn't sent becomes blank, and
      // every slot of MEET_SLOTS has an entry.
      me.lineUp = Object.fromEntries(MEET_SLOTS.map(slot => [slot, sent[slot] ?? blankEntry(slot)]));
      p.push.OnlineBattle.onJustFormation(me.lineUp);
    },
  },
});

/**
 * These constants get their values after the call of serverModule above, so there they may be used
 * only inside functions that run later. playedSoFar can be named there directly, because function
 * declarations are hoisted.
 */
const mayEnter = (p: Player) => needLevel(p, 'serverpvp_open_lv');
/**
 * With an allowance of 3, freeUsed at 0, 1 and 2 still means a free fight, and 3 means a pass.
 */
const hasFreeFight = (p: Player) => p.my.OnlineBattle.freeUsed < vipOf(p).serverpvpTimes;

/**
 * Below the level of entry the rank is 0, and no standings are worked out.
 */
const ownRank = (p: Player) => (p.my.Player.level < MEET.fromLevel ? 0 : rankOf(standings(p, MEET, meetSeason(p)), p.id));

function recordOf(p: Player): MeetRecord {
  const { start, end } = meetSeason(p);
  return { score: ownScore(p), rank: ownRank(p), currency: ribbonsOf(p), number: p.my.OnlineBattle.freeUsed, startTime: start, endTime: end };
}

/**
 * If no row of the table fits the kind and score, goodsOf gets an empty row.
 */
const rewardOf = (kind: number, score: number) => goodsOf(payOfScore(rowsOf(serverpvp), kind, score) ?? {}, 'reward', 'num');

// ---- the ready-made account ----

/** Fills a ready-made account: some fights behind it, its best heroes in the open slots, and Ribbons that wait. */
function playedSoFar(p: Player): void {
  const me = p.my.OnlineBattle;
  // gathered counts fractions of a Ribbon, so the factor RIBBON_PERIOD makes this 420 whole ones.
  Object.assign(me, { joinedAt: p.now, gathered: 420 * RIBBON_PERIOD, gatheredAt: p.now });
  // Takes only neighbours without a player behind them. Of five fights, those with i = 0, 2 and 4
  // win all three bouts, i = 1 loses the last, and i = 3 wins only the first.
  near(p, OPPONENTS, MEET.fromLevel, ({ player }) => !player).forEach((who, i) => {
    bookFight(p, person(p, p.id), who, [true, i !== 3, i % 2 === 0]);
  });
  addScore(meetSeason(p), p.id, 300);
  // The map is keyed by kind, so of several heroes of one kind only the last stays, and no kind
  // stands in two slots.
  const oneOfEachKind = new Map(Object.entries(p.my.Pet.heroes).map(([petID, { id }]) => [id, Number(petID)]));
  const best = [...oneOfEachKind.values()].sort((a, b) => heroPower(p, b) - heroPower(p, a));
  // Read after the fights and the 300 points are booked, because the score decides which slots are
  // open.
  const open = openSlots(ownScore(p));
  // The strongest hero goes to the first open slot, and so on. For a closed slot indexOf gives -1,
  // best[-1] is undefined, and petID becomes 0; the same happens when the heroes run out.
  me.lineUp = Object.fromEntries(MEET_SLOTS.map(slot => [slot, { ...blankEntry(slot), petID: best[open.indexOf(slot)] ?? 0 }]));
}

declare module '../frame' {
  interface Save {
    OnlineBattle: {
      lineUp: LineUp;
      freeUsed: number;
      joinedAt: number;
      /** The Ribbons at gatheredAt, in fractions of 1 / RIBBON_PERIOD. */
      gathered: number;
      gatheredAt: number;
      /** Changes every midnight, so that the client hears of a new season. */
      day: number;
      /**
       * The ids from the latest challengeList; empty after a fight.
       */
      opponents: number[];
      /** His latest fights, the newest first. */
      reports: Pick<MeetReport, 'opponentID' | 'roundResult' | 'score'>[];
    };
  }
  interface World {
    OnlineBattle: { season: Season };
  }
}
