/*
 * Draws one drill and turns taps on its buttons into a fight or a sweep. setData fills the card
 * from dailycopymanager and remembers the drill and the actions of the owner; the click handlers
 * from onLoad use these later. Both buttons go through useTry, which checks tries and price before
 * it calls the owner. The cell sends no fight or sweep request itself, so the owner decides how
 * the server is asked.
 */
import type { Label, Node, Part, Sprite } from '../../../engine';
import { basecomponent } from '../../../foundation/basecomponent';
import { clientdb, type TextName, text } from '../../../foundation/clientdb';
import { player } from '../../../foundation/ports';
import { tipsmanager } from '../../../foundation/tipsmanager';
import type { advertbutton } from '../../../widgets/advertbutton';
import { showGoods } from '../../../widgets/icons/goods';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { checkIngots } from '../../../widgets/obtain/paying';
import type { pricedbutton } from '../pieces/pricedbutton';
import type { stand } from '../pieces/stand';
import { type DrillRow, dailycopymanager, type TierRow } from './dailycopymanager';

/** The number of the first tier's picture; the others follow. */
const FIRST_PICTURE = 20;

/**
 * What the owner of the cells must offer. useTry picks the method by its name, so both need to
 * take just a tier.
 */
export interface DrillActions {
  fight(tier: TierRow): void;
  sweep(tier: TierRow): void;
}

/**
 * Tier 1 gives 20 + 1 - 1 = 20 and so dailycopy_020; tier 3 gives dailycopy_022.
 */
const badgeOf = ({ difficulty }: TierRow) => `ui/dailycopy/dailycopy_0${FIRST_PICTURE + difficulty - 1}`;
const caption = (verb: TextName, { difficulty }: TierRow) => text(verb) + text(`drillTier${difficulty}`);

/** One drill: its master, today's tries, a sweep of the highest tier cleared and a fight for the next. */
export class dailycopycell extends basecomponent {
  img_card!: Part<Sprite>;
  master!: Part<stand>;
  Text_name!: Part<Label>;
  Text_over!: Part<Label>;
  lv_content!: Part<hvlistview>;
  img_diff!: Part<Sprite>;
  btn_ad!: Part<advertbutton>;
  btn_sweep!: Part<pricedbutton>;
  btn_fight!: Part<pricedbutton>;
  point!: Part<Node>;

  private drill = 0;
  private actions!: DrillActions;

  override onLoad(): void {
    super.onLoad();
    // Looked up at each tap rather than stored, because setData can give this cell another drill
    // and a won fight moves the tiers on.
    const tiers = () => dailycopymanager.instance.getTiers(this.drill);
    this.btn_ad.onClaim(claim => claim(tiers().cleared?.id));
    this.btn_sweep.button.onClick(() => this.useTry('askOneMoreSweep', 'sweep', tiers().cleared));
    this.btn_fight.button.onClick(() => this.useTry('askOneMoreBattle', 'fight', tiers().next));
  }

  setData({ id, name, petID }: DrillRow, actions: DrillActions): void {
    this.drill = id;
    this.actions = actions;
    const drills = dailycopymanager.instance;
    const { cleared, next } = drills.getTiers(id);
    const { left, total, price } = drills.getTries(id);
    this.img_card.path = `ui/dailycopy/card_${id}`;
    this.master.show(petID);
    this.Text_name.text = name;
    this.Text_over.text = `${text('drillAttemptsLeft')} ${left}/${total}`;
    this.point.active = drills.isChallenge(id);
    // The badge prefers the tier to be fought next, while the rewards below prefer the cleared
    // one, which is what a sweep pays. With nothing cleared both show the first tier; with
    // everything cleared both show the last. One of the two always exists as long as the drill has
    // a tier.
    this.img_diff.path = badgeOf((next ?? cleared)!);
    const { rewardId, rewardCount } = (cleared ?? next)!;
    const goods = rewardId.map((good, i) => [good, rewardCount[i]] as const);
    showGoods(this.lv_content, goods);

    // With no tries left there is no price to name, so both buttons show a dash.
    const cost = left ? price : '—';
    this.btn_sweep.node.active = this.btn_ad.node.active = !!cleared;
    if (cleared) this.btn_sweep.show(caption('sweepDrill', cleared), cost, badgeOf(cleared));
    this.btn_fight.node.active = !!next;
    if (!next) return;
    // A tier above the player's level keeps its button, but the realm for that level takes the
    // place of the price and the button can't be pressed. Both are set on each pass, so a level
    // gained later opens it at the next draw.
    const isInReach = next.needLevel <= player.getLevel();
    this.btn_fight.show(caption('challengeDrill', next), isInReach ? cost : clientdb.instance.getRealmAt(next.needLevel), badgeOf(next));
    this.btn_fight.button.interactable = isInReach;
  }

  /** Uses a try for a fight or a sweep: at once while it is free, else after asking for its price. */
  private useTry(question: TextName, action: keyof DrillActions, tier?: TierRow): void {
    if (!tier) return;
    // Held from before the question opens, so a confirmed purchase goes to the owner known at the
    // tap even if setData has run since.
    const { actions } = this;
    // Read again at the tap, since the numbers drawn on the card may be older. A price of 0 means
    // a free try and skips the question; otherwise checkIngots must also agree after the player
    // confirms.
    const { left, price } = dailycopymanager.instance.getTries(tier.groupId);
    if (!left) tipsmanager.instance.refuse(text('noDrillAttemptsLeft'));
    else if (!price) actions[action](tier);
    else tipsmanager.instance.showBuyTip(text(question, price), '', () => checkIngots(price) && actions[action](tier));
  }
}
