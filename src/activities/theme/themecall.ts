import type { Drop, Dropped } from '../../../content/records';
import type { Button, Label, Part } from '../../engine';
import { NET_EVT } from '../../foundation/eventdef';
import { tipsmanager } from '../../foundation/tipsmanager';
import { Server } from '../../net/csdefmanager';
import { askForGoods } from '../../net/reports';
import { showGoods } from '../../widgets/icons/goods';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { drawnIn, EVENT_DRAW, showDraws, shownPrizes } from '../fair/drawprice';
import { showRules } from '../fair/fairtip';
import type { drawbuttons } from '../pieces/drawbuttons';
import { eventpage } from '../pieces/eventpage';

export const themeMode = (isTen: boolean): number => (isTen ? 2 : 1);

/** The theme summon: its guests, the best that each kind of prize can be, and two buttons. */
export class themecall extends eventpage {
  text_name!: Part<Label>;
  btn_help!: Part<Button>;
  lv_prize!: Part<hvlistview>;
  draws!: Part<drawbuttons>;

  /** What the draws have brought since a result screen covered the page. */
  private readonly won: Drop[] = [];

  override onLoad(): void {
    super.onLoad();
    this.draws.words = 'recruitTimes';
    for (const button of [this.draws.btn_one, this.draws.btn_many]) button.shortWords = 'notEnoughItems';
    this.btn_help.onClick(() => showRules(this.event.words('draw_desc', 'desc'), this.event.words('draw_desc')));
    this.addEvt(NET_EVT.THEME_ACTIVITY_DRAWLIMITED, this.onDraw);
  }
  /** On return from the result screens, shows one list of rewards, however often the player drew again there. */
  override onEnable(): void {
    super.onEnable();
    if (this.won.length) this.scheduleOnce(() => tipsmanager.instance.showGetRewardTip(this.won.splice(0)), 0);
  }

  override updateView(): void {
    if (!this.event.control) return;
    this.text_name.text = this.event.name;
    this.btn_help.node.active = !!this.event.words('draw_desc');
    showGoods(this.lv_prize, shownPrizes(this.event));
    showDraws(this.draws, this.event, isTen => this.requestTheme(themeMode(isTen)));
  }

  /** Sends a draw. The result screens call this, too. */
  requestTheme(mode: number): void {
    askForGoods(this, () => Server.ThemeAct.drawLimited(this.event.id, mode - 1));
  }

  private onDraw({ dropData = [] }: Dropped): void {
    this.won.push(...dropData);
    tipsmanager.instance.showDrawResults(this, dropData, EVENT_DRAW.THEME, undefined, drawnIn(this.event));
  }
}
