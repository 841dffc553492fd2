// Secret Arts: an open scroll or a bound book, in the colour and with the sign of its school. And the rims of the Lost Library's floors.
import { C } from '../../../src/rules/colours';
import artifact from '../../tables/artifact';
import artifactsuit from '../../tables/artifactsuit';
import { SCHOOLS } from '../../world/arts';
import { sh } from '../draw/inked';
import { edged } from '../draw/pen';
import { at, group, mix, path } from '../draw/shape';
import { centred, pictures } from '../family';
import { iconPath, named } from '../paths';
import { rim } from '../things/emblems';
import { MATERIAL, type Material, plainIcon } from '../things/icon';
import { TILE } from '../things/tile';

/**
 * Draws the pictures of Secret Arts and the rims of the floors, and lists the paths they are asked
 * for by. A path that matches the first pattern goes to art, which looks up the school, takes its
 * sign and material, and hands both to scroll or book. Both of those lay flat inked shapes over
 * each other, so later pieces cover earlier ones, and they derive their darker or paler tones from
 * the one colour they get. The rims skip all this and need just a number from a small table.
 */
const inked = (d: string, fill: string) => edged(d, fill, 4);

const scroll = (sign: string, colour: string) =>
  inked('M-30 -34H30V34H-30Z', colour) +
  path('M-24 -28H24V28H-24Z', C.paperHi) +
  plainIcon(sign, 44, sh(colour, 0.5)) +
  [-41, 31].map(y => inked(`M-39 ${y + 2}H39v6H-39Z`, C.gold) + inked(`M-33 ${y}H33v10H-33Z`, sh(colour, 0.25))).join('');

const book = (sign: string, colour: string) =>
  inked('M-26 -35H35V42H-26Z', C.paper) +
  inked('M-33 -41H29V36H-33Z', sh(colour, 0.3)) +
  path('M-23 -41V36M-33 -28h10M-33 -11h10M-33 6h10M-33 23h10', 'none', { stroke: C.paperHi, 'stroke-width': 2 }) +
  at(3, -2, plainIcon(sign, 42, mix(colour, '#fff6dc', 0.75), C.line, 50));

/**
 * The suit counts from 1 while SCHOOLS counts from 0, hence the minus one. A school's sign holds
 * two words, the outline and the material, parted by one space. The pattern below lets through
 * only types 1 and 2, so whatever is not a scroll is a book.
 */
function art(suit: string, type: string) {
  const [sign, material] = SCHOOLS[Number(suit) - 1].sign.split(' ');
  const drawn = (type === '1' ? scroll : book)(sign, MATERIAL[material as Material]);
  return centred('arts', TILE, TILE, group(drawn, { transform: `rotate(${type === '1' ? -5 : 6})` }));
}

/**
 * The keys are the last two digits as text, zero included, because the captured digits are never
 * turned into a number: yao_004 gives '04' and so rim 2. Floors without an entry get rim 1.
 */
const RIMS: Readonly<Record<string, number>> = { '04': 2, '05': 3, '02': 4, '03': 5, '01': 6, '12': 7 };

export default pictures({
  draws: [
    [/^icon\/lingqi\/lingqi_art_(\d)_([12])$/, art],
    [/^ui\/yao\/yao_0(\d\d)$/, n => rim(RIMS[n] ?? 1)],
  ],
  paths: [...named(artifact, ['code'], iconPath), ...named(artifactsuit, ['suitIcon'], iconPath)],
});
