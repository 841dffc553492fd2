import { clamp } from '../../rules/maths';

/** Width of a strip's picture, and the height of its slice. */
export const STRIP = { width: 548, height: 100 };

/** The reel's speeds in units a second; gain and brake are their change per second. */
const SPEED = { first: 5000, least: 1000, most: 10_000, gain: 8000, brake: 10_000 };
const LEAST_SECONDS = 1;

/** The movement of one strip: pictures pass from right to left, faster and then slower, until the target comes to rest. */
export class reel {
  /** The picture that is leaving, and the one behind it. */
  faces: [number, number];
  /** How far the leaving picture has moved out. */
  offset = 0;
  /** The hero to stop on; unknown until the server has answered. */
  target?: number;

  private speed = SPEED.first;
  private time: number;
  /** The picture behind is the target, and came in at the least speed. */
  private isLanding = false;

  constructor(
    shown: number,
    delay: number,
    private readonly anyFace: () => number,
  ) {
    this.faces = [shown, anyFace()];
    this.time = -delay;
  }

  /** Advances the reel by dt seconds. Returns true once it rests on the target. */
  move(dt: number): boolean {
    this.time += dt;
    if (this.time < 0) return false;
    const isBraking = this.time > LEAST_SECONDS && this.target !== undefined;
    this.speed = clamp(this.speed + dt * (isBraking ? -SPEED.brake : SPEED.gain), SPEED.least, SPEED.most);
    this.offset += (this.speed * dt) % STRIP.width;
    if (this.offset < STRIP.width) return false;

    const [, arrived] = this.faces;
    const isThere = this.isLanding && arrived === this.target;
    this.offset = isThere ? 0 : this.offset - STRIP.width;
    this.isLanding = isBraking && this.speed === SPEED.least;
    this.faces = [arrived, this.isLanding ? this.target! : this.anyFace()];
    return isThere;
  }
}
