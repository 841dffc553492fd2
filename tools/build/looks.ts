// What a picture or figure looks like, without drawing it: the build draws only looks that it has not seen.
import { createHash } from 'node:crypto';
import type { Picture, Skeleton } from '../../content/art';
import { placeholder, placeholderFigure, SCALE } from './draw';

export interface Look {
  /** A hash of all that decides its pixels. */
  look: string;
  /** Pictures of one group and scale share sheets. */
  group: string;
  scale: number;
}

export function lookOf(art: Picture | Skeleton): Look {
  const { group = '', scale = SCALE } = art as Partial<Picture>;
  return { look: createHash('sha1').update(JSON.stringify(art)).digest('hex'), group, scale };
}

/** Of what nobody draws. */
export const missingLook = (): Look => ({ ...lookOf(placeholder), look: lookOf(placeholder).look + lookOf(placeholderFigure).look });
