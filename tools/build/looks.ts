// Fingerprints of pictures and figures, made without drawing them: the build draws only those whose fingerprint is new.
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

/** The fingerprint of the placeholders, for what nobody draws. */
export const missingLook = (): Look => ({ ...lookOf(placeholder), look: lookOf(placeholder).look + lookOf(placeholderFigure).look });
