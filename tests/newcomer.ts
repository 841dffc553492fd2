// A bot for the first hour, who knows nothing and plays by what he sees: he follows the tutorial's finger, answers visitors, takes what is offered,
// touches what has a red point, and after a defeat grows first. He notes what he meets.
import { lastStage } from '../server/shared/income';
import { listedPower } from '../server/shared/people';
import { stageNumber } from '../src/rules/pacing';
import type { Player } from './driver';

/** Minutes without any progress that count as a dead end. */
const PATIENCE = 3;
const FIGHT = ['battleview', 'norcopywintip', 'failtip'];
/** After a defeat he recruits this many visitors at a time, until his team has grown by the factor below. */
const VISITORS = 10;
const STRONGER = 1.03;
/** The bar at the bottom: its upper edge, and the button that leads home. */
const BAR = -528;
const ROAD = 3;
/** Matches buttons that show another page or hero; he deals with the current one first. */
const LEADS_AWAY = /^(tab|slot)/;
const ENHANCE = 'tabs/tab_312';

/** Plays one turn after the other, and keeps a log. */
export class Newcomer {
  readonly log: string[] = [];
  /** Game seconds since he began. */
  time = 0;
  private heard = 0;
  private last = '';
  private gained = { when: 0, what: '' };
  /** How many visitors he still wants to recruit. */
  private wanted = 0;
  /** The power that he wants before he goes on. */
  private enough = 0;
  /** Red points that he has followed since he was last out on the road. */
  private readonly followed = new Set<string>();
  /** Buttons that have brought nothing since he was last out on the road. */
  private readonly vain = new Set<string>();

  constructor(
    readonly me: Player,
    private readonly tell: (line: string) => void = () => {},
  ) {}

  // ---- his diary ----

  get level(): number {
    return this.me.role?.my.Player.level ?? 0;
  }
  get stage(): number {
    return this.me.role ? stageNumber(lastStage(this.me.role)) : 0;
  }
  private get power(): number {
    return this.me.role ? listedPower(this.me.role) : 0;
  }
  /** Adds a line to the log. Without isNews it is only shown when he gets stuck. */
  note(words: string, isNews = true) {
    if (words === this.last) return;
    this.last = words;
    const line = `${(this.time / 60).toFixed(1).padStart(5)} min  level ${this.level}  stage ${this.stage}  power ${this.power}  ${words}`;
    this.log.push(line);
    if (isNews) this.tell(line);
  }

  // ---- his hands ----

  wait(seconds: number) {
    this.me.seconds(seconds);
    this.time += seconds;
    const { said } = this.me.client;
    for (; this.heard < said.length; this.heard++) this.note(`reads "${said[this.heard]}"`);
  }
  /** Touches a thing. When something lies above it he looks again at what that is. */
  tap(name: string) {
    let spot: { x: number; y: number };
    try {
      spot = this.me.client.hands.spot(name);
    } catch (error) {
      this.note(`can't touch ${name}: ${(error as Error).message}`);
      return this.wait(0.5);
    }
    this.note(`touches ${name}`, false);
    this.touch(spot.x, spot.y);
  }
  beside() {
    this.touch(0, 625);
  }
  private touch(x: number, y: number) {
    this.time += this.me.touch(x, y);
    this.wait(0.5);
  }

  // ---- what he does ----

  playFor(minutes: number) {
    for (const end = this.time + 60 * minutes; this.time < end; ) {
      this.turn();
      this.watch();
    }
  }
  /** Reports a dead end when there has been no new stage, visitor or power for PATIENCE minutes. */
  private watch() {
    const what = [this.stage, this.power, this.me.role?.my.PetBox.drawCount].join();
    if (what !== this.gained.what) this.gained = { when: this.time, what };
    else if (this.time - this.gained.when > 60 * PATIENCE)
      throw new Error(
        `no gain for ${PATIENCE} minutes. He did:\n${this.log.slice(-12).join('\n')}\nThe screen says: ${this.me.client.hands.read().join(' | ')}`,
      );
  }
  /** The name of the topmost screen. */
  private get top(): string {
    return this.me.client.hands.top();
  }
  private turn() {
    const { me, top } = this;
    if (me.sees('guideEntity/btn_rect')) this.tap('btn_rect');
    else if (me.sees('guideEntity/rich_content')) this.tap('rich_content');
    else if (me.sees('node_catch')) this.wait(0.5);
    else (this.answers[top] ?? (() => this.follow(top)))();
  }
  /** A red point that he has not followed yet. Those of the bottom bar lead away, so they wait until he is on the idle screen. */
  private point(screen: string) {
    const isHome = screen === 'onhookview';
    const who = this.me.sees('teamview/label_name') ? this.me.text('teamview/label_name') : '';
    return this.me.client.hands
      .points()
      .map(point => ({ ...point, id: [screen, point.name.startsWith('slot') || who, point.name, Math.round(point.x), Math.round(point.y)].join(' ') }))
      .filter(({ id, y }) => !this.followed.has(id) && (isHome || y > BAR))
      .sort((a, b) => Number(LEADS_AWAY.test(a.name)) - Number(LEADS_AWAY.test(b.name)))[0];
  }
  /** Goes where a red point is, each once; then leaves. */
  private follow(screen: string) {
    const point = this.point(screen);
    if (!point) return this.leave(screen);
    this.followed.add(point.id);
    this.note(`${screen}: red point on ${point.name}`, false);
    this.touch(point.x, point.y);
    this.wait(0.5);
  }
  private leave(screen: string) {
    const ways = ['btn_close', 'btn_return', 'returnBtn'].map(name => `${screen}/${name}`);
    if (screen.endsWith('view')) ways.push(`btm/btn_${ROAD}`);
    const way = ways.find(this.me.sees);
    if (way) this.tap(way);
    else this.beside();
  }
  /** Ends his fight and leaves whatever lies above the road. */
  goHome() {
    for (let tries = 0; tries < 60 && this.top !== 'onhookview'; tries++) {
      if (FIGHT.includes(this.top)) this.turn();
      else this.leave(this.top);
    }
  }
  /** Touches a button as long as that brings something, then leaves. */
  private use(screen: string, ...buttons: string[]) {
    const button = buttons.find(name => !this.vain.has(name) && this.me.sees(`${screen}/${name}`));
    if (!button) return this.leave(screen);
    const before = this.holdings;
    this.tap(`${screen}/${button}`);
    if (this.holdings === before) this.vain.add(button);
  }
  private number = (name: string) => Number(this.me.text(name).replace(/\D/g, ''));
  private takeGains(screen: string) {
    const counts = this.me.texts(`${screen}/node_count`);
    this.note(
      `gets ${this.me
        .texts(`${screen}/text_name`)
        .map((name, i) => `${name} ${counts[i] ?? ''}`)
        .join(', ')}`,
    );
    // a reward that offers more has to be answered
    if (this.me.sees(`${screen}/btn_cancel`)) this.tap(`${screen}/btn_cancel`);
    else this.beside();
  }
  /** All that he owns as one text, to notice any change. */
  private get holdings(): string {
    const { Player, NorCopy, Item, Pet, PetBox, Equip } = this.me.role?.my ?? {};
    return JSON.stringify([Player, NorCopy, Item, Pet, PetBox, Equip]);
  }

  private readonly answers: Record<string, () => void> = {
    loginview: () => this.tap('startbtn'),
    loadview: () => this.wait(1),
    confirmtip: () => this.tap('confirmtip/btn_1'),
    getrewardtip: () => this.takeGains('getrewardtip'),
    onhookrewardtip: () => this.takeGains('onhookrewardtip'),
    rolecreatetip: () => this.tap('btn_confirm'),
    petnewcontrasttip: () => {
      // whoever is better takes the place of the weakest by himself
      if (!this.me.sees('btn_autojoin/mark')) this.tap('btn_autojoin');
      this.tap('btn_save');
    },
    petcontrasttip: () => this.tap(this.me.text('label_gain').startsWith('+') ? 'btn_save' : 'btn_sell'),
    recruitupgradetip: () => this.use('recruitupgradetip', 'btn_advance', 'btn_upgrade', 'btn_speed'),
    speedrewardtip: () => this.use('speedrewardtip', this.me.sees('node_cost') ? '' : 'btn_ok'),
    levelrewardtip: () => this.use('levelrewardtip', 'btn_get'),
    taskmainview: () => (this.me.sees('btn_take') && !this.vain.has('btn_take') ? this.use('taskmainview', 'btn_take') : this.follow('taskmainview')),
    dailyreward: () => this.use('dailyreward', 'btn_take'),
    godtaskview: () => (this.me.sees('btn_get') && !this.vain.has('btn_get') ? this.use('godtaskview', 'btn_get') : this.follow('godtaskview')),
    awardcentertip: () => this.use('awardcentertip', 'btn_takeall'),
    equipview: () => this.use('equipview', 'btn_grow', ENHANCE),
    traveltip: () => this.walk(),
    battleview: () => {
      if (this.level > 5 && this.me.sees('btn_speed') && this.me.text('btn_speed') === 'x1') this.tap('btn_speed');
      if (this.level >= 15 && this.me.sees('btn_skip')) this.tap('btn_skip');
      this.wait(2);
    },
    norcopywintip: () => {
      this.note('wins');
      this.beside();
    },
    failtip: () => {
      this.note('loses');
      this.wanted = VISITORS;
      this.enough = STRONGER * this.power;
      // advanced players are sent into the next fight unless they go back
      if (this.me.sees('btn_back')) this.tap('btn_back');
      else this.beside();
    },
    onhookview: () => this.home(),
  };

  /** Travels on until the road stops him. */
  private walk() {
    if (this.wanted > 0) return this.leave('traveltip');
    const before = this.holdings;
    this.tap('btn_travel');
    this.wait(1);
    if (this.top === 'traveltip' && this.holdings === before) this.wanted = VISITORS;
  }

  private get cards(): number {
    return this.me.sees('label_itemCount') ? this.number('label_itemCount') : 0;
  }

  /** Whether the lamp's task on the idle screen asks him to recruit. */
  private get isGoalVisitors(): boolean {
    return this.me.sees('text_godtaskdesc') && /招募|Recruit/.test(this.me.text('text_godtaskdesc'));
  }

  private home() {
    if (this.wanted > 0 || !this.me.sees('btn_battle')) {
      if (!--this.wanted) this.note('has asked his visitors in');
      this.tap('node_recruit');
      this.wait(1);
    } else if (this.me.sees('panel_godtask/redPoint')) {
      // the reward may pay for a button that was too dear before
      this.vain.clear();
      this.tap('panel_godtask');
    } else if (this.point('onhookview')) this.follow('onhookview');
    else if (this.power < this.enough && this.cards) this.wanted = VISITORS;
    else if (this.isGoalVisitors && this.cards) this.wanted = 1;
    else {
      this.followed.clear();
      this.vain.clear();
      this.tap('btn_battle');
      this.wanted = 0;
    }
  }
}
