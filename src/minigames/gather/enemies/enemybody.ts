import { FrameAnimation, type Node, Skeleton, Sprite, type SpriteAtlas } from '../../../engine';
import { ENEMY_ANIM_DEF } from '../gatherdefine';

const { WAIT, RUN, FAIL } = ENEMY_ANIM_DEF;

/** What is seen of a monster: a figure with joints, or a row of pictures. Both are told the same. */
export class enemybody {
  readonly skel: Skeleton | null;
  private readonly anim: FrameAnimation | null;
  readonly look: Skeleton | Sprite;
  private looping = '';

  /** finished: a clip has run through. */
  constructor(node: Node, finished: (clip: string) => void) {
    this.skel = node.get(Skeleton);
    this.anim = node.get(FrameAnimation);
    this.look = this.skel ?? node.get(Sprite)!;
    this.skel?.onComplete(finished);
    this.anim?.onFinish(finished);
  }

  /** Makes the clips of a row of pictures; each picture has its clip in its name. */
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

  /** A loop that runs already goes on. */
  loop(clip: string): void {
    if (clip === this.looping) return;
    this.looping = clip;
    this.skel?.play(clip, true);
    this.anim?.play(clip);
  }
}
