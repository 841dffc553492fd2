// Simulates the economy with a player who pays nothing, plays an hour on the first day and then 25 minutes each morning and evening.
// Fails when he is faster or slower than intended, when a currency piles up or runs dry, or when one stage stops him for too long.
import { describe, expect, test } from 'vitest';
import { boxCost, chances, FAVOURS, TOP_BOX } from '../src/rules/cardbox';
import { fighter, plain, powerOf, qualityFactor, type Strength } from '../src/rules/fighters';
import { GROWTH, type Growth, type GrowthName } from '../src/rules/growth';
import {
  BOX_INGOTS,
  dayCoins,
  expToNext,
  firstPay,
  hasBox,
  idle,
  isFight,
  isLastOfMap,
  LAST_STAGE,
  mapOf,
  mapOpens,
  stageLevel,
  TOP_LEVEL,
  trialChapter,
  VISITOR_EXP,
} from '../src/rules/pacing';
import { guestsAt } from './world/guests';

/**
 * The balances in `Player.have`. Items of the growth systems, whetstones among them, are counted
 * in `grown` instead.
 */
type Currency = 'coins' | 'ingots' | 'cards' | 'favours' | 'honour' | 'contribution';
/**
 * Negative amounts spend.
 */
type Pay = Partial<Record<Currency, number>>;

/** What a day brings beside idling: the level that opens it, and its pay at a stage with so many Coins an idle hour. */
const DAILY: readonly (readonly [opens: number, pay: (stage: number, hour: number) => Pay])[] = [
  [5, () => ({ cards: 150, ingots: 100 })], // tasks
  [12, (_, hour) => ({ coins: hour, ingots: 10 })], // tower
  [15, (_, hour) => ({ coins: 3 * hour })], // drills
  [18, () => ({ coins: 500_000, cards: 20, ingots: 50, contribution: 700 })], // guild
  [22, () => ({ cards: 30, ingots: 50, honour: 1000 })], // arena
  [26, (_, hour) => ({ coins: 2 * hour })], // escort
  [48, stage => ({ coins: 2 * 216_000 * trialChapter(stage) })], // Trials
  [50, () => ({ cards: 140, ingots: 100, honour: 2100 })], // Gauntlet
  [90, () => ({ coins: 6_000_000, ingots: 400 })], // hunt
];
/** Exchange: what is paid, its price, goods, count, purchases a day. */
const EXCHANGE: readonly (readonly [Currency, number, 'cards' | GrowthName, number, number])[] = [
  ['honour', 500, 'cards', 25, 2],
  ['honour', 700, 'enhance', 500, 3],
  ['contribution', 350, 'cards', 25, 1],
  ['contribution', 350, 'treasures', 20, 1],
];
/**
 * The cast restores the key names that `Object.entries` widens to strings. The order matters, as
 * `grow` offers the Coins to the systems in it.
 */
const systems = Object.entries(GROWTH) as [GrowthName, Growth][];

/**
 * Call `day` once for each day in rising order, since level, stage, box and balances carry over. A
 * visit repeats collecting, recruiting, growing and travelling, so that what one step earns the
 * next can spend.
 */
class Player {
  level = 1;
  stage = 1;
  box = 1;
  /**
   * Hours since the midnight before day 1, so 8 in the morning of day 2 is 32.
   */
  hour = 8;
  readonly have: Record<Currency, number> = { coins: 0, ingots: 100, cards: 100, favours: 0, honour: 0, contribution: 0 };
  /** His best hero of each kind. */
  readonly heroes: { quality: number; atk: number }[] = [];
  /**
   * One step raises one part of a system, and a row is complete when all parts have it. `last` is
   * the hour of the latest step, 0 while there is none.
   */
  readonly grown = Object.fromEntries(systems.map(([name]) => [name, { steps: 0, items: 0, last: 0 }])) as Record<
    GrowthName,
    { steps: number; items: number; last: number }
  >;
  /** Days between two won stage battles. */
  readonly waits: number[] = [];
  /** Called after every minute of play. */
  minute = (_minutes: number) => {};
  private exp = 0;
  private lastWin = 8;
  /**
   * Keys already taken today: the pay functions of DAILY and the names of the systems.
   */
  private readonly collected = new Set<unknown>();
  /**
   * The fixed seed makes every run the same. It must not be 0, which the generator would never
   * leave.
   */
  private seed = 7;

  private random() {
    this.seed = (this.seed * 16807) % 2147483647;
    return this.seed / 2147483647;
  }
  /**
   * Adds without checking, so a caller that spends tests the balance first.
   */
  private get(pay: Pay) {
    for (const [what, count] of Object.entries(pay)) this.have[what as Currency] += count;
  }
  private learn(exp: number) {
    // The body pays for the old level before `level++` runs, and the remainder counts towards the
    // next, so one large sum can bring several levels.
    for (this.exp += exp; this.level < TOP_LEVEL && this.exp >= expToNext(this.level); this.level++) this.exp -= expToNext(this.level);
  }
  private idle(minutes: number) {
    const { coins, exp, cards } = idle(stageLevel(this.stage));
    this.get({ coins: coins * minutes, cards: cards * minutes });
    this.learn(exp * minutes);
    if (this.level >= 20) this.recruit(minutes); // a visitor a minute comes while he is away
  }
  private collect() {
    const once = (key: unknown, opens: number, take: () => void) => {
      // A key refused for the level isn't marked, so it can still be taken later the same day.
      if (this.level < opens || this.collected.has(key)) return;
      this.collected.add(key);
      take();
    };
    for (const [opens, pay] of DAILY) once(pay, opens, () => this.get(pay(this.stage, 60 * idle(stageLevel(this.stage)).coins)));
    for (const [name, system] of systems) once(name, system.opens, () => (this.grown[name].items += system.day(this.level)));
  }
  private recruit(most: number) {
    // Read once for the whole batch: a box raised at its end changes the odds from the next call
    // on.
    const chance = chances(this.box);
    const count = Math.min(most, Math.floor(this.have.cards));
    for (let i = 0; i < count; i++) {
      let quality = 1;
      // Chances are in ten-thousandths. With 6000, 3000 and 1000, a roll of 7000 leaves 1000 after
      // the first and drops below 0 after the second, so the quality is 2.
      for (let x = this.random() * 10000 - chance[0]; x > 0 && quality < 8; x -= chance[quality++]);
      const kind = Math.floor(this.random() * guestsAt(this.box).length);
      const atk = plain(this.level) * qualityFactor(quality) * (0.9 + 0.2 * this.random());
      // The negated test also holds for an empty slot, where the comparison with undefined is
      // false.
      if (!(this.heroes[kind]?.atk > atk)) this.heroes[kind] = { quality, atk };
      this.get({ cards: -1, favours: FAVOURS[quality - 1], coins: idle(this.level).coins / 5 });
      this.learn(VISITOR_EXP);
    }
    // `box++` hands the old level to `boxCost`, so the price paid is the one just tested.
    while (this.box < TOP_BOX && this.have.favours >= boxCost(this.box)) this.get({ favours: -boxCost(this.box++) });
  }
  /** The next row of a system, for one of its parts. */
  nextRow = (name: GrowthName) => Math.floor(this.grown[name].steps / GROWTH[name].parts) + 1;
  /**
   * Goes round the systems, at most one step each, until a whole round buys nothing. This spreads
   * the Coins instead of letting the first system take them all.
   */
  private grow() {
    for (let again = true; again; ) {
      again = false;
      for (const [name, system] of systems) {
        const mine = this.grown[name];
        const r = this.nextRow(name);
        // Without a `top` the limit falls back to `r` itself, which leaves only the number of
        // rows.
        if (this.level < system.opens || r > Math.min(system.rows, system.top?.(this.level) ?? r)) continue;
        if (mine.items < system.cost(r) || this.have.coins < system.coins(r)) continue;
        mine.items -= system.cost(r);
        mine.steps++;
        mine.last = this.hour;
        this.get({ coins: -system.coins(r) });
        again = true;
      }
    }
  }
  /** The mean fighter of his team. */
  fighter(): Strength {
    // `filter` drops kinds not met yet and makes a copy, so that sorting leaves `heroes` indexed
    // by kind.
    const team = this.heroes
      .filter(Boolean)
      .sort((a, b) => b.atk - a.atk)
      .slice(0, 6);
    // Divided by 6 even for a smaller team: an empty place counts as no attack.
    const atk = team.reduce((sum, hero) => sum + hero.atk, 0) / 6;
    // Attack, health, defence and a bonus fraction on all three: a mean attack of 1000 starts as
    // 1300, 6500, 450 and 0.
    const sum = [atk + 300, 5 * atk + 1500, 0.3 * atk + 150, 0]; // hero and plain gear
    for (const [name, system] of systems) {
      if (this.level < system.opens) continue;
      // An unfinished row counts in proportion: 6 steps in a system of 4 parts make 1.5, halfway
      // from row 1 to row 2.
      const steps = this.grown[name].steps / system.parts;
      const r = Math.floor(steps);
      const low = system.gives(r);
      const high = system.gives(Math.min(r + 1, system.rows));
      for (const [i, value = 0] of low.entries()) sum[i] += value + (high[i]! - value) * (steps - r);
    }
    return { atk: sum[0] * (1 + sum[3]), hp: sum[1] * (1 + sum[3]), def: sum[2] * (1 + sum[3]) };
  }
  /** Advances one stage. Returns the minutes that it took, 0 when it can't be done yet. */
  private travel() {
    const next = this.stage + 1;
    const fight = isFight(next);
    const wanted = powerOf(fighter(stageLevel(next))) * (isLastOfMap(next) ? 1.02 : 1);
    // A stage without a fight asks only for the level that opens its map. The 0 also ends the walk
    // in `visit`.
    if (next > LAST_STAGE || this.level < mapOpens(mapOf(next)) || (fight && powerOf(this.fighter()) < wanted)) return 0;
    this.stage = next;
    // What remains in `pay` must be currencies, since `get` adds every key to `have`. Whetstones
    // become items of a system instead.
    const { exp, whetstones, ...pay } = firstPay(next);
    this.get(pay);
    this.grown.enhance.items += whetstones;
    if (hasBox(next)) this.get({ ingots: BOX_INGOTS });
    this.learn(exp);
    if (fight) {
      // Wins within one visit share its hour and add 0; a win at 8 followed by one at 20 adds 0.5.
      this.waits.push((this.hour - this.lastWin) / 24);
      this.lastWin = this.hour;
    }
    return fight ? 1 : 0.1;
  }
  /**
   * A turn costs a minute at the box plus the time on the road, which is 0 when the next stage is
   * out of reach. An hour thus holds 60 turns for a player who is stuck, and 30 when each turn
   * wins one fight. Growing comes before the road so that new strength counts at once.
   */
  private visit(minutes: number) {
    for (let m = 0; m < minutes; ) {
      this.collect();
      this.recruit(this.box < 3 ? 8 : this.box < 6 ? 12 : this.box < 12 ? 20 : 30); // a minute at the box
      this.grow();
      let walked = 0;
      for (let t = 1; walked < 1 && t; walked += t) t = this.travel(); // and one on the road
      m += 1 + walked;
      this.minute(m);
    }
  }
  /**
   * Rows are served in order, and leftovers stay for the next day. With arena and Gauntlet open, a
   * day's 3100 honour covers 2 × 500 and 3 × 700 exactly.
   */
  private exchange() {
    for (const [pay, price, goods, count, most] of EXCHANGE) {
      for (let i = 0; i < most && this.have[pay] >= price; i++) {
        this.have[pay] -= price;
        if (goods === 'cards') this.have.cards += count;
        else this.grown[goods].items += count;
      }
    }
  }
  day(d: number) {
    this.collected.clear();
    for (const hour of [8, 20]) {
      this.hour = 24 * (d - 1) + hour;
      if (this.hour > 8) this.idle(480); // 12 hours away, 8 of them count
      if (d > 1 && hour === 8 && this.have.ingots > 150) {
        this.get({ ingots: -50 });
        this.idle(120); // a quick battle
      }
      // Only the very first morning has hour 8, so only it lasts an hour.
      this.visit(this.hour === 8 ? 60 : 25);
    }
    this.exchange();
    // Keeps more than 150 Ingots. From 300, one purchase at 60 leaves 240, and the next at 90
    // would need more than that.
    for (let price = 60; this.have.ingots > 150 + price; price += 30) this.get({ ingots: -price, cards: 50 });
    // Keeps more than a day's Coins. With 1.1 days in hand, purchases at 0.03 and 0.0375 leave
    // 1.0325, too little for the third at about 0.047.
    for (let price = 0.03 * dayCoins(this.level); this.have.coins > dayCoins(this.level) + price; price *= 1.25) this.get({ coins: -price, cards: 25 });
  }
}

// All 180 days are played while the tests are being collected; the tests only read what was noted.
describe('a player who pays nothing', () => {
  const player = new Player();
  const reached = new Map<string, { level: number; stage: number; box: number }>();
  const faults: string[] = [];
  const note = (moment: string) => reached.set(moment, { level: player.level, stage: player.stage, box: player.box });
  let dry = 0;

  /** Notes a fault when a currency has piled up or run dry, or progress has stood still, for too long. */
  function check(day: number) {
    const long = day > 30 ? 14 : 7;
    const fault = (what: string, days: number, most: number) => days > most && faults.push(`day ${day}: ${what} for ${days.toFixed(1)} days`);
    const { coins, cards, ingots, favours } = player.have;
    // Counts consecutive days on which at least one of the three is short; a day with enough of
    // all sets it back to 0.
    dry = coins < 0.04 * dayCoins(player.level) || cards < 48 || ingots < 50 ? dry + 1 : 0;
    fault('coins, cards or ingots run dry', dry, 3);
    fault('coins pile up', coins / dayCoins(player.level), 3);
    const visitor = chances(player.box).reduce((sum, chance, i) => sum + (chance / 10000) * FAVOURS[i], 0);
    // Turns the missing favours into days at 900 visitors a day: 9000 missing at 2 a visitor make
    // 5 days.
    if (player.box < TOP_BOX) fault('the Card Box stands still', (boxCost(player.box) - favours) / (900 * visitor), long);
    for (const [name, system] of systems) {
      const mine = player.grown[name];
      if (player.level < system.opens || mine.steps === system.rows * system.parts) continue;
      // For a system without a step so far, the waiting starts at the first check that finds it
      // open.
      mine.last ||= player.hour;
      fault(`${name} stands still`, (player.hour - mine.last) / 24, long);
      if (mine.items >= system.cost(player.nextRow(name))) fault(`items for ${name} pile up`, mine.items / system.day(player.level), long);
    }
  }

  // Has to be set before the first day is played. `minutes` starts again with each visit, but the
  // moment is noted only once.
  player.minute = minutes => {
    if (minutes >= 10 && !reached.has('10 minutes')) note('10 minutes');
  };
  for (let day = 1; day <= 180; day++) {
    player.day(day);
    check(day);
    note(`day ${day}`);
  }

  test.each([
    ['10 minutes', 7, 15, 2],
    ['day 1', 28, 104, 5],
    ['day 7', 66, 279, 11],
    ['day 30', 107, 759, 19],
    ['day 90', 140, 1424, 31],
    ['day 180', 160, 1600, 40],
  ])('after %s he is about level %i, stage %i, Card Box %i', (moment, level, stage, box) => {
    // The moments in the table must match the noted keys to the letter, or this is undefined.
    const now = reached.get(moment)!;
    expect(Math.abs(now.level - level), `level ${now.level}`).toBeLessThanOrEqual(2);
    // Relative, unlike the other two limits: 8% of 104 allows stages 96 to 112.
    expect(Math.abs(now.stage - stage) / stage, `stage ${now.stage}`).toBeLessThanOrEqual(0.08);
    expect(Math.abs(now.box - box), `Card Box ${now.box}`).toBeLessThanOrEqual(1);
  });

  test('no currency piles up or runs dry, and nothing stands still for long', () => expect(faults).toEqual([]));

  test('no wall on the road lasts longer than ten days', () => expect(Math.max(...player.waits)).toBeLessThanOrEqual(10));
});
