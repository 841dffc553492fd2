/*
 * Shows the skills on offer and learns one, by touch or by the automatic choice. Start fills the
 * rows of owned skills, then draw() rolls the offers, preloads their assets and either arms the
 * automatic choice or, with nothing to offer, finishes. A successful refresh arrives as an event
 * and runs draw() again on the same screen. Every way out goes through finish(), which sets
 * isDone; touches, late answers and the countdown respect that flag.
 */
import type { Button, Label, Part } from '../../../engine';
import { intToString } from '../../../foundation/amounts';
import { basetip } from '../../../foundation/basetip';
import { clientdb, countOf, text } from '../../../foundation/clientdb';
import { NET_EVT } from '../../../foundation/eventdef';
import { localstoragemanager } from '../../../foundation/localstoragemanager';
import { AssetType } from '../../../foundation/resmanager';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { Server } from '../../../net/csdefmanager';
import { askServer } from '../../../net/waiting';
import { REFRESH_PRICE } from '../../../rules/gatherprices';
import { animationOf } from '../../../widgets/effects';
import { showIcon } from '../../../widgets/showicon';
import { world } from '../gathercomponent';
import { gathermanager } from '../gathermanager';
import { firePath } from '../skills/fireprop';
import type { SkillOffer } from '../skills/gatherskillpool';
import { playSkillSound } from '../skills/skillrow';
import type { gatherskillcard } from './gatherskillcard';
import type { gatherskillslot } from './gatherskillslot';
import { rowIcon } from './skillicons';

const COLOUR = { short: '#fe6d6d', enough: '#77f088' };
const AUTO_KEY = 'auto_selected';
const [COINS, PRICE] = REFRESH_PRICE;
/** The price shown to a player without any coin: this many times resetSkillCount. */
const PRICE_WITHOUT_COINS = 100;

/** Offers three skills, of which the player learns one. In a team the run goes on behind it. */
export class skillselected extends basetip {
  card!: Part<gatherskillcard[]>;
  active!: Part<gatherskillslot[]>;
  passive!: Part<gatherskillslot[]>;
  btn_refresh!: Part<Button>;
  text_cost!: Part<Label>;
  btn_auto!: Part<Button>;
  text_auto!: Part<Label>;

  protected override _isCanTouchMask = false;
  /** Seconds that the automatic choice waits. */
  private readonly _cfgAutoTime = 0;
  private auto_time = 0;
  private offers: SkillOffer[] = [];
  private isDone = false;

  override onLoad(): void {
    super.onLoad();
    if (gathermanager.instance.isTeam) this.hideTouchNode();
    // The offer is read at the touch, not here, so the same handler serves the new offers after a
    // refresh. Cards without an offer are hidden by draw().
    for (const [i, card] of this.card.entries()) card.btn_card.onClick(() => this.pick(this.offers[i]));
    this.btn_refresh.onClick(() => this.refresh());
    this.btn_auto.onClick(() => this.switchAuto());
    this.addEvt(NET_EVT.GATHER_RAND_SKILL, this.onRefreshed);
  }

  override start(): void {
    const [actives, passives] = gathermanager.instance.skillPool.getMySkillList();
    for (const [i, slot] of this.active.entries()) slot.show(rowIcon(actives[i]));
    for (const [i, slot] of this.passive.entries()) slot.show(rowIcon(passives[i]));
    this.draw();
  }

  private draw(): void {
    this.offers = gathermanager.instance.skillPool.getThreeRandomValues();
    for (const [i, card] of this.card.entries()) {
      card.node.active = i < this.offers.length;
      if (card.node.active) card.showOffer(this.offers[i]);
    }
    for (const offer of this.offers) this.loadAhead(offer);
    this.showCost();
    if (this.offers.length) this.applyAuto();
    else this.finish();
  }

  /** Preloads an offer's assets, so that the picked skill fires at once. */
  private loadAhead({ id, level }: SkillOffer): void {
    // A skill without a row for this level yields no names, and nothing is preloaded.
    const { fireRes, hurt, skillMusic1, skillMusic2, skillMusic3, skillMusic4 } = clientdb.instance.getSkillCfg(id, level) ?? {};
    const store = world.bulletsystem;
    if (fireRes) store?.keep(AssetType.Prefab, firePath(fireRes));
    if (hurt) store?.keep(AssetType.SkeletonData, animationOf(hurt));
    for (const sound of [skillMusic1, skillMusic2, skillMusic3, skillMusic4]) if (sound) store?.keep(AssetType.AudioClip, `audio/skill/${sound}`);
  }

  private pick(offer: SkillOffer): void {
    // Keeps a second touch, while the pop-up is closing, from learning another skill.
    if (this.isDone) return;
    playSkillSound(clientdb.instance.getSkillCfg(offer.id, offer.level)?.skillMusic4 ?? '');
    gathermanager.instance.skillPool.addSkill(offer, offer.level);
    this.finish();
  }

  /** staysPaused: the pop-up of the learnt skill resumes the run. */
  private finish(staysPaused = false): void {
    this.isDone = true;
    this.unschedule(this.countDown);
    // The flag comes from autoAddSkill; a pick by hand, or a screen without offers, resumes the
    // run here.
    if (!staysPaused) gathermanager.instance.pause = false;
    this.hide();
  }

  // ---- refreshing the offers ----

  private showCost(): void {
    const held = countOf(COINS);
    // With no coin and a resetSkillCount of 2 the label reads 0/200 in the colour for too little;
    // with any coin in hand the second number is PRICE.
    const need = held ? PRICE : PRICE_WITHOUT_COINS * gathermanager.instance.resetSkillCount;
    showIcon(this.text_cost, COINS);
    this.text_cost.text = `${intToString(held)}/${need}`;
    this.text_cost.color = held < need ? COLOUR.short : COLOUR.enough;
  }

  private refresh(): void {
    if (this.isDone) return;
    // The request carries no handler for its result: the new offers are drawn when
    // GATHER_RAND_SKILL reaches onRefreshed.
    if (countOf(COINS) < PRICE) tipsmanager.instance.refuse(clientdb.instance.getDataByID(COINS)!.getBase().name + text('nightRunNotEnough'));
    else askServer(this.btn_refresh, () => Server.SceneGather.callRandSkill());
  }

  private onRefreshed({ isSuccess }: { isSuccess: number }): void {
    if (isSuccess !== 1) {
      tipsmanager.instance.refuse(text('notEnoughToRefreshSkills'));
      return;
    }
    // Counted even if a skill was picked while the answer was under way, but then the offers are
    // not drawn again.
    gathermanager.instance.resetSkillCount++;
    if (!this.isDone) this.draw();
  }

  // ---- the automatic choice ----

  private get isAuto(): boolean {
    // Read from storage each time, so the choice carries over to the next pick screen. A missing
    // value counts as off.
    return localstoragemanager.instance.getItem(AUTO_KEY) === 'true';
  }

  private switchAuto(): void {
    localstoragemanager.instance.setItem(AUTO_KEY, String(!this.isAuto));
    this.applyAuto();
  }

  private applyAuto(): void {
    this.btn_auto.node.child('mark')!.active = this.text_auto.node.active = this.isAuto;
    // Undoes what an earlier countdown may have hidden, for a player who switches the automatic
    // choice off in time.
    this.btn_refresh.node.active = true;
    // A redraw and a switch both come through here; without this a second countdown could run
    // beside the first.
    this.unschedule(this.countDown);
    if (!this.isAuto || this.isDone) return;
    this.auto_time = this._cfgAutoTime;
    // Scheduled before the direct call below, since that call may finish the screen at once and
    // finish() must find the timer to stop it.
    this.schedule(this.countDown, 1);
    // Draws the first number without waiting a second. With a waiting time of 0 it also chooses
    // immediately; with 3 it would show 3 and leave the choice to the later ticks.
    this.countDown(0);
  }

  private countDown(elapsed: number): void {
    this.auto_time -= elapsed;
    this.text_auto.text = text('skillPickSeconds', Math.max(0, Math.round(this.auto_time)));
    // Refreshing is withdrawn once a second or less remains.
    this.btn_refresh.node.active = this.auto_time > 1;
    // autoAddSkill does the learning, and its result tells finish() whether the run stays paused.
    if (this.auto_time <= 0) this.finish(gathermanager.instance.skillPool.autoAddSkill(this.offers));
  }
}
