// Frame animation: shows one picture after the other in the sprite of its node.
import type { SpriteFrame } from './assets';
import { Component, registerComponent } from './component';
import { Listeners } from './platform';
import { Sprite } from './sprite';

interface FrameClip {
  readonly frames: readonly SpriteFrame[];
  readonly loop: boolean;
  readonly perSecond: number;
}

export class FrameAnimation extends Component {
  /** The clip that plays at the start, unless another was asked for. */
  defaultClip = '';
  paused = false;
  /** The name of the clip that plays, or played last. */
  current = '';
  private time = 0;
  private isOver = false;
  private readonly clips = new Map<string, FrameClip>();
  private readonly finishes = new Listeners<[clip: string]>();

  /** Adds a clip; its pictures stay loaded as long as the component lives. */
  addClip(name: string, frames: readonly SpriteFrame[], { loop = false, perSecond = 30 } = {}) {
    const old = this.clips.get(name);
    this.clips.set(name, { frames: frames.map(frame => frame.use()), loop, perSecond });
    for (const frame of old?.frames ?? []) frame.unuse();
  }
  has(name: string) {
    return this.clips.has(name);
  }
  /** Plays a clip from its beginning. A clip that is missing finishes at the next frame. */
  play(name: string) {
    this.current = name;
    this.time = 0;
    this.isOver = false;
    this.show(this.clips.get(name)?.frames[0]);
  }
  /** Listens for the end of a clip that doesn't loop; its last picture stays. */
  onFinish(fn: (clip: string) => void) {
    return this.finishes.add(fn);
  }

  override start() {
    if (!this.current && this.defaultClip) this.play(this.defaultClip);
  }
  override update(dt: number) {
    if (this.paused || this.isOver || !this.current) return;
    this.time += dt;
    const clip = this.clips.get(this.current);
    if (clip?.frames.length) {
      const { frames, loop, perSecond } = clip;
      const at = Math.floor(this.time * perSecond + 1e-9);
      this.show(frames[loop ? at % frames.length : Math.min(at, frames.length - 1)]);
      if (loop || at < frames.length) return;
    }
    this.isOver = true;
    this.finishes.call(this.current);
  }
  override detached() {
    for (const { frames } of this.clips.values()) for (const frame of frames) frame.unuse();
    this.clips.clear();
  }

  private show(frame: SpriteFrame | undefined) {
    const sprite = this.get(Sprite);
    if (sprite && frame) sprite.frame = frame;
  }
}

registerComponent('FrameAnimation', FrameAnimation);
