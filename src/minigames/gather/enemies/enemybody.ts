import { FrameAnimation, type Node, Skeleton, Sprite, type SpriteAtlas } from '../../../engine';
import { ENEMY_ANIM_DEF } from '../gatherdefine';

const { WAIT, RUN, FAIL } = ENEMY_ANIM_DEF;

/** What is seen of a monster: a skeleton or a frame animation, behind one interface. */
export class enemybody {
  readonly skel: Skeleton | null;
  private readonly anim: FrameAnimation | null;
  readonly look: Skeleton | Sprite;
  private looping = '';

  /** finished: called when a clip has ended. */
  constructor(node: Node, finished: (clip: string) => void) {
    this.skel = node.get(Skeleton);
    this.anim = node.get(FrameAnimation);
    this.look = this.skel ?? node.get(Sprite)!;
    this.skel?.onComplete(finished);
    this.anim?.onFinish(finished);
  }

  /** Builds the clips of a frame animation; each frame has its clip in its name. */
  takeFrames({ frames }: SpriteAtlas): void {
    const names = Object.keys(frames).sort();
    for (const clip of [WAIT, RUN, FAIL]) {
      const own = names.filter(name => name.includes(clip)).map(name => frames[name]);
      this.anim?.addClip(clip, own, { loop: clip !== FAIL });
    }
    this.anim?.play(this.anim.current || WAIT);
  }

  has(clip: string): boolean {
    return !!(this.skel ?? this.anim)?.has(clip);
  }

  play(clip: string): void {
    this.looping = '';
    this.skel?.play(clip, false);
    this.anim?.play(clip);
  }

  /** Loops a clip; one that is already looping isn't restarted. */
  loop(clip: string): void {
    if (clip === this.looping) return;
    this.looping = clip;
    this.skel?.play(clip, true);
    this.anim?.play(clip);
  }
}
