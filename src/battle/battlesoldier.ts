// A fighter on the screen: he runs in, walks up to others, strikes, is hurt and falls, as the battle tells him. He decides nothing.
import { type Node, stopTweens, tween } from '../engine';
import { audiomanager } from '../foundation/audiomanager';
import { clientdb } from '../foundation/clientdb';
import { SOLDIER_SIDE, SOLDIER_STATUS } from '../rules/battle';
import { playEffect } from '../widgets/effects';
import { G_GetBattlePetPostion } from './battleglobaldefine';
import { buffshows } from './buffshows';
import type { basesoldier } from './core/basesoldier';
import { displaypart } from './displaypart';

const { WAIT, RUN, ATK, HURT, DIE } = SOLDIER_STATUS;
/** How far outside the field a fighter starts when he runs in. */
const OUTSIDE = 360;
/** How close a fighter comes to his target. */
const REACH = 200;
/** The share of their volume that music and sounds keep while a hero speaks. */
const QUIET = 1 / 3;

function setVolume(share: number) {
  audiomanager.instance.setMusicVolume(share);
  audiomanager.instance.setSoundsVolume(share);
}

export class battlesoldier extends displaypart {
  soldier!: basesoldier;
  readonly states = new buffshows(this);
  private status: number = WAIT;
  private home = { x: 0, y: 0 };
  /** The callback for the end of the current clip. */
  private clipDone: (() => void) | undefined;
  private onBlow: (() => void) | undefined;
  private ring: Node | undefined;
  private pace = 1;

  setup(soldier: basesoldier, speed: number, words: Node) {
    this.soldier = soldier;
    this.initPart(soldier.soldierCfg, words);
    this.setCurBattlePos(soldier.getCurBattlePos());
    this.figure.onComplete(() => {
      const done = this.clipDone;
      this.clipDone = undefined;
      done?.();
    });
    this.figure.onEvent(name => {
      if (name === 'attack' || name === 'atk') this.onBlow?.();
    });
    this.setFightSpeed(speed);
    this.setHpBar(soldier.getCurHp(), soldier.getTotalHp(), 0);
    this.setPower(soldier.getEnergy());
  }

  setFightSpeed(speed: number) {
    this.pace = speed;
    this.setSpeed(speed);
  }

  /** The centre of the fighter's box on the field. */
  getCenterPos() {
    const { x, y } = this.getEftShowPosByAnchor(0.5, 0.5);
    return { x: this.home.x + x, y: this.home.y + y };
  }
  setCurBattlePos(pos: number) {
    const [ours, enemies] = G_GetBattlePetPostion(this.cfg.battleType);
    const [x, y] = (this.side === SOLDIER_SIDE.OUR ? ours : enemies)[(pos % 100) - 1] ?? [0, 0];
    this.home = { x, y };
    this.node.setPosition(x, y);
  }

  /** The battle cry of our heroes. Everything else is quieter until it ends, or until he leaves the field. */
  petSay() {
    const { dubbing = [], dubbingtime = [] } = clientdb.instance.getBaseVoById_not_Clone('pet', this.cfg.petID) ?? {};
    const voice = dubbing[1] || dubbing[0];
    const seconds = (dubbingtime[1] || dubbingtime[0] || 0) / 1000;
    if (this.side !== SOLDIER_SIDE.OUR) return;
    if (voice) audiomanager.instance.playBattleCVSound(`audio/pet/${voice}`);
    if (seconds <= 0) return;
    this.unschedule(this.fallSilent);
    this.isSpeaking = true;
    setVolume(QUIET);
    this.scheduleOnce(this.fallSilent, seconds);
  }
  private isSpeaking = false;
  private readonly fallSilent = () => {
    if (this.isSpeaking) setVolume(1);
    this.isSpeaking = false;
  };
  override onDestroy() {
    super.onDestroy();
    this.fallSilent();
  }

  // ---- actions ----

  /** Marks the fighter's turn with a light at his feet. */
  stepForward() {
    const { x } = this.cfg.centerPosOffset;
    this.ring = playEffect({ path: 'spine/aura_turn/aura_turn', clip: 'wait', loop: true, in: this.node_btmEft, x, scale: 0.85 });
  }
  stepBack() {
    this.ring?.destroy();
    this.ring = undefined;
  }

  /** Plays a clip; done follows it, unless another one comes first. */
  private act(status: number, clip: string, loop: boolean, done?: () => void) {
    if (this.status === DIE) return;
    this.status = status;
    this.clipDone = done;
    this.figure.play(clip, loop);
  }
  wait() {
    this.act(WAIT, 'wait', true);
  }

  private move(x: number, y: number, seconds: number, easing: 'linear' | 'backOut', done: () => void) {
    this.act(RUN, 'run', true);
    stopTweens(this.node);
    tween(this.node).to(seconds, { x, y }, { easing }).call(done).start();
  }
  /** Runs in from the side of the field. */
  enter(done: () => void) {
    const { x, y } = this.home;
    this.node.setPosition(x - OUTSIDE * this.side, y);
    this.move(x, y, 1.5, 'backOut', () => {
      this.wait();
      done();
    });
  }
  /** Walks up to a fighter of the other side. */
  approach(target: battlesoldier, done: () => void) {
    if (target.side === this.side) done();
    else this.move(target.home.x + target.cfg.centerPosOffset.x - REACH * this.side, target.home.y, 0.5 / this.pace, 'linear', done);
  }
  /** Walks back to his place; who has fallen stays where he is. */
  retreat(done: () => void) {
    const { x, y } = this.home;
    if (this.status === DIE || (this.node.x === x && this.node.y === y)) {
      this.wait();
      done();
    } else {
      this.move(x, y, 0.2 / this.pace, 'linear', () => {
        this.wait();
        done();
      });
    }
  }

  /** Strikes: hit when the blow lands, done when it is over. Without a figure or its clip both come at once. */
  strike(clip: string, hit: () => void, done: () => void) {
    this.onBlow = hit;
    this.act(ATK, clip, false, () => {
      this.onBlow = undefined;
      done();
    });
  }
  /** Flinches, unless he is busy. */
  flinch() {
    if (this.status === WAIT || this.status === HURT) this.act(HURT, 'hurt', false, () => this.wait());
  }

  /** Sits down and fades, half a second after the blow. */
  fall() {
    if (this.status !== DIE) this.scheduleOnce(this.sink, 0.5 / this.pace);
  }
  private readonly sink = () => {
    const { node, clipDone } = this;
    this.act(DIE, 'die', false);
    const { x, y } = this.getEftShowPosByAnchor(0.5, 0.5);
    if (node.parent) playEffect({ path: 'spine/ui_die/ui_die', clip: 'wait', in: node.parent, x: node.x + x, y: node.y + y });
    tween(node).delay(0.5).to(1, { opacity: 0 }).start();
    clipDone?.(); // he may fall by his own blow: then that is over, too
  };
  /** Puts the fighter into his final state at once, without animation. */
  settle(isDead: boolean) {
    stopTweens(this.node);
    this.unschedule(this.sink);
    this.clipDone = this.onBlow = undefined;
    this.node.setPosition(this.home.x, this.home.y);
    if (isDead) this.node.opacity = 0;
    else this.wait();
  }
}
