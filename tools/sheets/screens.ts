// Sheets of screens: walks the scout's routes in a browser and puts the pictures side by side, each with the way to it.
import { join } from 'node:path';
import sharp from 'sharp';
import { isMoving, type Route, SIT_OUT } from '../../tests/tour/scout';
import type { GamePage } from '../gamepage';

const [COLUMNS, ROWS] = [6, 2];
const [WIDTH, GAP, CAPTION] = [324, 8, 40];
/** The taps from one picture of the login to the next: servers, news, account, remembered accounts, name and password. */
const LOGIN_TAPS = [['qufubtn'], ['btn_close', 'btn_notice'], ['btn_close', 'returnbtn'], ['btn_account'], ['btn_account', 'btn_register']];

const wayOf = ({ start, taps }: Route) => [start, ...taps.map(key => key.slice(key.lastIndexOf('/') + 1))].join(' ');
const goesOn = (from: Route, to: Route) => from.start === to.start && from.taps.every((key, at) => to.taps[at] === key);

/** Takes a picture at the end of each route. */
export class Album {
  /** The layouts that are on some picture. */
  readonly pictured = new Set<string>();
  private pictures: { picture: Buffer; height: number; caption: string }[] = [];
  private sheets = 0;
  private account = 'full';
  private game!: GamePage;
  private at?: Route;

  constructor(
    /** Opens the game on a fresh server, with this account. */
    private readonly openGame: (account: string) => Promise<GamePage>,
    private readonly folder: string,
    private readonly language: string,
  ) {}

  /** Pictures what comes before the main scene, where the scout doesn't go. */
  async addLogin(): Promise<void> {
    this.game = await this.openGame(this.account);
    await this.game.see('startbtn');
    await this.take('loginview', 'LOGIN');
    for (const taps of LOGIN_TAPS) {
      for (const name of taps) await this.game.tap(name);
      await this.take('loginview', `LOGIN ${taps.at(-1)}`);
    }
    await this.leave();
  }

  async fill(routes: readonly Route[], account: string): Promise<void> {
    this.account = account;
    this.at = undefined;
    this.game = await this.openGame(account);
    await this.game.enter();
    let barred: Route | undefined;
    for (const route of routes) {
      if (barred && goesOn(barred, route)) continue;
      const walk = (isAfresh: boolean) => this.walk(route, isAfresh).catch(error => this.tell(error.message.split('\n')[0]));
      // what the tour has used up may bar the way
      const hasArrived = (await walk(false)) || (await walk(true));
      [this.at, barred] = hasArrived ? [route, undefined] : [undefined, route];
      if (hasArrived) await this.take(route.screen, wayOf(route));
      else this.tell(`${wayOf(route)} didn't lead to ${route.screen}`);
    }
    await this.finishSheet();
    await this.leave();
  }

  private async walk(route: Route, isAfresh: boolean): Promise<boolean> {
    const from = !isAfresh && this.at && goesOn(this.at, route) ? this.at : undefined;
    if (!from) await this.begin(route, isAfresh);
    const { game } = this;
    for (const key of route.taps.slice(from?.taps.length)) {
      if (key === SIT_OUT)
        for (let tries = 0; tries < 60 && isMoving(await game.page.evaluate(() => window.play.tourist.hurry())); tries++) await game.seconds(1);
      else if (!(await game.page.evaluate(key => window.play.tourist.tap(key), key))) return false;
      await game.settle(0.5);
    }
    return (await game.page.evaluate(() => window.play.tourist.glance().screen)) === route.screen;
  }
  private async begin({ start }: Route, isAfresh: boolean) {
    if (isAfresh || !(await this.goHome())) {
      await this.leave();
      this.game = await this.openGame(this.account);
      await this.game.enter();
    }
    await this.game.page.evaluate(start => window.play.tourist.open(start), start);
    await this.game.settle(0.5);
  }
  /** Returns to the idle screen. False when that fails: a battle can't be left, nor can a visitor who waits for his answer. */
  private async goHome(): Promise<boolean> {
    await this.game.page.evaluate(() => window.play.tourist.goHome());
    await this.game.seconds(0.4);
    return this.game.page.evaluate(() => window.play.tourist.isHome());
  }
  private async leave() {
    for (const error of new Set(this.game.errors)) this.tell(error.split('\n').slice(0, 3).join('\n'));
    await this.game.page.context().close();
  }

  private async take(screen: string, way: string) {
    const { game } = this;
    const { data, info } = await sharp(await game.picture())
      .resize(WIDTH)
      .toBuffer({ resolveWithObject: true });
    for (const layout of await game.page.evaluate(() => window.play.tourist.layouts())) this.pictured.add(layout);
    for (const words of new Set(await game.smallText())) this.tell(`too small: ${words}`);
    const caption = `<text y="15" font-weight="bold">${screen}</text><text y="33" font-size="13">${way.slice(-48)}</text>`;
    this.pictures.push({ picture: data, height: info.height, caption });
    if (this.pictures.length === COLUMNS * ROWS) await this.finishSheet();
  }

  private async finishSheet() {
    const pictures = this.pictures.splice(0);
    if (!pictures.length) return;
    const cell = { width: WIDTH + GAP, height: pictures[0].height + CAPTION + GAP };
    const layers = pictures.flatMap(({ picture, caption }, at) => {
      const [left, top] = [(at % COLUMNS) * cell.width, Math.floor(at / COLUMNS) * cell.height + GAP];
      const words = `<svg width="${WIDTH}" height="${CAPTION}" font-family="sans-serif" font-size="15">${caption}</svg>`;
      return [
        { input: Buffer.from(words), left, top },
        { input: picture, left, top: top + CAPTION },
      ];
    });
    const file = join(this.folder, `${this.language}_${String(++this.sheets).padStart(2, '0')}.png`);
    const size = { width: Math.min(COLUMNS, pictures.length) * cell.width, height: Math.ceil(pictures.length / COLUMNS) * cell.height };
    await sharp({ create: { ...size, channels: 3, background: '#fff' } })
      .composite(layers)
      .toFile(file);
    console.log(file);
  }

  private tell = (fault: string) => console.log(`  ${this.language}: ${fault}`);
}
