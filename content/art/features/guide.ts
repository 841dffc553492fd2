// The tutorial's light: the frame of the lit area around what is to be touched, and the ring that closes in on it.
import { C } from '../../../src/rules/colours';
import { circle, path } from '../draw/shape';
import { centred, pictures } from '../family';

const SIZE = 120;
const EDGE = 34;
/** The frame is stretched; its corners keep their size. */
const stretched = { border: [EDGE, EDGE, EDGE, EDGE] as [number, number, number, number] };
const rounded = (half: number, r: number) =>
  `M${-half + r} ${-half}H${half - r}A${r} ${r} 0 0 1 ${half} ${-half + r}V${half - r}A${r} ${r} 0 0 1 ${half - r} ${half}H${-half + r}A${r} ${r} 0 0 1 ${-half} ${half - r}V${-half + r}A${r} ${r} 0 0 1 ${-half + r} ${-half}Z`;
const line = (half: number, r: number, colour: string, width: number, opacity = 1) =>
  path(rounded(half, r), 'none', { stroke: colour, 'stroke-width': width, opacity });

export default pictures({
  draws: [
    [
      /^ui\/guide\/frame$/,
      () =>
        centred(
          'guide',
          SIZE,
          SIZE,
          line(52, 22, '#ffcf78', 14, 0.22) + line(52, 22, '#ffcf78', 9, 0.35) + line(52, 22, C.line, 7) + line(52, 22, C.goldHi, 4),
          stretched,
        ),
    ],
    [/^ui\/guide\/ring$/, () => centred('guide', 240, 240, path(circle(0, 0, 116) + circle(0, 0, 108), C.goldHi, { 'fill-rule': 'evenodd' }))],
  ],
});
