/*
 * Runs the raid screen: the player leafs through the bosses, fights one, or sweeps it with his
 * best damage. boss selects the row, the record and the attempts, and updateView draws from them.
 * A sweep first plays an animation on a timer, with sweepStep as its state, and asks the server at
 * the last step; the reply opens the result, and endSweep returns to the normal screen. Nearly
 * everything that must wait for a sweep looks at whether sweepStep is undefined.
 */
import type { Dropped } from '../../../../content/records';
import { battlemanager } from '../../../battle/battlemanager';
import { vipmanager } from '../../../commerce/prestige/vipmanager';
import { type Button, type Label, type Node, type Part, Skeleton, setGray } from '../../../engine';
import { intInFull } from '../../../foundation/amounts';
import { AudioConfig } from '../../../foundation/audioconfig';
import { audiomanager } from '../../../foundation/audiomanager';
import type { basetopview } from '../../../foundation/basetopview';
import { clientdb, type TextName, text } from '../../../foundation/clientdb';
import { NET_EVT, UI_EVT } from '../../../foundation/eventdef';
import { scenemanager } from '../../../foundation/scenemanager';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { showFigure } from '../../../heroes/figure';
import { playerdata } from '../../../main/player/playerdata';
import { Server } from '../../../net/csdefmanager';
import { askForGoods } from '../../../net/reports';
import { G_BATTLE_TYPE_TAB } from '../../../rules/battle';
import { RAID_LEVELS, raidBossAt } from '../../../rules/guilds';
import { SYS_VIEW_ENUM as S } from '../../../rules/systems';
import { rewardcell, showReward } from '../../../widgets/icons/rewardcell';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { guildmanager } from '../guildmanager';
import { guildview } from '../guildview';
import { levelText } from '../words';
import type { chestbar } from './chestbar';
import { dropChests, hurtLevel, sweptDamage } from './chests';
import type { guildcopywintip } from './guildcopywintip';
import { RESULT_TIP } from './raidbattle';

/**
 * Literal numbers, so that the keys built from them are known to the compiler as monsterID1 to
 * monsterID6.
 */
const PLACES = [1, 2, 3, 4, 5, 6] as const;
const FIGURE_SCALE = 1.9;
/** A sweep's animation counts through `rounds` rounds in `steps` steps of `seconds` each. */
const SWEEP = { steps: 10, seconds: 0.1, rounds: 20 };

/** The Guild Raid: one boss at a time, to fight, or to sweep with the best damage so far. */
export class guildcopyview extends guildview {
  node_top!: Part<basetopview>;
  text_name!: Part<Label>;
  text_level!: Part<Label>;
  node_figure!: Part<Node>;
  btn_left!: Part<Button>;
  btn_right!: Part<Button>;
  btn_rank!: Part<Button>;
  btn_formation!: Part<Button>;
  text_best!: Part<Label>;
  chests!: Part<chestbar>;
  text_fights!: Part<Label>;
  lv_drops!: Part<hvlistview>;
  node_buttons!: Part<Node>;
  btn_sweep!: Part<Button>;
  btn_challenge!: Part<Button>;
  text_round!: Part<Label>;
  node_hurt!: Part<Skeleton>;
  node_fallen!: Part<Node>;

  /**
   * Starts with the boss for the player's level; receive may put another in its place.
   */
  private boss = raidBossAt(playerdata.instance.getLevel());
  /** The step of the sweep's animation; undefined while there is none. */
  private sweepStep?: number;

  /**
   * Without a boss in the parameters the present one stays.
   */
  override receive({ boss = this.boss }: { boss?: number }): void {
    this.boss = boss;
  }

  override onLoad(): void {
    super.onLoad();
    this.node_top.setHelpCfg(S.GUILD_COPY);
    this.node_top.setReturnClick(() => scenemanager.instance.changeViewBySysID(S.GUILD));
    this.btn_left.onClick(() => this.turn(-1));
    this.btn_right.onClick(() => this.turn(1));
    this.btn_rank.onClick(() => tipsmanager.instance.showGuildCopyRank(this.boss));
    this.btn_formation.onClick(() => tipsmanager.instance.showFormationTip({ sysID: S.TEAM }));
    this.btn_challenge.onClick(this.onBtnChallengeClick, this);
    this.btn_sweep.onClick(this.onBtnRepetitionClick, this);
    // The reply to a sweep shows the result but doesn't end the sweep; the event below does that.
    this.addEvt(NET_EVT.GUILDFIGHT_SWEEP, this.onSweep);
    this.addEvt(UI_EVT.GUILD_COPY_UPDATE, this.endSweep);
  }

  override start(): void {
    super.start();
    this.keepDrawn(this.updateView);
    this.keepAsked(() => Server.GuildFight.query());
  }

  /** A sweep lasts from its first blow until its result is closed. */
  override keepsStill(): boolean {
    // Compared with undefined because step 0, before the first tick, is already part of the sweep.
    return this.sweepStep !== undefined || super.keepsStill();
  }

  private get row() {
    return clientdb.instance.getBaseVoById_not_Clone('guildfightboss', this.boss)!;
  }
  /**
   * A boss without a record counts as 0, which the screen treats as not fought yet.
   */
  private get best(): number {
    return guildmanager.instance.getFightDB().damage?.[this.boss] ?? 0;
  }
  /**
   * Goes by daily_level and not by the current level, so rising during the day doesn't by itself
   * close a boss. Without a role the level counts as 1.
   */
  private get isOutgrown(): boolean {
    return this.boss < raidBossAt(playerdata.instance.getRoleVo()?.daily_level ?? 1);
  }

  // ---- the boss ----

  private turn(by: number): void {
    // There is no check of the range here: showSweep hides the arrow at either end, which keeps
    // boss between 1 and the number of levels.
    this.boss += by;
    // The object has the form that receive takes, so the chosen boss can be restored from it.
    scenemanager.instance.setLeaveParam({ boss: this.boss });
    this.redraw();
  }

  private updateView(): void {
    const db = clientdb.instance;
    const { monsterID5, drop1, drop2, drop3, drop4 } = this.row;
    // The configuration is requested by the id without its last six digits: 3000042 gives 3.
    db.addMonsterConfig([Math.floor(monsterID5 / 1_000_000)], () => {
      // The callback may run late. If the player has turned to a boss with another monster
      // meanwhile, the old name and figure must not overwrite the new ones.
      if (!this.isValid || monsterID5 !== this.row.monsterID5) return;
      const kind = db.getBaseVoById_not_Clone('pet', db.getMonsterDataById(monsterID5)?.petID ?? 0);
      this.text_name.text = kind?.name ?? '';
      showFigure(this.node_figure, kind?.spineCode, FIGURE_SCALE);
    });
    // Mirrors the figure, so that it faces the other way.
    this.node_figure.scaleX = -1;
    // Bosses count from 1, the array from 0.
    this.text_level.text = levelText(RAID_LEVELS[this.boss - 1]);
    // Columns without a reward hold no positive id and are left out.
    const drops = [drop1, drop2, drop3, drop4].filter(id => id > 0);
    this.lv_drops.show(drops, rewardcell, (cell, objectID) => showReward(cell, { objectID, objectCount: 0 }));
    // Grey buttons can still be clicked; isRefused then tells the reason.
    for (const { node } of [this.btn_challenge, this.btn_sweep]) setGray(node, this.isOutgrown);
    // Also sets the arrows, so it has to run after a change of boss even when no sweep is on.
    this.showSweep();
    this.text_best.text = this.best ? text('guildRaidBestDamage', intInFull(this.best)) : text('guildRaidNotFoughtYet');
    this.chests.show(this.boss, this.best);
    const most = vipmanager.instance.getCountByType('guildFightCount');
    this.text_fights.text = `${text('guildRaidAttempts')}${guildmanager.instance.getFightsLeft(this.boss)}/${most}`;
  }

  /** Whether the player can't take on this boss now; if so, tells him why. */
  private isRefused(noneLeft: TextName, other?: TextName): boolean {
    // The order decides which reason is given: an outgrown boss first, then the caller's own
    // reason, and the attempts last.
    const why = this.isOutgrown ? 'guildRaidBossOutgrown' : (other ?? (guildmanager.instance.getFightsLeft(this.boss) > 0 ? undefined : noneLeft));
    if (why) tipsmanager.instance.refuse(text(why));
    return !!why;
  }

  private onBtnChallengeClick(): void {
    if (this.isRefused('noAttemptsLeft')) return;
    // Maps each place to its monster: 1 to monsterID1 and so on up to 6.
    const foes = Object.fromEntries(PLACES.map(place => [place, this.row[`monsterID${place}`]]));
    // The boss is noted just when the battle has really started; the panel in battle reads it from
    // guildmanager.
    if (battlemanager.instance.battleStart(G_BATTLE_TYPE_TAB.BattleGuildFight, foes)) guildmanager.instance.setGuildBoss(this.boss);
  }

  // ---- the sweep ----

  private onBtnRepetitionClick(): void {
    // A sweep repeats the best damage, so it needs a record: with a best of 0 the player is told
    // to fight first.
    if (this.isRefused('noGuildRaidAttemptsToSweep', this.best ? undefined : 'challengeGuildRaidBossFirst')) return;
    audiomanager.instance.playEffect(AudioConfig.UI_GuildBossFight);
    // Set before showSweep, which reads it and hides the buttons, so that no second sweep can be
    // started from them.
    this.sweepStep = 0;
    this.showSweep();
    this.flinch(true);
    // Ticks every 0.1 seconds; ten steps make the animation last about one second.
    this.schedule(this.onHurtScheduler, SWEEP.seconds);
  }

  private showSweep(): void {
    const isSweeping = this.sweepStep !== undefined;
    this.node_buttons.active = !isSweeping;
    this.btn_left.node.active = !isSweeping && this.boss > 1;
    this.btn_right.node.active = !isSweeping && this.boss < RAID_LEVELS.length;
    this.text_round.node.active = isSweeping;
    // Turns steps into rounds: step 3 of 10 gives 3 * 20 / 10 = 6, shown as 6/20.
    this.text_round.text = text('labelled', text('round').trim(), `${((this.sweepStep ?? 0) * SWEEP.rounds) / SWEEP.steps}/${SWEEP.rounds}`);
  }

  /**
   * One tick of the sweep: moves the bar on and drops the chests won since the tick before. The
   * last tick stops the timer and sends the request.
   */
  private onHurtScheduler(): void {
    const step = (this.sweepStep ?? 0) + 1;
    // The share of the best damage reached at a step, rounded down: 1005 at step 3 gives 301. Step
    // 10 gives the full record.
    const hurtAt = (step: number) => Math.floor((this.best * step) / SWEEP.steps);
    this.sweepStep = step;
    this.showSweep();
    this.chests.show(this.boss, hurtAt(step));
    // Takes the levels between the previous step and this one, so a chest falls once and not again
    // at later steps.
    dropChests(this.node_fallen, hurtLevel(this.boss, hurtAt(step - 1)), hurtLevel(this.boss, hurtAt(step)));
    if (step < SWEEP.steps) return;
    this.unschedule(this.onHurtScheduler);
    this.flinch(false);
    // With an answer, sweepStep stays set, which keeps the buttons hidden while the result is
    // open. Without one no result will come, so the sweep is ended here.
    askForGoods(
      this,
      () => Server.GuildFight.sweep(this.boss),
      isAnswered => isAnswered || this.endSweep(),
    );
  }

  private endSweep(): void {
    // Cleared before the redraw, since showSweep would otherwise keep the buttons hidden.
    this.sweepStep = undefined;
    // The fallen chests stay on the node until now; left there, they would lie under the next
    // sweep's.
    this.node_fallen.destroyAllChildren();
    this.redraw();
  }

  private flinch(on: boolean): void {
    this.node_hurt.node.active = on;
    if (on) this.node_hurt.play('wait', true);
    // The figure's skeleton may not be there yet, as its data is loaded separately; then just the
    // effect plays.
    this.node_figure.getInChildren(Skeleton)?.play(on ? 'hurt' : 'wait', true);
  }

  private onSweep({ dropData = [] }: Dropped): void {
    // The reward may be worth fewer chests than the record, so the damage shown is derived from
    // the drops. The level is worked out from that damage too, so that the result's figures agree
    // with each other.
    const myHurt = sweptDamage(this.boss, this.best, dropData);
    tipsmanager.instance.showTip<guildcopywintip>(RESULT_TIP, { dropData, myHurt, hurtLevel: hurtLevel(this.boss, myHurt) });
  }
}
