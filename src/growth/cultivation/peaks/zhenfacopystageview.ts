/*
 * Runs the screen of one peak. receive sets mapID, from which the rows and the peak's record are
 * looked up anew at each use, so start and updateView rely on it being set first. start draws the
 * lord once; updateView redraws what can change: attempts, buttons, difficulties and an open
 * purchase tip. Fights and sweeps are started by the cells; this view only handles buying attempts
 * and the advert.
 */
import { vipmanager } from '../../../commerce/prestige/vipmanager';
import type { Button, Label, Node, Part, Sprite } from '../../../engine';
import type { basetopview } from '../../../foundation/basetopview';
import { baseview } from '../../../foundation/baseview';
import { clientdb, setting, text } from '../../../foundation/clientdb';
import { NET_EVT } from '../../../foundation/eventdef';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { showFigure } from '../../../heroes/figure';
import { Server } from '../../../net/csdefmanager';
import { askServer } from '../../../net/waiting';
import { cell } from '../../../rules/effects';
import { SYS_VIEW_ENUM } from '../../../rules/systems';
import type { advertbutton } from '../../../widgets/advertbutton';
import type { c_skillicon } from '../../../widgets/icons/c_skillicon';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { checkIngots } from '../../../widgets/obtain/paying';
import type { buytip } from '../../../widgets/popups/buytip';
import { zhenfacopycell } from './zhenfacopycell';
import type { zhenfacopycell2 } from './zhenfacopycell2';
import { type PeakStageRow, zhenfacopymanager } from './zhenfacopymanager';

/**
 * The same distance as the gap between the cells of stages in the layout.
 */
const GAP = 8;

/** One peak: its lord with his extra skills, the day's attempts, and the difficulties. */
export class zhenfacopystageview extends baseview {
  scenery!: Part<Sprite>;
  node_top!: Part<basetopview>;
  node_lord!: Part<Node>;
  text_lord!: Part<Label>;
  text_desc!: Part<Label>;
  skill!: Part<c_skillicon[]>;
  text_every!: Part<Label[]>;
  text_count!: Part<Label>;
  btn_buy!: Part<Button>;
  ad!: Part<advertbutton>;
  stages!: Part<hvlistview>;
  beyond!: Part<zhenfacopycell2>;

  private mapID = 1;
  private buyTip: buytip | null = null;

  override onLoad(): void {
    super.onLoad();
    // The offer is worked out at the tap. The tip is kept so that updateView can refresh or close
    // it while it is open.
    this.btn_buy.onClick(() => tipsmanager.instance.showBuyTip(...this.offer(), tip => (this.buyTip = tip as buytip)));
    this.ad.onClaim(claim => claim(this.mapID));
    this.addEvt(NET_EVT.ZHENFA_COPY_BUY_SWEEPS_COUNT, () => tipsmanager.instance.flyMsg(text('peakAttemptBought')));
  }

  override receive({ mapID = 1 }: { mapID?: number } = {}): void {
    this.mapID = mapID;
  }

  override start(): void {
    super.start();
    this.showLord(this.rows[0]);
    this.keepDrawn(this.updateView);
    // Starts the list at the last cleared difficulty, with the next one to fight below it: stageID
    // 4 gives index 3. Math.max catches the -1 of a peak where nothing is cleared.
    this.stages.scrollToItem(Math.max(0, this.peak.stageID - 1));
  }

  updateView(): void {
    const { rows } = this;
    const { stageID, challenges } = this.peak;
    this.text_count.text = text('peakAttemptsLeftToday') + challenges;
    // it closes at midnight, also for who still stands here
    const isOpen = zhenfacopymanager.instance.getSecondsOpen(this.mapID) > 0;
    this.btn_buy.node.active = isOpen;
    // A sweep needs a cleared difficulty, so the advert for one stays hidden at stageID 0.
    this.ad.node.active = isOpen && stageID > 0;
    // From here on stageID also counts levels beyond the table. This comes before stages.show, so
    // the list is filled at its reduced height.
    if (stageID >= rows.length) this.showBeyond(rows.at(-1)!, stageID);
    this.stages.show(rows, zhenfacopycell, (row, stage) => row.setData(stage, stageID));
    if (!this.buyTip?.isValid) return;
    // A purchase changes the number left, so an open tip gets a new offer; once the peak has
    // closed, the tip goes too.
    if (isOpen) this.buyTip.setData(...this.offer());
    else this.buyTip.close();
  }

  private get rows(): PeakStageRow[] {
    return zhenfacopymanager.instance.getMapDataListByID(this.mapID);
  }

  /**
   * A peak without a record reads as untouched: nothing cleared, no attempts, nothing bought.
   */
  private get peak() {
    return zhenfacopymanager.instance.getSvrDataByID(this.mapID) ?? { stageID: 0, challenges: 0, buyNum: 0 };
  }

  /**
   * first supplies the background and the extra skills, so these show the first difficulty's
   * values whatever the player has cleared.
   */
  private showLord(first: PeakStageRow): void {
    const db = clientdb.instance;
    const map = zhenfacopymanager.instance.getMapCfgByID(this.mapID)!;
    const lord = db.getBaseVoById_not_Clone('pet', map.petID)!;
    this.node_top.setHelpCfg(SYS_VIEW_ENUM.ZHENFA_COPY, { sysName: map.name });
    this.scenery.path = `ui/battle/map/${db.getBaseVoById_not_Clone('background', first.background)?.code}`;
    this.text_lord.text = lord.name;
    this.text_desc.text = map.desc;
    showFigure(this.node_lord, lord.spineCode, 0.98);
    this.skill.forEach((icon, i) => {
      // Icons count from 0 and columns from 1: icon 0 shows skill1, with atkcount1 below it. Only
      // as many pairs are shown as the layout has icons.
      icon.setData(lord, db.getBaseVoById_not_Clone('skillnew', cell(first, `skill${i + 1}`)), 0, 2);
      icon.img_type.node.active = icon.label_type.node.active = false;
      this.text_every[i].text = text('peakLordEveryTurns', cell(first, `atkcount${i + 1}`));
    });
  }

  /** Shows the cell of the levels past the last difficulty, at the foot of the list. */
  private showBeyond(last: PeakStageRow, stageID: number): void {
    const { stages, beyond } = this;
    const room = beyond.node.height + GAP;
    // Read before the cell is switched on, because its active flag records whether the list was
    // already shortened. Without this check each redraw would take off another 298 (290 + 8).
    const hasRoom = beyond.node.active;
    beyond.node.active = true;
    beyond.setData(last, stageID);
    if (hasRoom) return;
    stages.contentSize = { width: stages.node.width, height: stages.node.height - room };
    // The list shrinks around its middle, so lifting it by half the room, 149, puts its top edge
    // back and leaves the whole space at the foot.
    stages.node.y += room / 2;
  }

  // ---- attempts ----

  private get toBuy(): number {
    // An allowance of 5 with 2 bought leaves 3; an allowance below the number bought gives 0, not
    // a negative count.
    return Math.max(0, vipmanager.instance.getCountByType('zhenfaMapdataBuyTimes') - this.peak.buyNum);
  }
  /**
   * One tuple serves both showBuyTip and the tip's setData, so its order must suit the two.
   */
  private offer(): [line1: string, line2: string, buy: () => void, left: number] {
    return [text('askBuyOneMore', setting('zhenfa_mapdata_buy_cost')), text('purchasesLeftToday', this.toBuy), () => this.buy(), this.toBuy];
  }

  private buy(): void {
    // toBuy is read again here, since the count may have changed after the offer was made. The
    // daily limit is checked before the ingots.
    if (!this.toBuy) tipsmanager.instance.refuse(text('noPurchasesLeftToday'));
    else if (checkIngots(setting('zhenfa_mapdata_buy_cost'))) askServer(this, () => Server.ZhenFaCopy.buySweepsCount(this.mapID));
  }
}
