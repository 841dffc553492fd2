/*
 * Lets the player choose a step of the chain and merge spare Chi into it. The buttons only send
 * requests; the answers come back as events and go through swirl, which hides the step for a while
 * and then shows the gains or tells of the failure. target is the chosen row, which drawing,
 * sending and the advert share. pending counts the answers that still swirl, so that overlapping
 * merges don't uncover the step too early.
 */
import type { Drop } from '../../../content/records';
import type { Button, Label, Node, Part } from '../../engine';
import { AudioConfig } from '../../foundation/audioconfig';
import { audiomanager } from '../../foundation/audiomanager';
import type { basecomponent } from '../../foundation/basecomponent';
import { basepagecontent } from '../../foundation/basepagecontent';
import { type RowOf, text } from '../../foundation/clientdb';
import { NET_EVT } from '../../foundation/eventdef';
import { inPercent } from '../../foundation/numbers';
import { ASK, tipsmanager } from '../../foundation/tipsmanager';
import { showAfter } from '../../main/gains';
import { Server } from '../../net/csdefmanager';
import { askForGoods } from '../../net/reports';
import { CHI_STATE, mergeChance } from '../../rules/chi';
import { C } from '../../rules/colours';
import type { advertbutton } from '../../widgets/advertbutton';
import { animationOf, playEffect } from '../../widgets/effects';
import type { c_icon } from '../../widgets/icons/c_icon';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { tellShort } from '../../widgets/obtain/paying';
import type { attrlines } from '../pieces/attrlines';
import { thingcell } from '../pieces/thingcell';
import { holymanager } from './holymanager';

/** Seconds for which the Chi swirls before the merge's result shows. */
const SUSPENSE = 2;

/** The page on which two Chi of one step are merged into one of the next, which takes some luck. */
export class holymergepage extends basepagecontent {
  node_top!: Part<Node>;
  node_eft!: Part<Node>;
  icon_material!: Part<c_icon>;
  text_material!: Part<Label>;
  text_have!: Part<Label>;
  icon_result!: Part<c_icon>;
  text_result!: Part<Label>;
  attrs!: Part<attrlines>;
  text_chance!: Part<Label>;
  text_failure!: Part<Label>;
  text_luck!: Part<Label>;
  grid!: Part<hvlistview>;
  ad!: Part<advertbutton>;
  btn_onekey!: Part<Button>;
  btn_merge!: Part<Button>;

  /** The view, whose timers go on while its other tab is shown. */
  host!: basecomponent;
  /**
   * The chosen step. updateView finds its cell by identity, so this must be a row out of
   * getTargets, not a copy of one.
   */
  private target = holymanager.instance.getTargets()[0];
  /** Results that haven't been shown yet. */
  private pending = 0;

  override onLoad(): void {
    super.onLoad();
    this.btn_merge.onClick(() => this.merge(materials => Server.Holy.merge(materials)));
    // The request names only the step, yet it still passes through merge, which stops it unless
    // there is enough for at least one merge.
    this.btn_onekey.onClick(() => this.merge(() => Server.Holy.oneMerge(this.target.ID)));
    this.ad.onClaim(claim => this.askForLuck(() => claim(this.target.ID)));
    // An answer without dropData becomes an empty list, which swirl takes for a failure.
    this.addEvt(NET_EVT.HOLY_MERGE, ({ dropData = [] }: { dropData?: Drop[] }) => this.swirl(dropData));
    // What is left of the answer beside the drops, successNum and failNum, becomes the tally for
    // the reward pop-up.
    this.addEvt(NET_EVT.HOLY_ONE_MERGE, ({ dropData = [], ...tally }: { dropData?: Drop[]; successNum: number; failNum: number }) =>
      this.swirl(dropData, tally),
    );
  }

  /**
   * Goes back to the lowest step and the top of the grid, so an earlier choice isn't kept.
   */
  override updatePage(): void {
    [this.target] = holymanager.instance.getTargets();
    this.keepDrawn(this.updateView);
    this.grid.scrollToItem(0);
  }

  /**
   * Answers that still swirl keep the page still, whatever the base class says.
   */
  override keepsStill(): boolean {
    return this.pending > 0 || super.keepsStill();
  }

  updateView(): void {
    const chi = holymanager.instance;
    const fill = (cell: thingcell, row: RowOf<'gongfa'>) => {
      // Counts unworn copies only, the same ones that merge can spend.
      const count = chi.getHolyByBaseId(row.ID, true).length;
      cell.show(chi.createHolyByID(row.ID), { count, isChosen: row === this.target, isWaiting: chi.canMerge(row) }, () => {
        this.target = row;
        // also while Chi swirl, since the next merge may be asked for meanwhile
        this.updateView();
      });
      // the count stands where the stars would
      cell.icon.hideStarUI();
    };
    this.grid.show(chi.getTargets(), thingcell, fill);
    this.showTarget();
  }

  private showTarget(): void {
    const chi = holymanager.instance;
    const { ID, name, needGongfaID, gongfaNum, failureAddProb } = this.target;
    // A step without a luck record counts as 0, which also leaves the line about the bonus empty.
    const luck = chi.getLuck(ID)?.rate ?? 0;
    this.text_material.text = this.icon_material.setItemId(needGongfaID)?.getBase().name;
    // With three spare copies and a need of two this reads 3/2, in C.gain because canMerge asks
    // for at least the need.
    this.text_have.text = `${chi.getHolyByBaseId(needGongfaID, true).length}/${gongfaNum}`;
    this.text_have.color = chi.canMerge(this.target) ? C.gain : C.short;
    this.icon_result.setItemId(ID);
    this.text_result.text = name;
    this.attrs.show(chi.createHolyByID(ID).getEffects());
    this.text_chance.text = text('chiMergeChance') + inPercent(mergeChance(this.target, luck));
    this.text_luck.text = luck ? text('inBrackets', text('chiFailureBonus') + inPercent(luck)) : '';
    this.text_failure.text = text('eachChiFailureAdds') + inPercent(failureAddProb);
  }

  /**
   * Shared by both buttons; send decides which request goes out and whether it uses the ids of the
   * materials.
   */
  private merge(send: (materials: number[]) => void): void {
    const { needGongfaID, gongfaNum } = this.target;
    // Takes the first spare copies in the order of the store: of five with a need of two, the
    // first two. If there are fewer, slice returns a shorter list, which the next check catches.
    const materials = holymanager.instance.getHolyByBaseId(needGongfaID, true).slice(0, gongfaNum);
    if (materials.length < gongfaNum) {
      tellShort(needGongfaID, 'notEnoughChiToMerge');
      return;
    }
    audiomanager.instance.playEffect(AudioConfig.UI_DIANJI_2);
    askForGoods(this, () => send(materials.map(chi => chi.getID())));
  }

  private askForLuck(claim: () => void): void {
    // Asks first only if the step already has the patron's luck; then the claim goes out on answer
    // 1 alone. Without a record the state is undefined and the claim goes out at once.
    if (holymanager.instance.getLuck(this.target.ID)?.state !== CHI_STATE.PATRONS_LUCK) claim();
    else
      tipsmanager.instance.showConfirm(
        answer => answer === 1 && claim(),
        text('notice'),
        text('askPatronLuckAgain'),
        text('noticeOk'),
        text('noticeCancel'),
        ASK.FIRST_GOLDEN,
      );
  }

  /**
   * Plays the suspense for one answer, then shows its result. Another answer may arrive before
   * that, so what hides and returns is governed by pending and not by a flag.
   */
  private swirl(drops: Drop[], tally?: { successNum: number; failNum: number }): void {
    this.pending++;
    this.node_top.active = false;
    // Clears the effect of a swirl that is still running, so that two don't lie on top of each
    // other.
    this.node_eft.destroyAllChildren();
    playEffect({ path: animationOf('ui_method2'), clip: 'wait', in: this.node_eft });
    audiomanager.instance.playEffect('audio/ui/chi_merge');
    showAfter(this.host, SUSPENSE, drops, () => {
      // With two answers under way, the first to end lowers pending to 1 and leaves the step
      // hidden; the second reaches 0 and brings it back. The count drops before the redraw because
      // keepsStill reads it.
      this.node_top.active = --this.pending === 0;
      if (!this.pending) this.node_eft.destroyAllChildren();
      this.redraw();
      // Drops mean that something was made. Without them the failure is told, even if there is a
      // tally.
      if (drops.length) tipsmanager.instance.showGetRewardTip(drops, undefined, undefined, tally);
      else this.tellFailure();
    });
  }

  private tellFailure(): void {
    audiomanager.instance.playEffect('audio/ui/chi_scatter');
    tipsmanager.instance.flyMsg(text('chiLuckAddsUp'));
  }
}
