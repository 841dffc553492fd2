// A thing thrown out of a place on the screen: it leaps over its shadow, bounces to rest, then flies to its goal or fades.
//   const coin = new dropgold(uihelper.instance.getIconResByID(id), 0.4); layer.addChild(coin); coin.setData(from, to, arrived);
import { tween } from '../../engine';
import { getRandomNum } from '../../foundation/dice';
import { HvNode, HvSprite } from '../../foundation/hvuitool';
import { clamp } from '../../rules/maths';

interface Point {
  x: number;
  y: number;
}

const GRAVITY = 200;
/** The flight runs this much faster than the game's time. */
const PACE = 2.5;
const GROUND_KEPT = 0.85;
const LEAP_KEPT = 0.65;
/** The bouncing ends when the upward speed falls below this. */
const REST_BELOW = 30;
const DRIFT = 0.32;
/** A frame of more seconds than this, as after the game was in the background, counts as AFTER_PAUSE. */
const LONGEST_PAUSE = 100;
const AFTER_PAUSE = 25;

export class dropgold extends HvNode {
  /** Whether the thing bursts where it arrives. */
  isRemoveAnim = false;

  private readonly shadow = new HvSprite('ui/battle/battle_013');
  private readonly pGoodsNode: HvSprite;
  private goal: Point | null = null;
  private arrived?: ((at: Point) => void) | null;

  private time = 0;
  private leapBegan = 0;
  private groundSpeed = 0;
  private leapSpeed = 0;
  private leapX = 0;
  private leapHeight = 0;
  private drift = 0;
  private readonly step = (seconds: number) => this.move(seconds);

  constructor(path: string, scale = 0.4) {
    super('dropgold');
    this.pGoodsNode = new HvSprite(path);
    this.pGoodsNode.setAnchor(0.5, 0);
    for (const part of [this.shadow, this.pGoodsNode]) {
      part.setScale(scale || 0.4);
      this.addChild(part);
    }
    this.shadow.opacity = 100;
  }

  /** Throws it. Without a goal it fades where it comes to rest. The callback gets the place where it arrives. */
  setData(from: Point, goal?: Point | null, arrived?: ((at: Point) => void) | null): void {
    this.goal = goal ?? null;
    this.arrived = arrived;
    this.setPosition(from.x, from.y);
    this.groundSpeed = getRandomNum(0, 100) - 50;
    const angle = getRandomNum(0, 180) + (this.groundSpeed < 0 ? 90 : 270);
    this.drift = DRIFT * Math.sin(((360 - (angle % 360)) * Math.PI) / 180);
    this.time = 0;
    this.leap(160 + getRandomNum(0, 100), 0);
    this.getBaseComponent().schedule(this.step, 0.01);
  }

  private leap(speed: number, height: number): void {
    this.leapBegan = this.time;
    this.leapSpeed = speed;
    this.leapX = this.x;
    this.leapHeight = height;
  }

  private move(seconds: number): void {
    this.time += seconds > LONGEST_PAUSE ? AFTER_PAUSE : seconds;
    const t = (this.time - this.leapBegan) * PACE;
    const height = this.leapHeight + this.leapSpeed * t - (t * t * GRAVITY) / 2;
    const speed = this.leapSpeed - GRAVITY * t;
    this.setPosition(this.leapX + this.groundSpeed * t, this.y + this.drift);
    this.pGoodsNode.y = Math.max(0, height);
    this.shadow.setScale(clamp(0.5 - height / 560, 0.02, 0.5));
    // use the speed at the moment of impact, not at this frame: otherwise it would bounce for ever on a slow device
    if (height <= 0 && speed < 0) this.bounce(Math.hypot(this.leapSpeed, Math.sqrt(2 * GRAVITY * this.leapHeight)) * LEAP_KEPT);
    else if (this.leapSpeed > 0 && Math.abs(speed) <= REST_BELOW) this.leap(0, height);
  }

  private bounce(speed: number): void {
    this.groundSpeed = Math.max(0, this.groundSpeed * GROUND_KEPT);
    if (speed >= REST_BELOW) {
      this.leap(speed, 0);
      return;
    }
    this.getBaseComponent().unschedule(this.step);
    const fading = tween(this.shadow).to(0.3, { opacity: 0 });
    if (this.goal)
      tween<dropgold>(this)
        .to(0.5, this.goal)
        .call(() => this.arrive(this.isRemoveAnim))
        .start();
    else fading.call(() => this.arrive(false));
    fading.start();
  }

  private arrive(bursts: boolean): void {
    this.arrived?.({ x: this.x, y: this.y });
    if (bursts)
      tween<dropgold>(this)
        .to(0.2, { scale: 2, opacity: 0 })
        .call(() => this.destroy())
        .start();
    else this.destroy();
  }
}
