/*
 * Puts the choice between reviving and giving up to the player, and keeps the hero's defeat on
 * hold meanwhile. Loading sets the hold, and start shows the price and begins the countdown. The
 * countdown and the give-up button both end in giveUp, which closes the pop-up and ends a live
 * run. A revive that can be paid for closes it first and, where the type of the run has a server
 * module, asks the server; settle then releases the hold and looks at whether the hero is still
 * dead.
 */
import type { Button, Label, Part } from '../../../engine';
import { basetip } from '../../../foundation/basetip';
import { countOf, setting, text } from '../../../foundation/clientdb';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { Server } from '../../../net/csdefmanager';
import { askServer } from '../../../net/waiting';
import { revivePrice } from '../../../rules/gatherprices';
import { showIcon } from '../../../widgets/showicon';
import { world } from '../gathercomponent';
import { GATHER_BATTLE_TYPE } from '../gatherdefine';
import { gathermanager } from '../gathermanager';

const COLOUR = { short: '#7c0000', enough: '#00520c' };
const SECONDS = 10;
/** The server module that is asked for a revive, by the type of the run. */
const MODULES: Partial<Record<number, 'SceneGather' | 'WorldBoss' | 'Cruise'>> = {
  [GATHER_BATTLE_TYPE.主线关卡]: 'SceneGather',
  [GATHER_BATTLE_TYPE.三人组队]: 'SceneGather',
  [GATHER_BATTLE_TYPE.世界BOSS]: 'WorldBoss',
  [GATHER_BATTLE_TYPE.巡游挑战]: 'Cruise',
};

/** Offers the fallen hero a revive for ten seconds. His defeat waits until the player, and then the server, has answered. */
export class revivetip extends basetip {
  text_time!: Part<Label>;
  text_left!: Part<Label>;
  text_cost!: Part<Label>;
  btn_giveup!: Part<Button>;
  btn_revive!: Part<Button>;

  protected override _isCanTouchMask = false;
  /**
   * Looked up once, when the pop-up is made. Without a rolesystem it stays undefined, and revive()
   * then falls back to giving up.
   */
  private readonly hero = world.rolesystem?.getMyRole();
  private secondsLeft = SECONDS;

  override onLoad(): void {
    super.onLoad();
    if (this.hero) this.hero.isDefeatHeld = true;
    this.btn_giveup.onClick(() => this.giveUp());
    this.btn_revive.onClick(() => this.revive());
  }

  override start(): void {
    const [item, count] = revivePrice(setting, countOf);
    showIcon(this.text_cost, item);
    this.text_cost.text = String(count);
    this.text_cost.color = this.canPay ? COLOUR.enough : COLOUR.short;
    // Clamped at zero: with a setting of 3, one revive used shows 2, and four used show 0 rather
    // than -1.
    this.text_left.text = text('revivesLeft', Math.max(0, setting('fight_resurrection_time') - gathermanager.instance.getMyReviveCount()));
    this.text_time.text = String(this.secondsLeft);
    this.schedule(this.countDown, 1);
  }

  private get canPay(): boolean {
    const [item, count] = revivePrice(setting, countOf);
    return countOf(item) >= count;
  }

  private countDown(): void {
    // Decrements before it draws: start shows 10, the first tick a second later shows 9, and the
    // tenth shows 0 and gives up.
    this.text_time.text = String(--this.secondsLeft);
    if (!this.secondsLeft) this.giveUp();
  }

  private giveUp(): void {
    this.setAnimEnabled(false);
    this.hide();
    if (gathermanager.instance.isLive) gathermanager.instance.gameOver();
  }

  private revive(): void {
    const { hero } = this;
    const run = gathermanager.instance;
    // Undefined for a type of run that MODULES does not list; the revive is then settled at once,
    // without a request.
    const module = MODULES[run.battleType];
    if (!this.canPay) tipsmanager.instance.refuse(text('nothingToReviveWith'));
    if (!this.canPay || !hero || !run.isLive) {
      this.giveUp();
      return;
    }
    // Releases the hold before it decides: a hero who is still dead after the answer ends the run,
    // one who is alive again plays on.
    const settle = () => {
      hero.isDefeatHeld = false;
      if (hero.isDead) run.gameOver();
    };
    // Closing comes before the request because hide() stops the countdown, which could otherwise
    // give up while the answer is under way.
    this.hide();
    if (module) askServer(hero, () => Server[module].callRevive(), settle);
    else settle();
  }

  override hide(): void {
    // Stopped here rather than in the callers, so that each way of closing ends the countdown.
    this.unschedule(this.countDown);
    super.hide();
  }
}
