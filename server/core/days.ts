import { DAY } from '../../src/rules/time';
import type { ServerModule } from '../frame';
import type { Game } from './game';
import type { Role } from './player';

/** How many past dates are remembered, so that none gets a second midnight. */
const DATES_KEPT = 60;
/** Half a year. A clock that leaps further is wrong, and must not pay for years at once. */
const MOST_NIGHTS = 183;

/** Dates that have begun, as 20240131, in the order in which they did. */
interface Begun {
  dates: number[];
}
const daysTo = (date: number) => Date.UTC(Math.floor(date / 10000), (Math.floor(date / 100) % 100) - 1, date % 100) / (1000 * DAY);

/** The nights between a date and the last one before it. It ignores later ones: there the clock was ahead. */
function nightsUntil(date: number, { dates }: Begun): number {
  const before = dates.filter(other => other < date);
  return before.length ? Math.min(daysTo(date) - daysTo(Math.max(...before)), MOST_NIGHTS) : 1;
}

/** Begins each date once for the world and for each player, however the clock is set. */
export class Days {
  private last = 0;

  constructor(private readonly game: Game) {}

  /** The local calendar day, as 20240131. */
  get today(): number {
    const date = new Date(1000 * this.game.now);
    return date.getFullYear() * 10000 + (date.getMonth() + 1) * 100 + date.getDate();
  }

  /** Begins the world's day, unless it has begun. */
  begin(): void {
    const { today } = this;
    if (this.last === today) return;
    // a start has made its copy already
    if (this.last) this.game.backUp();
    this.last = today;
    // before the world's midnight, which ends seasons and so takes the places that are paid
    this.payNights(this.game.everyone(), today);
    this.runMidnights('world', 'worldMidnight', today, ({ worldMidnight }) => worldMidnight && (() => worldMidnight(this.game)));
  }

  /** Begins a player's day, and fills a ready-made account. */
  beginFor(role: Role): void {
    const { today } = this;
    this.begin();
    role.day = today;
    this.game.runHooks('clockSet', role);
    role.fill();
    this.runMidnights(`player/${role.id}/`, `midnight of player ${role.id}`, today, ({ midnight }) => midnight && (nights => midnight(role, nights)));
  }

  /** Pays players for the nights since the last one that they were paid for: all in one step, or each in his own if somebody's fails. */
  private payNights(roles: readonly Role[], day: number): void {
    let paying = 'The nights';
    const pay = () => {
      for (const role of roles) {
        const paid = this.game.store.get(`paid/${role.id}`, () => ({ until: this.lastVisit(role, day) }));
        const nights = Math.min(daysTo(day) - paid.until, MOST_NIGHTS);
        // a clock that was ahead has paid the next ones already
        if (nights < 1) continue;
        paid.until += nights;
        for (const { name, payNights } of this.game.modules) {
          paying = `${name}.payNights of player ${role.id}`;
          payNights?.(role, nights);
        }
      }
    };
    const error = this.game.step(pay, () => paying);
    if (error && roles.length > 1) for (const role of roles) this.payNights([role], day);
  }

  /** The day of a player's last midnight, when earlier versions paid him. */
  private lastVisit({ id }: Role, day: number): number {
    const begun = this.game.store.get<Begun>(`dates/player/${id}/`, () => ({ dates: [] }));
    return daysTo(day) - (begun.dates.includes(day) ? 0 : nightsUntil(day, begun));
  }

  /** Runs each module's midnight unless this date has had it. Each is a step of its own, so that a fault in one doesn't stop the others. */
  private runMidnights(key: string, hook: string, day: number, midnightOf: (module: ServerModule) => ((nights: number) => void) | undefined): void {
    const nights = this.nightsSince(key, day);
    for (const module of this.game.modules) {
      const midnight = midnightOf(module);
      if (!midnight) continue;
      this.game.step(() => {
        const days = this.game.store.get<Record<string, number>>(key, () => ({}));
        if (days[module.name] === day || (!nights && days[module.name])) return;
        days[module.name] = day;
        midnight(nights || 1);
      }, `${module.name}.${hook}`);
    }
  }

  /**
   * The nights since the last date that has begun. 0: this one has begun before and another one after it, so that setting the clock back and forth pays nothing
   * twice. Dates are remembered, not compared: a clock that was a year ahead and is put right must not block a year of midnights.
   */
  private nightsSince(key: string, day: number): number {
    let nights = 0;
    this.game.step(() => {
      const begun = this.game.store.get<Begun>(`dates/${key}`, () => ({ dates: [] }));
      if (!begun.dates.includes(day)) begun.dates = [...begun.dates, day].slice(-DATES_KEPT);
      if (begun.dates.at(-1) === day) nights = nightsUntil(day, begun);
    });
    return nights;
  }
}
