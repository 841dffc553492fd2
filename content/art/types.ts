// What the art hands to the asset build.
import type { Figure } from '../../src/engine/rig';

export interface Picture {
  /** A whole SVG document of the size below. */
  readonly svg: string;
  /** Width and height in design pixels, as the game shows it. */
  readonly size: readonly [w: number, h: number];
  /** Left, top, right, bottom: what keeps its size when the picture is stretched. */
  readonly border?: readonly [left: number, top: number, right: number, bottom: number];
  /** Pixels drawn for one design pixel, so that it is sharp on a phone. Default 2. */
  readonly scale?: number;
  /** Fills its whole box: may be stored without transparency and with loss. */
  readonly opaque?: boolean;
  /**
   * Pictures of one group are loaded together and share a sheet, or a few when the build finds the group in its list of loose ones. A picture whose group is its
   * own path gets a sheet to itself.
   */
  readonly group: string;
}

/** A figure with its pieces on one texture. The pieces' corners are pixels of that texture. */
export interface Skeleton {
  readonly svg: string;
  readonly size: readonly [w: number, h: number];
  readonly figure: Figure;
}
