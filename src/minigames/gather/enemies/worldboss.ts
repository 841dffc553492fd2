import type { Node } from '../../../engine';
import { COLLIDER_TYPE, ENEMY_STATUS, WORLDBOSS_ANIM_DEF } from '../gatherdefine';
import { enemy } from './enemy';

const { WAIT, MOVE, FAIL, ATK1 } = WORLDBOSS_ANIM_DEF;
/** The world boss stands nearer than other bosses: he is tall, and his face must stay below the bar of his life. */
const PLACE = { x: 0, y: 200 };
/** The most seconds that an attack lasts. */
const LONGEST_ATTACK = 3;

/** The world boss. He has a run to himself, which begins when he has made his entrance; he stands his ground and turns to the nearest hero. */
export class worldboss extends enemy {
  /** Brings the boss onto the field; call it after setData. */
  enter(): void {
    this.enemysystem.addEnemy(this);
    this.release(PLACE, COLLIDER_TYPE.ENEMY);
    this.body.play(MOVE);
  }

  override onTimer(dt: number): void {
    super.onTimer(dt);
    if (!this.isDead) this.turnToHero();
  }

  protected override onAnimEvt(clip: string): void {
    if (clip === MOVE || clip === ATK1) this.endAttack();
    if (clip === MOVE) this.gathercontrol.isStartFight = true;
    if (clip === FAIL) this.showDeadEft();
  }

  protected override onAtk(): void {
    if (this.body.has(ATK1)) this.body.play(ATK1);
    else this.body.loop(WAIT);
    this.scheduleOnce(this.endAttack, LONGEST_ATTACK);
  }

  private endAttack(): void {
    this.unschedule(this.endAttack);
    this.status = ENEMY_STATUS.WAIT;
  }

  protected override onDead(): void {
    super.onDead();
    this.body.play(FAIL);
  }

  /** Hits don't show on him. */
  protected override onHurt(): void {}

  protected override createShadow(): Node | undefined {
    return undefined;
  }
}
