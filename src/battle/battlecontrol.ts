// Plays a battle on the screen. The core decides it step by step; this shows each step before it asks for the next one.
// Skipping only stops the showing: the rest of the big round is computed, told and settled at once.
import { instantiate, type Node, type Prefab } from '../engine';
import { basecomponent } from '../foundation/basecomponent';
import { clientdb, text } from '../foundation/clientdb';
import { BATTLE_MSG, joined, keyed, UI_EVT } from '../foundation/eventdef';
import { emit } from '../foundation/eventmanager';
import { guide } from '../foundation/ports';
import { AssetType } from '../foundation/resmanager';
import { tipsmanager } from '../foundation/tipsmanager';
import { G_BATTLE_TYPE_TAB, SOLDIER_ENTER_STYLE } from '../rules/battle';
import { SYS_VIEW_ENUM } from '../rules/systems';
import { animationOf, playEffect } from '../widgets/effects';
import { battlemanager } from './battlemanager';
import { battlesoldier } from './battlesoldier';
import { type BattleType, battleTypeOf } from './battletypes';
import type { battleview } from './battleview';
import { castshow } from './castshow';
import type { basesoldier } from './core/basesoldier';
import { battlecore } from './core/battlecore';
import type { HpMoment, Moment } from './core/moments';
import { skillbanner } from './skillbanner';

/**
 * Seconds between two runs of startUpdate; a pause or a cast's time limit is noticed at this
 * grain.
 */
const TICK = 0.1;
/** Least seconds from the beginning of one action to that of the next. */
const PAUSE = 0.5;
/**
 * Seconds from the end of the entrance until the skip button appears. A skip event is accepted
 * from the entrance's end on, before the button shows.
 */
const SKIP_SHOWS_AFTER = 3;
/**
 * Seconds before the next duel. It takes the place of LAST_LOOK and, unlike that, also holds while
 * skipping.
 */
const DUEL_PAUSE = 1;
/** Seconds before the result covers the field, so that the last fighter is seen to fall. */
const LAST_LOOK = 1;
/** Seconds after which a cast is ended, whatever it still waits for. */
const PATIENCE = 9;
const FIGHTER = 'prefab/battle/soldier/battlesoldier';
const BANNER = 'prefab/battle/skillbanner';

/**
 * Each big round runs from startFight through intro and takeField to the entrance; then
 * startUpdate asks the core for a step whenever the pause is over and no cast is being shown. A
 * step's moments go through tell, which feeds both the figures and the statistics, and
 * afterDecision leads on to another startFight or to goGameOver.
 */
export class battlecontrol extends basecomponent {
  node_solider!: Node;
  node_eft!: Node;
  /** The front layer, for damage numbers and words. */
  node_words!: Node;
  /** The screen around the fight. */
  view!: battleview;

  battleType = 0;
  private type!: BattleType;
  private core!: battlecore;
  /**
   * The figure of each soldier on the field. A soldier who fights on in the next big round keeps
   * his figure; takeField removes the others.
   */
  private readonly fighters = new Map<basesoldier, battlesoldier>();
  /**
   * Not reset by begin, so another battle on the same screen goes on at the chosen speed.
   */
  private fightSpeed = 1;
  /**
   * Seconds until the next step may run. It counts down during a cast too, so after a cast longer
   * than PAUSE the next step comes with the next tick.
   */
  private pause = 0;
  /**
   * The cast on show; while it is set, startUpdate asks for no further step.
   */
  private show: castshow | null = null;
  private showing = 0;
  /**
   * Holds from the skip until the next big round starts, so a skip covers one big round, not the
   * whole battle.
   */
  private isSkipping = false;
  private canSkip = false;
  /** The last blow of this big round has fallen: nothing is left to skip. */
  private isDecided = false;
  private lastActor: battlesoldier | null = null;
  private bigRound = 0;

  getFightSpeed() {
    return this.fightSpeed;
  }
  /**
   * Call this just for soldiers who have a figure: the "!" hides the undefined that the map gives
   * for others.
   */
  fighterOf(soldier: basesoldier): battlesoldier {
    return this.fighters.get(soldier)!;
  }

  /** Takes over the battle that the manager has made. Also called when another one begins on the same screen. */
  begin() {
    const config = battlemanager.instance.getBattleConfig();
    this.battleType = config.battleType;
    this.type = battleTypeOf(config.battleType);
    this.core = new battlecore(config, battlemanager.instance.newSeed(), this.type.rules);
    // next() empties this list after a step, so it must exist before the first one.
    this.core.moments = [];
    this.clearField();
    guide.pause(this.node);
    // The skip event's name contains the battle type, so the listeners of the battle before must
    // go before new ones are added.
    this.clearEvt();
    this.addEvt(joined(BATTLE_MSG.SKIP_BATTLE, this.battleType), () => this.onSkipEvt());
    this.addEvt(BATTLE_MSG.CHANGE_FIGHT_SPEED, (factor: number) => this.onChangeFightSpeedEvt(factor));
    this.addEvt(UI_EVT.CHANGE_VIEW_UPDATE, (_params: unknown, sysID: number) => {
      if (sysID === SYS_VIEW_ENUM.BATTLE) this.view.restart();
    });
    this.startFight();
  }

  private clearField() {
    // Stops what the last battle may have left waiting: its ticks, the skip button, and a delayed
    // next round or result.
    this.unscheduleAll();
    this.show = null;
    for (const fighter of this.fighters.values()) if (fighter.isValid) fighter.node.destroy();
    this.fighters.clear();
    this.clearEffects();
  }

  private clearEffects() {
    this.node_eft.destroyAllChildren();
    for (const fighter of this.fighters.values()) fighter.clearWords();
  }

  // ---- a big round ----

  private startFight() {
    this.isSkipping = this.canSkip = this.isDecided = false;
    this.pause = PAUSE;
    this.view.showJumpBtn(false);
    this.unschedule(this.startUpdate);
    // The first step of a big round should bring a 'field' moment with its soldiers. Without one
    // there is nothing left to fight, and the battle ends here.
    const moments = this.next();
    const field = moments.find(moment => moment.is === 'field');
    if (!field) return this.goGameOver();
    const { bigRound, soldiers } = field;
    this.bigRound = bigRound;
    // Held back until takeField has made the figures; told now, these moments would find no
    // fighter to show them on.
    const rest = moments.filter(moment => moment !== field);
    // Starts loading while the intro plays. takeField asks for the same figures again and waits
    // for them.
    this.loadFigures(soldiers);
    const enter = () => this.intro(bigRound, () => this.takeField(soldiers, rest, bigRound));
    // The first big round has none before it and goes straight to the intro; for later ones the
    // view calls enter.
    if (bigRound === 0) enter();
    else this.view.nextBigRound(bigRound, enter);
  }

  /** Shows "Fight!" on the empty field. */
  private intro(bigRound: number, done: () => void) {
    // Hidden until takeField has the new line-up in place.
    this.node_solider.active = false;
    this.clearEffects();
    const isOnline = this.battleType === G_BATTLE_TYPE_TAB.BattleOnline;
    // Big rounds count from 0, so the player reads 1 for the first.
    const words = text(isOnline ? 'battleMatch' : 'battleFight', bigRound + 1);
    playEffect({
      path: isOnline ? 'spine/ui_cross/ui_cross' : 'spine/ui_fighting/ui_fighting',
      clip: 'wait',
      in: this.node_eft,
      words,
      onDone: done,
    });
  }

  /** Loads the fighters' figures; done comes when all have loaded or failed. */
  private loadFigures(soldiers: readonly basesoldier[], done?: () => void) {
    let left = soldiers.length;
    // With no soldiers no load would ever report back, so done is called at once.
    if (!left) done?.();
    for (const { soldierCfg } of soldiers) {
      const code = clientdb.instance.getBaseVoById_not_Clone('pet', soldierCfg.petID)?.spineCode ?? '';
      // With three soldiers, left falls from 3 to 2 to 1 to 0, and the third answer calls done.
      this.preloadResource(AssetType.SkeletonData, animationOf(code), () => --left || done?.());
    }
  }

  private takeField(soldiers: readonly basesoldier[], rest: readonly Moment[], bigRound: number) {
    // Deleting the current entry while walking a Map is allowed; the remaining ones are still
    // visited.
    for (const [soldier, fighter] of this.fighters) {
      if (soldiers.includes(soldier)) continue;
      fighter.node.destroy();
      this.fighters.delete(soldier);
    }
    this.view.showZhenFa(bigRound);
    this.loadFigures(soldiers, () =>
      this.loadLayout(this.node_solider, FIGHTER, prefab => {
        for (const soldier of soldiers) if (!this.fighters.has(soldier)) this.addSoldier(soldier, prefab);
        for (const moment of rest) this.tell(moment);
        this.node_solider.active = true;
        // The first step may already decide the big round; then there is no entrance and no
        // ticking.
        if (rest.some(moment => moment.is === 'decided')) this.afterDecision(rest);
        else this.startEnterance(soldiers);
      }),
    );
  }
  private addSoldier(soldier: basesoldier, prefab: Prefab) {
    const node = instantiate(prefab);
    this.node_solider.addChild(node);
    const fighter = node.get(battlesoldier)!;
    this.fighters.set(soldier, fighter);
    fighter.setup(soldier, this.fightSpeed, this.node_words);
  }

  /** All run in from the sides; great foes stand there already. */
  private startEnterance(soldiers: readonly basesoldier[]) {
    const running = soldiers.filter(soldier => soldier.soldierCfg.style === SOLDIER_ENTER_STYLE.MOVE_IN).map(soldier => this.fighterOf(soldier));
    let left = running.length;
    const placed = () => {
      if (--left <= 0) this.entranceDone();
    };
    for (const fighter of running) fighter.enter(placed);
    // If nobody runs in, placed is never called, so the entrance has to end here.
    if (!running.length) this.entranceDone();
  }

  private entranceDone() {
    this.canSkip = true;
    this.scheduleOnce(this.showSkip, SKIP_SHOWS_AFTER);
    this.play(this.next());
    this.schedule(this.startUpdate, TICK);
  }
  /**
   * A field, not a method, so that scheduleOnce and unschedule get the same function and it keeps
   * its "this".
   */
  private readonly showSkip = () => this.view.showJumpBtn(true);

  /** Shows the banner of a big skill; ready is called when the blow may begin. */
  showBigSkillAnim(fighter: battlesoldier, name: string, ready: () => void) {
    fighter.petSay();
    this.loadResource(AssetType.Prefab, BANNER, (_error, prefab) => {
      // Without a banner the blow must still come, so ready is called directly, also if this
      // component has gone meanwhile.
      if (!prefab || !this.isValid) return ready();
      const node = instantiate(prefab);
      this.node_eft.addChild(node);
      node.get(skillbanner)!.show(fighter.soldier.soldierCfg.petID, name, fighter.side, ready);
    });
  }

  // ---- step by step ----

  /** Runs the next step of the battle and returns its moments. */
  private next(): Moment[] {
    this.core.step();
    // splice(0) returns all moments and empties the core's own list in place, so none is delivered
    // twice.
    return this.core.moments!.splice(0);
  }

  private readonly startUpdate = (dt = TICK) => {
    this.pause -= dt;
    if (this.show) {
      this.showing += dt;
      // Ends a cast that has been on show for more than PATIENCE seconds, as the battle would
      // otherwise stand still waiting for it.
      if (this.showing > PATIENCE) this.show.finish();
      return;
    }
    if (this.pause <= 0) this.play(this.next());
  };

  private play(moments: readonly Moment[]) {
    const cast = moments.find(moment => moment.is === 'cast');
    if (!cast) {
      for (const moment of moments) this.tell(moment);
      this.afterDecision(moments);
      return;
    }
    // What precedes the cast is told at once, the rest goes to castshow. From [buffEnd, cast, hp],
    // own is [buffEnd], and castshow gets [cast, hp].
    const own = moments.slice(0, moments.indexOf(cast));
    for (const moment of own) this.tell(moment);
    this.lastActor = this.fighterOf(cast.soldier);
    this.showing = 0;
    this.pause = PAUSE;
    this.show = new castshow(this, moments.slice(own.length), cast, () => {
      this.show = null;
    });
    // Started after the assignment, so that a cast ending within start() leaves show at null
    // instead of being stored afterwards.
    this.show.start();
  }

  /** If these moments decide a big round, goes on to the next one, the next duel, or the result. */
  private afterDecision(moments: readonly Moment[]) {
    if (!moments.some(moment => moment.is === 'decided')) return;
    // From here until the next startFight a skip is ignored; a step run now would belong to what
    // follows.
    this.isDecided = true;
    this.unschedule(this.startUpdate);
    // The round may be decided within SKIP_SHOWS_AFTER seconds, and the button must not appear
    // after that.
    this.unschedule(this.showSkip);
    const pause = this.isSkipping ? 0 : LAST_LOOK;
    if (this.core.isOver) this.scheduleOnce(() => this.goGameOver(), pause);
    else this.scheduleOnce(() => this.startFight(), moments.some(moment => moment.is === 'duel') ? DUEL_PAUSE : pause);
  }

  private goGameOver() {
    this.unschedule(this.startUpdate);
    // The mode's own hook runs before the manager learns of the win or defeat.
    this.type.onOver?.(this.core.soldierList, this.core.won);
    if (this.core.won) battlemanager.instance.onWin();
    else battlemanager.instance.onFail();
  }

  // ---- skip and speed ----

  private onSkipEvt() {
    if (this.isSkipping || this.isDecided) return;
    if (!this.canSkip) {
      tipsmanager.instance.flyMsg(text('letThemMakeEntrance'));
      return;
    }
    this.isSkipping = true;
    this.unschedule(this.startUpdate);
    // isSkipping is set already, so whatever the cast still passes to tell is counted but shown
    // without effects.
    this.show?.finish();
    let moments: Moment[] = [];
    // Nothing but a 'decided' moment ends this loop, so the core must bring every big round to a
    // decision.
    while (!moments.some(moment => moment.is === 'decided')) {
      moments = this.next();
      for (const moment of moments) this.tell(moment);
    }
    // Falls and blows were not shown, so each figure is put straight into its final state, fallen
    // or standing.
    for (const [soldier, fighter] of this.fighters) fighter.settle(soldier.isDead);
    this.clearEffects();
    // Just the last step's moments are left here; a 'duel' shortens or lengthens the wait if it
    // came in the same step as 'decided'.
    this.afterDecision(moments);
  }

  private onChangeFightSpeedEvt(factor: number) {
    this.fightSpeed = factor;
    // Figures made later get the speed in addSoldier.
    for (const fighter of this.fighters.values()) fighter.setFightSpeed(factor);
  }

  // ---- showing moments ----

  /** Shows one moment and reports it to the statistics. While skipping it is only reported. */
  tell(moment: Moment) {
    // Undefined for moments without a soldier and for soldiers without a figure; the statistics
    // below are kept all the same.
    const fighter = 'soldier' in moment ? this.fighters.get(moment.soldier) : undefined;
    switch (moment.is) {
      case 'round':
        emit(keyed(BATTLE_MSG.CHANGE_ROUND_EVT, this.battleType), moment.round, moment.limit);
        this.type.onRound?.(moment.round);
        break;
      case 'hp':
        // Counted before the check for skipping, so a skipped battle yields the same figures as
        // one watched to the end.
        this.count(moment);
        fighter?.setHpBar(moment.curHp, moment.hp, moment.shields);
        if (!this.isSkipping) this.showHp(moment, fighter);
        break;
      case 'bar':
        fighter?.setHpBar(moment.curHp, moment.hp, moment.shields);
        break;
      case 'energy':
        fighter?.setPower(moment.energy);
        break;
      case 'dodge':
        if (!this.isSkipping) fighter?.showDodge();
        break;
      case 'buff':
        // States are added during a skip too, with the flag passed on, so that the figure doesn't
        // fall behind the core.
        fighter?.states.add(moment.buff, moment.round, this.isSkipping);
        break;
      case 'buffRound':
        fighter?.states.update(moment.buff, moment.round);
        break;
      case 'buffEnd':
        fighter?.states.remove(moment.buff, this.isSkipping || moment.silent);
        break;
      case 'show':
        if (!this.isSkipping) fighter?.states.show(moment.buff, moment.id);
        break;
      case 'unshow':
        // Not held back by a skip, because what was put on show before it must still go.
        fighter?.states.unshow(moment.buff, moment.id);
        break;
      case 'float':
        if (!this.isSkipping) fighter?.states.float(moment.id);
        break;
      case 'suit':
        if (!this.isSkipping) fighter?.showSuit(moment.suit);
        break;
      case 'move':
        fighter?.setCurBattlePos(moment.pos);
        break;
      case 'die':
        // Notes the round in which this position fell, whether or not the fall is shown.
        battlemanager.instance.setCheckInfo(this.battleType, moment.soldier.getBattlePos(), 7, moment.round);
        if (!this.isSkipping) fighter?.fall();
        break;
      case 'decided':
        battlemanager.instance.setBigRoundResult(this.battleType, moment.bigRound, moment.won);
        for (const { side, soldierCfg } of moment.dead) battlemanager.instance.setDeadPetList(this.battleType, moment.bigRound, side, soldierCfg.petID);
        emit(keyed(UI_EVT.OB_UPDATE_RESULT, this.battleType));
        break;
      case 'duel':
        this.type.onDuel?.(moment.ours, moment.enemies);
        emit(BATTLE_MSG.BOUNTY_BATTLE_CHANGE, moment.ours, moment.enemies);
        break;
    }
  }

  private showHp({ dg, specialTyp, skill, isDead }: HpMoment, fighter: battlesoldier | undefined) {
    if (!fighter) return;
    // A dg of 0 drops no number; a negative one is a cure.
    if (dg) fighter.dropBlood(dg, specialTyp);
    const row = skill && clientdb.instance.getBaseVoById_not_Clone('skillnew', skill.getId());
    if (row) fighter.showHit(row, dg);
    // A fall takes the place of the flinch, and a cure causes neither unless the soldier is dead.
    if (isDead) fighter.fall();
    else if (dg > 0) fighter.flinch();
  }

  private count(change: HpMoment) {
    const { soldier, atker, dg, skill } = change;
    const manager = battlemanager.instance;
    const [from, at] = [atker.getBattlePos(), soldier.getBattlePos()];
    // With a skill, the change is booked on the attacker's position, under 3 or 4 by attack type;
    // without one, on the position of the soldier it befell.
    if (skill) manager.setCheckInfo(this.battleType, from, skill.getAtkType() === 1 ? 3 : 4, change.change);
    else manager.setCheckInfo(this.battleType, at, 4, change.change);
    // A dg of 120 gives the attacker's position atkValue 120 and the target's hurtValue 120. A dg
    // of -80 gives the healer's position cureValue 80 and the target nothing.
    if (dg >= 0) {
      manager.addPetResult(this.battleType, this.bigRound, from, { atkValue: dg });
      manager.addPetResult(this.battleType, this.bigRound, at, { hurtValue: dg });
    } else manager.addPetResult(this.battleType, this.bigRound, from, { cureValue: -dg });
    this.type.onHp?.(change);
    emit(keyed(BATTLE_MSG.CHANGE_ENEMYHP_EVT, this.battleType), change, this.isSkipping);
  }

  // ---- drawing order ----

  override update() {
    // lower fighters cover higher ones; at the same height the acting one is in front
    const depth = (node: Node) => node.y - (node === this.lastActor?.node ? 1 : 0);
    // Children are drawn in order, later ones on top, so depth must fall along the list. At y = 80
    // the acting fighter has depth 79 and comes after another at 80.
    const { children } = this.node_solider;
    for (let i = 1; i < children.length; i++) {
      // Comparing neighbours is enough to find disorder; while the order holds, a frame costs one
      // pass and no sorting.
      if (depth(children[i]) <= depth(children[i - 1])) continue;
      // Sorts a copy, since setting siblingIndex changes the order of the children themselves.
      const order = [...children].sort((a, b) => depth(b) - depth(a));
      order.forEach((node, index) => {
        if (node.siblingIndex !== index) node.siblingIndex = index;
      });
      return;
    }
  }
}
