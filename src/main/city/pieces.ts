// Houses for the painted maps.
import type { AnySpec, Spec } from '../../engine/layout';
import { comp, node } from '../../engine/specs';
import { type House, house, inkPlate, mark, picture, sign, text, type Words } from '../../widgets/kit';
import { redPoint } from '../../widgets/pieces';
import type { hubhouse } from './hubhouse';

const TALL: readonly House[] = ['pagoda', 'watch'];
/**
 * The name plate's width, and how far the node and its touch outline reach below the foot to take
 * in the name.
 */
const NAME = { width: 196, below: 62 };

/** A house with its foot at x, y of the map; in: what holds it. */
export function hubHouse(
  kind: House,
  o: { in?: string; x: number; y: number; scale?: number; name: Words; system: number; isHidden?: boolean },
): Spec<hubhouse> {
  const { x, y, scale = 0.92, name, system, isHidden = false } = o;
  // The scale goes into the sizes and not onto the node, because hubhouse.grow sets the node's own
  // scale to 1 or 1.05. At 0.92 an ordinary house is 174.8 high, so foot is (62 - 174.8) / 2 =
  // -56.4 and the node reaches from -118.4 to 118.4.
  const high = (TALL.includes(kind) ? 270 : 190) * scale;
  const wide = 110 * scale;
  // the middle of the node lies half-way between roof and the end of the name
  const foot = (NAME.below - high) / 2;
  // The outline that hubhouse.isInside tests, measured from the node's middle with y upwards.
  const points = [
    [-wide, foot],
    [-wide * 0.8, foot + high * 0.6],
    [-wide * 0.3, foot + high],
    [wide * 0.3, foot + high],
    [wide * 0.8, foot + high * 0.6],
    [wide, foot],
    [NAME.width / 2, foot - NAME.below],
    [-NAME.width / 2, foot - NAME.below],
  ];
  // hubhouse looks up parts by these names and this nesting, such as img_lock under img_title, so
  // a change here needs one there.
  const inner: Record<string, AnySpec> = {
    glow: mark('glow', { at: [0, foot + 70], size: [400 * scale, 340 * scale], active: false }),
    shadow: mark('shadow', { at: [0, foot + 2], size: [230 * scale, 42 * scale] }),
    img_build: house(kind, { at: [0, foot + 145 * scale - 4], scale }),
    img_title: {
      ...inkPlate({ at: [0, foot - 24], size: [NAME.width, 44] }),
      inner: {
        Label: text('name', { at: [0, 1], size: [NAME.width - 32, 38], text: name, font: 27 }),
        img_lock: sign('padlock', { at: [0, 24 + 56 * scale], size: [52, 52] }),
        redPoint: redPoint({ at: [NAME.width / 2 - 14, 22] }),
      },
    },
    text_note: text('tiny', { at: [0, foot - 65], size: [264, 46], font: 20 }),
    arrow: picture('ui/main/here', { at: [0, foot + high - 14], active: false }),
  };
  const holder = node({ in: o.in, box: [x - 115, y - high, 230, high + NAME.below], inner });
  return comp<hubhouse>('hubhouse', { system, isHidden }, { ...holder, components: { Polygon: { points } } });
}
