import { type Button, type Label, type Node, type Part, type ProgressBar, tween } from '../../engine';
import { intToString } from '../../foundation/amounts';
import type { basetopview } from '../../foundation/basetopview';
import { baseview } from '../../foundation/baseview';
import { setting, text } from '../../foundation/clientdb';
import { NET_EVT } from '../../foundation/eventdef';
import { scenemanager } from '../../foundation/scenemanager';
import { tipsmanager } from '../../foundation/tipsmanager';
import { petmanager } from '../../heroes/petmanager';
import { showAfter } from '../../main/gains';
import { playerdata } from '../../main/player/playerdata';
import { systemmanager } from '../../main/system/systemmanager';
import { Server } from '../../net/csdefmanager';
import { askForGoods } from '../../net/reports';
import { SYS_VIEW_ENUM } from '../../rules/systems';
import type { drawbutton } from './drawbutton';
import { DRAW, drawKind, freeIn } from './drawkinds';
import type { DrawEntry } from './drawresult';
import type { opengate } from './opengate';

/** The kinds of draw in the order of their plaques: Friend Cards, Calling Cards, Plain Cards. */
const PAGES = [DRAW.FRIEND, DRAW.MEDIUM, DRAW.JUNIOR] as const;
const FIRST = 1;
const UNCHOSEN = 0.84;
const SLIDE = 0.2;
const BACK = 2;
const AWAY = 720;
/** The context of a draw without camp or event. */
const PLAIN = { camp: 0, activity: {} };

/** Draws by card: who may come, one draw or ten, and the score that they add up to. */
export class summonview extends baseview {
  node_top!: Part<basetopview>;
  node_gate!: Part<opengate>;
  Btn_1!: Part<Button>;
  Btn_2!: Part<Button>;
  Btn_3!: Part<Button>;
  btn_camp!: Part<Button>;
  node_panel!: Part<Node>;
  text_time!: Part<Label>;
  btn_one!: Part<drawbutton>;
  btn_ten!: Part<drawbutton>;
  node_box!: Part<Node>;
  text_bar!: Part<Label>;
  bar!: Part<ProgressBar>;
  btn_box!: Part<Button>;
  text_boxnum!: Part<Label>;
  box_point!: Part<Node>;

  /** The kind of the last draw. */
  types: number = DRAW.MEDIUM;
  private page = FIRST;
  private isAside = false;

  override onLoad(): void {
    super.onLoad();
    this.node_top.setHelpCfg(SYS_VIEW_ENUM.SUMMON);
    [this.Btn_1, this.Btn_2, this.Btn_3].forEach((button, page) => {
      button.onClick(() => this.choose(page));
    });
    this.btn_one.setDraw(text('recruitOnce'), () => this.draw(false));
    this.btn_ten.setDraw(text('recruitTenTimes'), () => this.draw(true));
    this.btn_box.onClick(() => tipsmanager.instance.showCallRewardTips());
    this.btn_camp.onClick(() => scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.CAMP_SUMMON));
    this.addEvt([NET_EVT.RECRUIT_DRAW_JUNIOR, NET_EVT.RECRUIT_DRAW_MEDIUM, NET_EVT.RECRUIT_DRAW_FRIEND], this.showResults);
    this.eachSecond(this.redraw); // the free draws count down
    this.node_gate.invite(petmanager.instance.getTeamPetList());
    this.keepDrawn(this.updateView);
  }

  /** page: the draw that was chosen when the player left. */
  override receive({ page = FIRST }: { page?: number }): void {
    this.choose(page);
  }

  /** The panels slide away for the results, and come back with what is so then. */
  override keepsStill(): boolean {
    return this.isAside || super.keepsStill();
  }

  private choose(page: number): void {
    this.page = page;
    scenemanager.instance.setLeaveParam({ page });
    this.redraw();
  }

  private updateView(): void {
    [this.Btn_1, this.Btn_2, this.Btn_3].forEach(({ node }, i) => {
      node.setScale(i === this.page ? 1 : UNCHOSEN);
      node.child('img_sel')!.active = i === this.page;
    });
    this.btn_camp.node.active = systemmanager.instance.isOpenSys(SYS_VIEW_ENUM.CAMP_SUMMON);
    this.updatePanel();
    this.updateScore();
  }

  private updatePanel(): void {
    const kind = PAGES[this.page]!;
    const free = freeIn(kind) ?? 0;
    this.text_time.node.active = free > 0;
    if (free > 0) {
      const [hours, minutes, seconds] = [free / 3600, (free / 60) % 60, free % 60].map(n => String(Math.floor(n)).padStart(2, '0'));
      this.text_time.text = text('freeRecruitIn', hours, minutes, seconds);
    }
    this.btn_one.showPrice(drawKind(kind)!.price(false, PLAIN));
    this.btn_ten.showPrice(drawKind(kind)!.price(true, PLAIN));
    for (const [i, kind] of PAGES.entries()) [this.Btn_1, this.Btn_2, this.Btn_3][i]!.node.child('redPoint')!.active = (freeIn(kind) ?? 1) <= 0;
  }

  private updateScore(): void {
    const score = playerdata.instance.getDrawDB()?.score ?? 0;
    const price = setting('draw_reward_cost_score');
    const boxes = Math.floor(score / price);
    this.text_bar.text = `${intToString(score)}/${price}`;
    this.bar.progress = Math.min(1, score / price);
    this.text_boxnum.text = boxes ? `x${boxes}` : '';
    this.box_point.active = boxes > 0;
  }

  // ---- drawing; the results call these, too, to draw again ----

  private draw(isTen: boolean): void {
    this.types = PAGES[this.page]!;
    const again = drawKind(this.types)!.again as 'requestJunior' | 'requestMedium' | 'requestFriend';
    askForGoods(this, () => this[again](Number(isTen)));
  }
  requestJunior(ten: number): void {
    if (!petmanager.instance.isPetBagFull(ten ? 10 : 1)) Server.Recruit.drawJunior(ten);
  }
  /** Draws with Calling Cards; a draw of ten gives twelve heroes, so it needs room for those. */
  requestMedium(ten: number): void {
    if (!petmanager.instance.isPetBagFull(ten ? 12 : 1)) Server.Recruit.drawMedium(ten);
  }
  requestFriend(ten: number): void {
    if (!petmanager.instance.isPetBagFull(ten ? 10 : 1)) Server.Recruit.drawFriend(ten);
  }

  /** Slides the panels away for the results, and back behind them. */
  private showResults({ dropData = [] }: { dropData?: DrawEntry[] }): void {
    for (const [node, to] of [
      [this.node_panel, -AWAY],
      [this.node_box, AWAY],
    ] as const) {
      tween(node).to(SLIDE, { x: to }).delay(BACK).to(SLIDE, { x: 0 }).start();
    }
    showAfter(this, SLIDE, dropData, () => tipsmanager.instance.showDrawResults(this, dropData, this.types));
    this.isAside = true;
    this.scheduleOnce(() => {
      this.isAside = false;
    }, BACK);
  }
}
