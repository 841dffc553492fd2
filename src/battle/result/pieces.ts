// The parts that the result pop-ups share: the title on its stroke of ink, the team below it, and the buttons.
import type { AnySpec } from '../../engine/layout';
import { node, spine } from '../../engine/specs';
import { button, mark, text, type Words } from '../../widgets/kit';
import { tapToContinue } from '../../widgets/pieces';

/** The fighters' places, those behind first: x, y of the feet, scale. */
const PLACES = [
  [74, 580, 0.76],
  [652, 582, 0.76],
  [170, 596, 0.84],
  [562, 600, 0.84],
  [448, 616, 0.92],
  [314, 628, 1.02],
] as const;
/**
 * Turns a place measured from the top left corner into one measured from the centre with y
 * upwards: 74, 580 becomes -286, 60. Shadow and figure share the scale, so a shadow at 0.76 is
 * 98.8 wide.
 */
const man = ([x, y, size]: (typeof PLACES)[number]): AnySpec =>
  node({ at: [x - 360, 640 - y], inner: { shadow: mark('shadow', { size: [130 * size, 30 * size] }), figure: spine('', { scale: size }) } });

/**
 * The children keep the order of PLACES. The pop-up's enter goes through them backwards, so man_5
 * gets the first fighter of the team; reordering PLACES changes who stands where.
 */
const team = () => node({ inner: Object.fromEntries(PLACES.map((place, i) => [`man_${i}`, man(place)])) });
const word = (words: Words, color: string, edge: string) => {
  // The outline goes into copies of the label's nested specs, which keeps the font, colour and
  // text that are already set there.
  const label = text('title', { box: [120, 130, 480, 190], text: words, font: 150, color });
  return { ...label, components: { Label: { ...label.components.Label, outline: { color: edge, width: 11 } } } };
};

export const victory = (words: Words) => ({
  glow: mark('glow', { box: [-60, 60, 840, 720] }),
  rays: mark('rays', { box: [-240, -200, 1200, 1200] }),
  node_team: team(),
  node_skel: spine('spine/ui_victory_2/ui_victory_2', { at: [0, 418] }),
  label_word: word(words, '#ffe9b4', '#7c2a1a'),
});
export const defeat = (words: Words) => ({
  node_team: team(),
  node_skel: spine('spine/ui_fail_2/ui_fail_2', { at: [0, 418] }),
  label_word: word(words, '#dfe6cf', '#1b3d48'),
});
/**
 * Both buttons hang in node_continue, so switching that one node hides or shows them together. The
 * tap hint stays outside it, because offerNext shows the hint just when the buttons are hidden.
 */
export const waysOn = () => ({
  node_continue: node(),
  btn_back: button('secondary', { in: 'node_continue', box: [60, 1052, 250, 92] }),
  btn_continue: button('primary', { in: 'node_continue', box: [334, 1052, 326, 92] }),
  c_clickcontinue: tapToContinue(1073),
});
