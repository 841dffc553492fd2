// Lines and contours for things, houses and signs. Figures have their own, in inked.ts.
import { C } from '../../../src/rules/colours';
import { clip, path } from './shape';

/** An open line with cut ends. */
export const line = (d: string, colour: string, width: number, opacity = 1) => path(d, 'none', { stroke: colour, 'stroke-width': width, opacity });

/** An open line with round ends; more: further attributes. */
export const roundLine = (d: string, colour: string, width: number, more = {}) =>
  path(d, 'none', { stroke: colour, 'stroke-width': width, 'stroke-linecap': 'round', ...more });

/** A filled shape with an ink line along its edge. */
export const edged = (d: string, fill: string, width = 3) => path(d, fill, { stroke: C.line, 'stroke-width': width, 'stroke-linejoin': 'round' });

/** A filled shape with a bold contour behind it, of which half the width shows; inner is drawn inside. */
export const contoured = (d: string, fill: string, inner = '', width = 8) => edged(d, C.line, width) + path(d, fill) + clip(d, inner);
