/*
 * Shows one level of prestige at a time: its privileges, its daily gift and its weekly pack,
 * beside a list of tabs for the levels. The chosen level is kept in a field that starts at the
 * player's own. A tap on a tab calls showListByType, which stores the new level first and then
 * redraws the tabs and all that depends on it. The price stored on the way is what the buy button
 * later checks.
 */
import type { Button, Label, Node, Part } from '../../engine';
import { intToString } from '../../foundation/amounts';
import { baseview } from '../../foundation/baseview';
import { clientdb, rowsOf, text } from '../../foundation/clientdb';
import { commondefine as D } from '../../foundation/commondefine';
import { player } from '../../foundation/ports';
import { Server } from '../../net/csdefmanager';
import { askForGoods } from '../../net/reports';
import { dailyGiftOf, weeklyPackOf } from '../../rules/prestige';
import { showGoods } from '../../widgets/icons/goods';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { checkIngots } from '../../widgets/obtain/paying';
import type { pricetag } from '../pricetag';
import { showLines } from '../privileges/privilegeline';
import { scrollToTab, showTabs } from '../shops/shopitem';
import { hasGift, hasPack } from './gifts';
import type { prestigebar } from './prestigebar';

/** Every level of prestige: what it allows, its daily gift and its weekly pack. */
export class layer_vip extends baseview {
  header!: Part<prestigebar>;
  lv_levels!: Part<hvlistview>;
  text_title!: Part<Label>;
  lv_lines!: Part<hvlistview>;
  lv_daily!: Part<hvlistview>;
  btn_claim!: Part<Button>;
  node_claimed!: Part<Node>;
  lv_pack!: Part<hvlistview>;
  text_was!: Part<Label>;
  price!: Part<pricetag>;
  btn_buy!: Part<Button>;
  node_bought!: Part<Node>;

  /**
   * Read once, when the view is constructed; from then on it is the level being looked at, which
   * may differ from the player's own.
   */
  private level = player.getMyVipLevel();
  private packPrice = 0;

  override onLoad(): void {
    super.onLoad();
    this.btn_claim.onClick(() => askForGoods(this.btn_claim, () => Server.ActivityDaily.takeVipDailyAward()));
    // Level and price are read at the moment of the click, so this one handler serves whichever
    // tab is chosen. The request goes out only if checkIngots returns true.
    this.btn_buy.onClick(() => checkIngots(this.packPrice) && askForGoods(this.btn_buy, () => Server.ActivityDaily.buyVipWeeklyAward(this.level)));
  }

  override start(): void {
    super.start();
    scrollToTab(this.lv_levels, this.level);
  }

  updateView(): void {
    this.header.updateView();
    this.showListByType(this.level);
  }

  showListByType(level: number): void {
    this.level = level;
    this.showLevels();
    this.text_title.text = text('prestigePrivileges', level);
    // Rows of table vip are one ahead of the level: level 3 reads row 4. Its instruction holds all
    // the lines in one string, parted by "|".
    showLines(this.lv_lines, clientdb.instance.getBaseVoById_not_Clone('vip', level + 1)?.instruction.split('|') ?? []);
    const row = rewardRows().find(({ vipLv }) => vipLv === level);
    if (!row) return;
    showGoods(this.lv_daily, dailyGiftOf(row));
    showGoods(this.lv_pack, weeklyPackOf(row));
    this.text_was.text = `${text('priceWas')} ${intToString(row.packPrice)}`;
    this.packPrice = row.packRealPrice;
    this.price.show([D.ITEM_DIAMOND, this.packPrice]);
    this.btn_claim.node.active = hasGift(level);
    // The claimed mark belongs to the player's own level alone, while the bought mark below covers
    // lower levels too. At level 5, tab 3 with nothing left to take shows no claimed mark, but
    // does show the bought one.
    this.node_claimed.active = level === player.getMyVipLevel() && !hasGift(level);
    this.btn_buy.node.active = hasPack(level);
    this.node_bought.active = level <= player.getMyVipLevel() && !hasPack(level);
  }

  /**
   * Needs the new level to be stored already, as it is passed on as the chosen tab. shopType
   * carries the level here, and comes back as the argument of both callbacks.
   */
  private showLevels(): void {
    const tabs = rewardRows().map(({ vipLv }) => ({ shopType: vipLv, name: `${text('prestige')} ${vipLv}` }));
    showTabs(
      this.lv_levels,
      tabs,
      this.level,
      level => this.showListByType(level),
      level => hasGift(level) || hasPack(level),
    );
  }
}

const rewardRows = () => rowsOf('vipreward');
