// A figure's pose as quads, and the poses that a crowd shares.
import type { SkeletonData } from './assets';
import type { Quads, Shape } from './quads';
import { type Clip, type Matrix, type Pose, sample, stage } from './rig';

/** Draws the ink of all pieces, then their colours. joints: where the pose puts them, if that is known. */
export function drawPose(quads: Quads, { figure, frame }: SkeletonData, pose: Pose, skin = '', joints?: Record<string, Matrix>) {
  const texture = frame!.sheet.texture;
  const { size, scale, line } = figure;
  const [left, top] = frame!.entry.at;
  const all = stage(figure, pose, skin, joints);
  quads.begin(texture, figure.pieces.length * 2, true);
  for (const part of ['ink', 'art'] as const) {
    quads.covered = quads.count;
    const [dx, dy] = part === 'ink' ? line : [0, 0];
    for (const { look, matrix: m, shown, piece } of all) {
      const corner = look[part];
      if (!corner || !shown) continue;
      const moved = [m[0] * size, m[1] * size, m[2] * size, m[3] * size, (m[4] + dx) * size, (m[5] + dy) * size];
      const u = (left + corner[0]) / texture.width;
      const v = (top + corner[1]) / texture.height;
      const [right, bottom] = [u + (look.w * scale) / texture.width, v + (look.h * scale) / texture.height];
      quads.addMoved(moved, look.x, look.y, look.w, look.h, u, v, right, bottom, piece.light ? -shown : shown);
    }
  }
  quads.end();
}

/** The step in which batched figures move, in milliseconds. */
export const BEAT = 1000 / 30;
/** The cached poses of a clip, by skin and beat. Clips belong to their figure, so these go when it is released. */
const shared = new WeakMap<Clip, Record<string, Shape[]>>();

/** Draws a clip at a beat. Only the first of a crowd that gets there works the pose out. */
export function drawSharedPose(quads: Quads, data: SkeletonData, clip: Clip, beat: number, skin = '') {
  let skins = shared.get(clip);
  if (!skins) shared.set(clip, (skins = {}));
  const poses = (skins[skin] ??= []);
  // a figure that was released and loaded again lies on a new texture
  if (poses[beat]?.texture !== data.frame!.sheet.texture) {
    drawPose(quads, data, sample(clip, Math.min(beat * BEAT, clip.ms - 0.001)), skin);
    poses[beat] = quads.copy();
  }
  quads.show(poses[beat]);
}
