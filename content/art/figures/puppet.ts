// A figure before it is cut into pictures: parts on joints. People and beasts are built the same way.
import type { Joint } from '../../../src/engine/rig';
import { type Form, type Forms, part } from '../draw/inked';

export interface Limb extends Joint, Form {
  /** Order of drawing, from back to front. */
  readonly z: number;
  /** Where the drawing lies in its joint. */
  readonly ox?: number;
  readonly oy?: number;
  /** Cloth turns by `swing` degrees between hanging (flow 0) and flying (flow 1), and grows by `grow`. */
  readonly swing?: number;
  readonly grow?: number;
}
/** Which variant of a part is shown: { face: 'pain' }. */
export type Show = Readonly<Record<string, string | undefined>>;

type Extra = Partial<Omit<Limb, 'name' | 'in' | 'x' | 'y' | 'z' | keyof Form>>;
export const limb = (name: string, holder: string | undefined, x: number, y: number, z: number, art?: Forms, o?: Extra | false): Limb => ({
  name,
  in: holder,
  x,
  y,
  z,
  ...part(art),
  ...(o || {}),
});
