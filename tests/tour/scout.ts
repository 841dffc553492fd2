// Finds the ways to everything that is worth a picture. It tries each control once, without a screen, where that is quick.
import { calendar } from '../../content/events/calendar';
import { systemtable } from '../../src/main/system/systemtable';
import { Player } from '../player';
import { hearingErrors } from '../support/faults';
import { allScreens } from '../support/screenlist';
import { World } from '../world';
import { type Glance, isTab, type tourist } from './tourist';

/** A screen by its name or layout, or an event by its id. */
export type Start = string | number;
export interface Route {
  start: Start;
  /** The keys of the controls to tap, or SIT_OUT. */
  taps: string[];
  /** The screen on which the route ends. */
  screen: string;
  /** The layouts that no route before it has shown. */
  news: string[];
}
/** In place of a tap: waits for the end of what moves by itself, a battle, a draw or a Night Run. */
export const SIT_OUT = 'wait';
const MOVING = /^(battleview|s_petshow|s_tenpetshow|heroentrance|gatherview)$/;
export const isMoving = (screen: string) => MOVING.test(screen);

/** The screens to start from. Layers are left out: each is a page of another screen, and empty without it. */
const screens = allScreens
  .map(({ name, id }) => ({ name, layout: systemtable[id].rootPrefab!.replace(/.*\//, '') }))
  .filter(({ layout }) => !layout.startsWith('layer_'));
export const allStarts = (): Start[] => [...screens.map(({ name }) => name), ...calendar.map(event => event.id)];

const DEEPEST = 5;
type Control = ReturnType<typeof tourist.controls>[number];
/** Whether a control is worth trying. The second and later rows of a list lead where the first does. */
const isWorthATap = ({ key, isRepeated }: Control) => isTab(key) || !(isRepeated || key.endsWith('mask'));
/** What tells pages apart: screen and words, without numbers, since counts and clocks change. */
const gist = ({ screen, words }: Glance) => screen + words.replace(/\d+/g, '');

/** Explores the screens by taps, and records a route to each new layout or page. */
export class Scout {
  private readonly tried = new Set<string>();
  private readonly layouts = new Set<string>();
  private readonly gists = new Set<string>();
  /** Screens that were not asked for; the search stops at them. */
  private others: string[] = [];
  private world!: World;
  private me!: Player;
  private loggedIn?: World['moment'];

  constructor(private readonly account: string) {}

  /** Finds the routes from these starts. Each follows directly after the route that it extends. */
  async routes(starts: readonly Start[]): Promise<Route[]> {
    const found: Route[] = [];
    this.others = screens.flatMap(({ name, layout }) => (starts.includes(name) ? [] : [layout]));
    const search = async () => {
      await this.arrive();
      // all starts first, so that none is reached by a detour from another
      const roots: Route[] = [];
      for (const start of starts) {
        await this.walk({ start, taps: [] });
        roots.push(...this.note(start, [], true));
      }
      for (const root of roots) found.push(...(await this.explore(root)));
    };
    // errors are ignored here: the monkey reports them
    await hearingErrors(() => {}, search);
    return found;
  }

  private async explore(route: Route): Promise<Route[]> {
    if (!(await this.walk(route))) {
      // it came by chance; perhaps another way leads there
      for (const layout of route.news) this.layouts.delete(layout);
      return [];
    }
    const onward = route.taps.length < DEEPEST && !isMoving(route.screen) ? await this.tryControls(route) : [];
    const found: Route[] = [route];
    for (const next of onward) found.push(...(await this.explore(next)));
    return found;
  }

  private async tryControls(route: Route): Promise<Route[]> {
    const here = gist(this.tourist.glance());
    this.gists.add(here);
    const onward: Route[] = [];
    for (const { key } of this.tourist.controls().filter(isWorthATap)) {
      // the pages of one screen may name their buttons alike
      const page = isTab(key) ? '' : route.taps.findLast(tap => isTab(tap) && tap.startsWith(key.split('/')[0]));
      if (this.tried.has(key + page)) continue;
      if (gist(this.tourist.glance()) !== here && !(await this.walk(route))) break;
      if (!this.step(key)) continue;
      this.tried.add(key + page);
      const taps = [...route.taps, key];
      if (this.me.client.hands.scene() !== 'mainscene') continue;
      const { screen } = this.tourist.glance();
      if (screen !== route.screen && this.others.includes(screen)) continue;
      onward.push(...this.note(route.start, taps, isTab(key)));
      if (isMoving(screen) && this.step(SIT_OUT)) onward.push(...this.note(route.start, [...taps, SIT_OUT], false));
    }
    return onward;
  }

  /** A find, if the screen is new: it has a layout that hasn't been seen or, on a page that was asked for, other words. */
  private note(start: Start, taps: string[], isPage: boolean): Route[] {
    const seen = this.tourist.glance();
    const news = seen.layouts.filter(layout => !this.layouts.has(layout));
    const isNews = news.length > 0 || (isPage && !this.gists.has(gist(seen)));
    for (const layout of news) this.layouts.add(layout);
    this.gists.add(gist(seen));
    return isNews ? [{ start, taps, screen: seen.screen, news }] : [];
  }

  /** Follows a route. When goods that the scout has used up bar the way, he starts again with a fresh game. */
  private async walk(route: Pick<Route, 'start' | 'taps'> & { screen?: string }): Promise<boolean> {
    if (this.follow(route)) return true;
    await this.arrive();
    return this.follow(route);
  }
  private follow({ start, taps, screen }: Parameters<Scout['walk']>[0]): boolean {
    if (this.me.client.hands.scene() !== 'mainscene') return false;
    this.tourist.goHome();
    this.wait(0.5);
    if (!this.tourist.isHome()) return false;
    this.tourist.open(start);
    this.wait(1.5);
    return taps.every(key => this.step(key)) && (!screen || this.tourist.glance().screen === screen);
  }
  private step(key: string): boolean {
    if (key !== SIT_OUT && !this.tourist.tap(key)) return false;
    for (let tries = 0; key === SIT_OUT && tries < 60 && isMoving(this.tourist.hurry()); tries++) this.wait(1);
    this.wait(1.5);
    return true;
  }

  private async arrive() {
    // today, as in the browser: events and open doors go by the date
    this.world = await World.open(this.loggedIn ?? { time: Date.now() });
    this.me = await Player.arrive(this.world, 'en', this.account);
    for (let tries = 0; tries < 300 && !this.me.client.hands.enter(); tries++) this.wait(0.25);
    this.wait(1.5);
    this.loggedIn ??= this.world.moment;
  }
  private get tourist() {
    return this.me.client.tourist;
  }
  private wait(seconds: number) {
    for (let left = seconds; left > 0; left -= 0.25) this.world.step(0.25);
  }
}
