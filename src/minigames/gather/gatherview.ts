/*
 * Turns touches into a direction for the hero and paints the state of the run on the screen. The
 * run itself is kept by gathermanager: onTimer reads the clock, experience and kills from it, and
 * the buttons pass pause, surrender and speed back. A drag goes through onTouch to setOpenControl,
 * which sets the hero's status and keeps the angle for others to read. Warnings and the level
 * banner are played on request, and callbacks given with a warning run once its animation ends.
 */
import { type Button, type Label, type Node, type Part, type Skeleton, screen, stopTweens, type Touch, tween } from '../../engine';
import { DESIGN } from '../../engine/design';
import { AudioConfig } from '../../foundation/audioconfig';
import { audiomanager } from '../../foundation/audiomanager';
import { text } from '../../foundation/clientdb';
import { UI_EVT } from '../../foundation/eventdef';
import { localstoragemanager } from '../../foundation/localstoragemanager';
import { scenemanager } from '../../foundation/scenemanager';
import { formatclock } from '../../foundation/timewords';
import { ASK, tipsmanager, YES } from '../../foundation/tipsmanager';
import { SYS_VIEW_ENUM } from '../../rules/systems';
import { gathercache } from './gathercache';
import { gathercomponent } from './gathercomponent';
import { GATHER_BATTLE_TYPE, ROLE_STATUS } from './gatherdefine';
import { gathermanager } from './gathermanager';
import { ahead, angleTo, distance } from './geometry';
import type { gatherbossbar } from './hud/gatherbossbar';

/** The stick's resting place; slack: how far the finger moves before it steers; reach: how far the knob goes; faint: its opacity at rest. */
const STICK = { rest: [0, -300], slack: 16, reach: 120, faint: 150 } as const;
/** The time scale that the button calls x2. */
const FAST = 1.5;
/** Seconds between two counts of the fallen: each new number has to be painted. */
const COUNT_EVERY = 0.2;

/** What the player touches and reads during a run: the stick, the pause, the counters, the boss's life and the warnings. */
export class gatherview extends gathercomponent {
  /** Takes the touches on the field. */
  node_mask!: Part<Node>;
  /** The map system moves and zooms these two together. */
  node_map!: Part<Node>;
  node_battle!: Part<Node>;
  img_light!: Part<Node>;
  img_dark!: Part<Node>;
  img_hurt!: Part<Node>;
  node_control!: Part<Node>;
  img_controlBg!: Part<Node>;
  img_controlFg!: Part<Node>;
  btn_pause!: Part<Button>;
  btn_speed!: Part<Button>;
  label_speed!: Part<Label>;
  label_time!: Part<Label>;
  label_time_pro!: Part<Label>;
  text_kill!: Part<Label>;
  node_hp!: Part<gatherbossbar>;
  node_redBox!: Part<Node>;
  battle_boss!: Part<Node>;
  battle_chao!: Part<Node>;
  spine_warn!: Part<Skeleton>;
  node_lvup!: Part<Node>;

  /**
   * Where the finger landed, in the view's own coordinates; later moves are measured from here.
   */
  private _controlStartPos = { x: 0, y: 0 };
  /**
   * Degrees from 0 to below 360. Letting go keeps the last value, so read it together with
   * isControlOpen.
   */
  private _controlAngle = 0;
  private _controlOpen = false;
  /**
   * The number on the button, 1 or 2, and not the real scale.
   */
  private _timeScale = 1;
  /**
   * No second of the clock equals -1, so the first tick paints the labels even at 0.
   */
  private shownSecond = -1;
  private sinceCount = 0;
  /** The callbacks that wait for the warning to end. */
  private readonly warned: (() => void)[] = [];

  override onLoad(): void {
    super.onLoad();
    this.register('gatherview', this);
    this.node_battle.isScenery = true;
    this.node_mask.on('touchstart', touch => this.onTouch(touch, true));
    this.node_mask.on('touchmove', touch => this.onTouch(touch, false));
    this.node_mask.on('touchend', () => this.setOpenControl(false));
    // A cancelled touch must let go as well, or the hero would run on with no finger on the
    // screen.
    this.node_mask.on('touchcancel', () => this.setOpenControl(false));
    const stopFitting = screen.changed.add(() => this.fit());
    // The screen outlives this view, so the listener has to go with the node; otherwise a later
    // resize would call fit on destroyed nodes.
    this.node.on('destroy', stopFitting);
    this.btn_pause.onClick(() => this.askToLeave());
    this.btn_speed.onClick(() => this.setSpeed(this._timeScale === 1 ? 2 : 1));
    this.spine_warn.onComplete(() => this.endWarning());
    this.addEvt(UI_EVT.GATHER_UP_ROLE, this.roleLevelUp);
    this.addEvt(UI_EVT.CHANGE_VIEW_ERROR, this.leadHome);
  }

  override start(): void {
    this.fit();
    // Each run starts at x1, which also overwrites the stored speed.
    this.setSpeed(1);
    this.setOpenControl(false);
    this.showBossHpBar(gathermanager.instance.battleType === GATHER_BATTLE_TYPE.世界BOSS);
  }

  override onDestroy(): void {
    super.onDestroy();
    gathercache.instance.clear();
    // The scale is set on the engine's clock, so a run left at x2 would otherwise keep the rest of
    // the game at 1.5.
    gathermanager.instance.timeScale = 1;
  }

  private fit(): void {
    const { width, height } = screen;
    for (const node of [this.node, this.node_mask, this.img_dark, this.img_hurt]) node.setSize(width, height);
    // The animation is stretched by scale, each axis for itself: a screen 1.25 times as wide as
    // the design gives 1.25 across.
    this.spine_warn.node.setScale(width / DESIGN.width, height / DESIGN.height);
  }

  override onTimer(dt: number): void {
    const run = gathermanager.instance;
    const second = Math.floor(run.getBattleTime());
    // Both labels are rewritten just when the whole second changes, so the percentage waits for it
    // too. It is rounded down: a progress of 0.999 reads 99%.
    if (second !== this.shownSecond) {
      this.shownSecond = second;
      this.label_time.text = formatclock(second, 2);
      this.label_time_pro.text = `${text('nightRunProgress')}${Math.floor(run.progress * 100)}%`;
    }
    this.rolesystem.getMyRole()?.updateExpBar(run.getExpProgress());
    this.sinceCount += dt;
    if (this.sinceCount < COUNT_EVERY) return;
    // The remainder is dropped, so counts are at least COUNT_EVERY apart: with ticks of 0.15 s the
    // number is painted every 0.3 s.
    this.sinceCount = 0;
    this.text_kill.text = String(run.getKillCount());
  }

  // ---- the stick ----

  get isControlOpen(): boolean {
    return this._controlOpen;
  }
  get controlAngle(): number {
    return this._controlAngle;
  }

  /**
   * Opens or releases the stick. The status of a dead hero is left alone, so a finger still on the
   * screen can't set him running or waiting. An angle of -90 is kept as 270; on release the angle
   * stays and the stick goes back to its resting place.
   */
  setOpenControl(isOpen: boolean, angle = 0): void {
    this._controlOpen = isOpen;
    const hero = this.rolesystem.getMyRole();
    if (hero && !hero.isDead) hero.status = isOpen ? ROLE_STATUS.RUN : ROLE_STATUS.WAIT;
    if (isOpen) {
      this._controlAngle = (angle + 360) % 360;
      return;
    }
    this.node_control.setPosition(...STICK.rest);
    this.node_control.opacity = STICK.faint;
    this.img_controlFg.setPosition(0, 0);
  }

  /** The stick comes up under the finger, wherever that lands. */
  private onTouch(touch: Touch, isFirst: boolean): void {
    // A finger that is still dragging when the pause begins lets go of the stick at its next move.
    if (gathermanager.instance.pause) {
      this.setOpenControl(false);
      return;
    }
    const finger = this.node.toLocal(touch.x, touch.y);
    if (isFirst) {
      // Landing only places the stick; the hero doesn't run until the finger has moved beyond the
      // slack.
      this._controlStartPos = finger;
      this.node_control.setPosition(finger.x, finger.y);
      this.node_control.opacity = 255;
      return;
    }
    const far = distance(this._controlStartPos, finger);
    // The slack counts only until the stick opens. A move of 10 does nothing at first, but after
    // one of 30 coming back to 10 still steers.
    if (far <= STICK.slack && !this._controlOpen) return;
    const angle = angleTo(this._controlStartPos, finger);
    // The knob lies inside node_control, so its place is reckoned from 0, 0. A finger 200 away
    // leaves it at 120, one 80 away at 80.
    const knob = ahead({ x: 0, y: 0 }, angle, Math.min(far, STICK.reach));
    this.img_controlFg.setPosition(knob.x, knob.y);
    this.img_controlBg.angle = angle;
    this.setOpenControl(true, angle);
  }

  /** The edges of the screen flash red: the hero has lost life. */
  flashHurt(): void {
    const { img_hurt } = this;
    // Stops a flash still running, whose last step would otherwise hide the new one early.
    stopTweens(img_hurt);
    img_hurt.active = true;
    img_hurt.opacity = 180;
    tween(img_hurt)
      .to(0.4, { opacity: 0 })
      .call(() => (img_hurt.active = false))
      .start();
  }

  // ---- the buttons ----

  private askToLeave(): void {
    const run = gathermanager.instance;
    // A team's run ignores this and goes on behind the question. Any answer but YES resumes,
    // unless the run has ended meanwhile: then the pause stays.
    run.pause = true;
    const answered = (answer: number) => {
      if (answer === YES) run.gameOver();
      else run.pause = false;
    };
    tipsmanager.instance.showConfirm(answered, text('leavingNotice'), text('askLeaveNightRun'), text('cancel'), text('ok'), ASK.SECOND_GOLDEN, false);
  }

  private setSpeed(shown: 1 | 2): void {
    this._timeScale = shown;
    localstoragemanager.instance.setItem('timescale', String(shown));
    gathermanager.instance.timeScale = shown === 1 ? 1 : FAST;
    this.label_speed.text = `x${shown}`;
  }

  /** The list that a finished run leads back to didn't open: the idle screen opens instead. */
  private leadHome(): void {
    // During a live run a view that fails to open must not take the player off the field.
    if (gathermanager.instance.isGameOver) scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.ONHOOK);
  }

  // ---- bosses and tides ----

  showBossHpBar(isShown: boolean): void {
    this.node_hp.node.active = isShown;
    this.node_hp.reset();
  }

  updateBossHp(hp: number, perBar: number, name = ''): void {
    // Hits that arrive while the bar is hidden, or after the end, leave it as it is.
    if (this.node_hp.node.active && !gathermanager.instance.isGameOver) this.node_hp.show(hp, perBar, name);
  }

  showRedBox(isBoss: boolean, done?: () => void): void {
    // A warning that comes during another takes over the banner, but the earlier callback stays in
    // the list and both run at the end.
    if (done) this.warned.push(done);
    this.node_redBox.active = true;
    this.battle_boss.active = isBoss;
    this.battle_chao.active = !isBoss;
    const words = isBoss ? this.battle_boss : this.battle_chao;
    stopTweens(words);
    tween(words).to(0.3, { scale: 0.8 }).to(0.3, { scale: 1 }).repeat(3).start();
    this.spine_warn.play('wait');
    audiomanager.instance.playEffect(AudioConfig.UI_GuildBossFight);
  }

  private endWarning(): void {
    // Hiding comes first and splice empties the list before the calls, so a callback may start
    // another warning: it stays visible, and its own callback waits for that one to end.
    this.node_redBox.active = false;
    for (const done of this.warned.splice(0)) done();
  }

  // ---- a new level ----

  roleLevelUp(): void {
    const run = gathermanager.instance;
    const hero = this.rolesystem.getMyRole();
    if (!hero) return;
    hero.updateExpBar(run.getExpProgress());
    hero.updateHpBar();
    // One more than the run's count: when getBattleLevel gives 3, the hero gets 4.
    hero.battlelevel = run.getBattleLevel() + 1;
    hero.onLevelUpAnim();
    audiomanager.instance.playEffect(AudioConfig.UI_Levelup);

    const banner = this.node_lvup;
    // Read before the banner is turned on below. If it is still showing from the last level, it
    // stays at full opacity and its second of waiting starts anew, instead of blinking.
    const fadeIn = banner.active ? 0 : 0.2;
    stopTweens(banner);
    banner.opacity = banner.active ? 255 : 127;
    banner.active = true;
    tween(banner)
      .to(fadeIn, { opacity: 255 })
      .delay(1)
      .to(0.2, { opacity: 127 })
      .call(() => (banner.active = false))
      .start();
  }
}
