// The battle screen around the fight: the ground and its music, stage and round, speed, skip, the camp halo, and whatever panel the mode adds.
import { type Button, instantiate, type Label, Node, type Part, Sprite, stopTweens, stopTweensByTag, tween } from '../engine';
import { audiomanager } from '../foundation/audiomanager';
import { baseview } from '../foundation/baseview';
import { clientdb, setting, type TextName, text } from '../foundation/clientdb';
import { BATTLE_MSG, joined, keyed, UI_EVT } from '../foundation/eventdef';
import { emit } from '../foundation/eventmanager';
import { localstoragemanager } from '../foundation/localstoragemanager';
import { player } from '../foundation/ports';
import { tipsmanager } from '../foundation/tipsmanager';
import type { halostrip } from '../heroes/halostrip';
import { G_BATTLE_TYPE_TAB } from '../rules/battle';
import { SYS_VIEW_ENUM } from '../rules/systems';
import { animationOf, playEffect } from '../widgets/effects';
import { battlecontrol } from './battlecontrol';
import { battlemanager } from './battlemanager';
import { battleTypeOf } from './battletypes';
import type { battleconfig } from './core/battleconfig';
import { countCamps } from './halo';

/**
 * From the saved choice to the real pace: x2 on the button runs the fight at 1.4.
 */
const SPEEDS: Readonly<Record<string, number>> = { 1: 1, 2: 1.4 };
const SPEED_KEY = 'fightSpeed';
/** Up to this role level, and without Prestige, fights always run at x1. */
const SLOW_LEVEL = 5;
/**
 * Tag of the shaking, so that it can be stopped without touching other tweens.
 */
const SHAKE = 1001;
/**
 * The index is the side, as in battleZhenFaDB: ours on the left, the enemy's mirrored on the
 * right.
 */
const ARRAYS = [
  { name: 'zhenfaspine1', x: -260, scale: 1 },
  { name: 'zhenfaspine2', x: 260, scale: -1 },
];

/**
 * Reads the battle from battlemanager in restart() and leaves the fighting to battlecontrol.
 * Speed, skip and rounds travel as events; scrolling, Formations and the skip button are methods
 * for others to call.
 */
export class battleview extends baseview {
  img_bg!: Part<Sprite>;
  node_soldier!: Part<Node>;
  node_eft!: Part<Node>;
  node_words!: Part<Node>;
  label_round_1!: Part<Label>;
  label_stage!: Part<Label>;
  btn_speed!: Part<Button>;
  btn_skip!: Part<Button>;
  node_halo!: Part<halostrip>;
  /** Holds the mode's panel. */
  node_panel!: Part<Node>;

  private config!: battleconfig;
  private fight!: battlecontrol;

  override onLoad() {
    super.onLoad();
    // onDestroy sends the opposite, so this holds exactly as long as the screen lives.
    emit(UI_EVT.ACTIVE_ONHOOK_NODE, false);
    this.btn_speed.onClick(this.onClickSpeed, this);
    this.btn_skip.onClick(this.onClickSkip, this);
    this.addEvt(BATTLE_MSG.SHAKESCENE, ({ count = 2 }: { count?: number }) => this.onShakeEvt(count));
    this.fight = this.node.add(battlecontrol);
    // The fight gets its layers here, before start() lets it begin.
    Object.assign(this.fight, { view: this, node_solider: this.node_soldier, node_eft: this.node_eft, node_words: this.node_words });
  }
  override start() {
    super.start();
    this.restart();
  }
  override onDestroy() {
    super.onDestroy();
    emit(UI_EVT.ACTIVE_ONHOOK_NODE, true);
  }

  /** Shows the battle that the manager has made; also when the next one follows on the same screen. */
  restart() {
    const { instance } = battlemanager;
    this.config = instance.getBattleConfig();
    const { code, music } = instance.getBattleBGData();
    this.img_bg.path = `ui/battle/map/${code}`;
    audiomanager.instance.playBgMusic(SYS_VIEW_ENUM.BATTLE, `audio/scene/${music}`);
    // Comes before begin(), so that the round label already listens when the fight reports its
    // first round.
    this.initUI();
    this.updateHalo(0);
    this.fight.begin();
    // The pace goes out as an event, which reaches only those who listen by then: hence after
    // begin().
    this.updateFightSpeed();
  }

  private initUI() {
    const { battleType } = this.config;
    const stage = stageOf(battleType);
    this.label_stage.node.active = !!stage;
    this.label_stage.text = stage ? text(...stage) : '';
    // Without a stage the round moves to the middle of the panel.
    this.label_round_1.node.y = stage ? -17 : 0;
    // Stands until the fight reports its own round and limit.
    this.onChangeRoundEvt(1, 20);
    // duellists fight alone
    this.node_halo.node.active = battleType !== G_BATTLE_TYPE_TAB.BattleBounty;
    this.addEvt(keyed(BATTLE_MSG.CHANGE_ROUND_EVT, battleType), this.onChangeRoundEvt);
    // On a restart the panel of the battle before is still here.
    this.node_panel.destroyAllChildren();
    const { panel } = battleTypeOf(battleType);
    this.loadLayout(this.node_panel, panel ?? '', prefab => void this.node_panel.addChild(instantiate(prefab)));
  }

  private onChangeRoundEvt(round: number, limit: number) {
    const { node } = this.label_round_1;
    this.label_round_1.text = `${text('round')}${round}/${limit}`;
    // The label pops from round 2 on; the first round appears quietly.
    if (round > 1) tween(node).to(0.12, { scale: 1.3 }).to(0.2, { scale: 1 }).start();
  }

  // ---- halo ----

  private updateHalo(bigRound: number) {
    const { ourFightList } = this.config;
    // A big round without a team of its own shows the first team's halo. Empty places add no camp.
    this.node_halo.show(countCamps((ourFightList[bigRound] ?? ourFightList[0] ?? []).flatMap(fighter => fighter?.petID ?? [])));
  }

  // ---- speed and skip ----

  private get isSlow(): boolean {
    // Either one lifts the limit: level 6, or the first Prestige level.
    return player.getLevel() <= SLOW_LEVEL && player.getMyVipLevel() < 1;
  }
  private updateFightSpeed() {
    // A slow player's saved choice is passed over, not erased. A choice that SPEEDS doesn't know
    // runs at 1 and leaves the button's text alone.
    const choice = this.isSlow ? '1' : (localstoragemanager.instance.getItem(SPEED_KEY) ?? '1');
    if (choice in SPEEDS) this.btn_speed.text = `x${choice}`;
    emit(BATTLE_MSG.CHANGE_FIGHT_SPEED, SPEEDS[choice] ?? 1);
  }
  private onClickSpeed() {
    const store = localstoragemanager.instance;
    // Saved even while the player is slow: it takes effect once the limit is lifted. Nothing saved
    // counts as 1, so the first click chooses 2.
    store.setItem(SPEED_KEY, Number(store.getItem(SPEED_KEY) ?? 1) === 1 ? '2' : '1');
    this.updateFightSpeed();
    if (this.isSlow) tipsmanager.instance.refuse(text('unlocksAt', clientdb.instance.playerLvToLvStr(SLOW_LEVEL + 1)));
  }

  showJumpBtn(on: boolean) {
    this.btn_skip.node.active = on;
  }
  private onClickSkip() {
    const [level, vip] = [setting('fight_jump_need_level'), setting('fight_jump_need_vip')];
    // One of the two is enough: if the settings were 30 and 2, a player of level 10 with Prestige
    // 2 could skip.
    if (player.getLevel() < level && player.getMyVipLevel() < vip) {
      tipsmanager.instance.refuse(text('skippingOpensAt', clientdb.instance.playerLvToLvStr(level), vip));
      return;
    }
    // Only asks for the skip; the event's name carries the battle type.
    emit(joined(BATTLE_MSG.SKIP_BATTLE, this.config.battleType), true);
  }

  // ---- the background ----

  private onShakeEvt(count: number) {
    const { node } = this;
    stopTweensByTag(SHAKE);
    // A shake that was cut short may have left the screen shifted or enlarged; without the reset
    // each new one would start from there.
    node.setPosition(0, 0);
    node.setScale(1);
    // A jolt takes 0.15 seconds and ends where it began, 5 up and 5 down. Two make a round, so a
    // count of 2 shakes for 0.6 seconds.
    const jolt = (scale: number) => tween(node).by(0.025, { y: 5 }).to(0.05, { scale }).by(0.025, { y: -5 }).to(0.05, { scale: 1 });
    tween(node).sequence(jolt(1.05), jolt(1.03)).repeat(count).tag(SHAKE).start();
  }

  /** The field scrolls down by a screen, to the next team that waits there. */
  nextBigRound(bigRound: number, done: () => void) {
    this.updateHalo(bigRound);
    const old = this.img_bg.node;
    const next = old.clone();
    // Index 0 puts the new ground behind everything else on the screen.
    this.node.addChild(next, 0);
    next.setPosition(0, old.height);
    // From here on the new ground is the current one, even while it still scrolls in; the old one
    // is known only to this call.
    this.img_bg = next.get(Sprite)!;
    const edge = new Node('edge');
    edge.add(Sprite).path = 'ui/battle/battle_067';
    edge.setSize(old.width, 300);
    // Centred on the upper edge of the old ground, it covers the seam between the two. As a child
    // of the old ground it moves and goes with it.
    edge.setPosition(0, old.height / 2);
    old.addChild(edge);
    const layers = [this.node_soldier, this.node_eft, this.node_words];
    // The fighters' layers travel with the old ground, so the fallen and their effects leave the
    // screen with it.
    for (const node of [old, ...layers]) tween(node).to(1, { y: -old.height }).start();
    tween(next)
      .to(1, { y: 0 })
      .call(() => {
        old.destroy();
        for (const node of layers) {
          // The layers' own tweens end at the same moment; one that still had a step to go would
          // push its layer down again. The layers are back at 0 before done() lets the battle go
          // on.
          stopTweens(node);
          node.setPosition(0, 0);
        }
        done();
      })
      .start();
  }

  /** Shows the Formations of both sides on the ground. */
  showZhenFa(bigRound: number) {
    ARRAYS.forEach(({ name, x, scale }, side) => {
      // Removed first, so a team without a Formation doesn't keep the one shown before.
      this.img_bg.node.child(name)?.destroy();
      const array = this.config.battleZhenFaDB?.[side]?.[bigRound];
      const row = array && clientdb.instance.getBaseVoById_not_Clone('zhenfa', array.arrayID);
      // The name is what the next call finds the effect by.
      if (row) playEffect({ path: animationOf(row.code3), clip: row.actName, loop: true, in: this.img_bg.node, x, y: -140, scale: [scale, 1] }).name = name;
    });
  }
}

/** What the panel on top says of the stage or floor. */
function stageOf(battleType: number): [words: TextName, value: number] | undefined {
  // Without a battle there is no stage, and neither has a mode that doesn't define one.
  const start = battlemanager.instance.getBattleStart();
  return start ? battleTypeOf(battleType).stage?.(start) : undefined;
}
