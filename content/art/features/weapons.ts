// Fabled weapons: their paintings, which shine more with every star, the rings of tempering, the signs of their types, and stones.
import { C, PRISM } from '../../../src/rules/colours';
import shenbingstarlevel from '../../tables/shenbingstarlevel';
import shenbingzhushi from '../../tables/shenbingzhushi';
import shenbingzhushiunlock from '../../tables/shenbingzhushiunlock';
import { weapons } from '../../world/weapons';
import { range } from '../../world/words';
import { INK, li, sh } from '../draw/inked';
import { at, circle, glow, group, n1, path } from '../draw/shape';
import { centred, pictures } from '../family';
import { KIT } from '../interface/kit';
import { iconPath, named, numbered } from '../paths';
import { filled } from '../things/emblems';
import { fabled } from '../things/fabled';
import { TILE } from '../things/tile';

/**
 * Side of the square canvas of a painting. The item tile shows the same drawing at 0.37 of its
 * size, where this square would be about 104 wide.
 */
const PAINTING = 280;
const edged = (d: string, fill: string, width = 3) => path(d, fill, { stroke: INK, 'stroke-width': width, 'stroke-linejoin': 'round' });
/**
 * A star with four points. Each side is a curve whose control point is the centre, which pulls it
 * inwards and leaves thin tips at distance r.
 */
const sparkle = (x: number, y: number, r: number) =>
  path(`M${x} ${y - r}Q${x} ${y} ${x + r} ${y}Q${x} ${y} ${x} ${y + r}Q${x} ${y} ${x - r} ${y}Q${x} ${y} ${x} ${y - r}Z`, '#fff6d8');
/**
 * Position and size of each sparkle, in the order in which stars add them: two stars show the
 * first two. Changing the order changes the pictures of all the lower levels. More stars than
 * entries add no further sparkle.
 */
const SPARKLES = [
  [-62, -62, 17],
  [74, 46, 15],
  [-4, -108, 13],
  [14, 102, 13],
  [-106, -4, 19],
];

function painting(id: string, stars: number): string {
  // The drawing is chosen by the weapon's position in the list, not by its id, so the order of
  // that list matters. The id comes from a path as text and has to be made a number before the
  // strict comparison.
  const { light, art } = fabled(weapons.findIndex(weapon => weapon.id === Number(id)));
  // With no stars the glow has a radius of 100 and a strength of 0.3; with five it has 135 and
  // 0.85, which still fits in the half-width of 140.
  const shine = glow(0, 0, 100 + 7 * stars, 100 + 7 * stars, light, 0.3 + 0.11 * stars);
  return (
    shine +
    at(0, 0, art, 0.98, 38) +
    SPARKLES.slice(0, stars)
      .map(([x, y, r]) => sparkle(x, y, r))
      .join('')
  );
}

/** A ring with five beads, one lit for each tempering. */
function temperRing(level: number): string {
  const ring = (r: number, colour: string, width: number, opacity = 1) => path(circle(0, 0, r), 'none', { stroke: colour, 'stroke-width': width, opacity });
  // Each bead is drawn at the bottom of the ring and then turned about the centre, by 40, 20, 0,
  // -20 and -40 degrees. Level 2 lights the beads with index 0 and 1; the rest keep the dark fill
  // and get no glow.
  const beads = PRISM.map((colour, i) =>
    at(0, 0, (i < level ? glow(0, 150, 20, 20, colour) : '') + edged(circle(0, 150, 9), i < level ? colour : C.deep), 1, 40 - 20 * i),
  );
  // The ring takes the colour of the bead lit last. Level 0 has none, and the index would be -1,
  // so it falls back to gold. The beads come last, on top of the lines they sit on.
  return (
    path(circle(0, 0, 150), C.night, { opacity: 0.88 }) +
    ring(150, INK, 9) +
    ring(150, level ? PRISM[level - 1] : C.gold, 4) +
    ring(140, C.goldHi, 1.4, 0.5) +
    beads.join('')
  );
}

const STONE_COLOURS = ['#dc4638', '#5fae6c', '#4c97cf', '#f0c650'];
/** A stone has a corner more, and is larger, with each level. Level 0 is the shadow of one, for an empty place. */
function stone(type: number, level: number): string {
  // Level 1 gives 4 corners and a radius of 28.8, level 5 gives 8 corners and 36. Level 0 would
  // have too few corners for a shape, so it has 6 and a radius of its own.
  const [colour, corners, r] = [STONE_COLOURS[type - 1], level ? level + 3 : 6, level ? 27 + 1.8 * level : 36];
  // Corner 0 is straight up, and the others follow clockwise. With 4 corners, corner 1 is at the
  // right. Corner number corners is the same point as corner 0, which closes the last facet.
  const corner = (i: number, size: number) => `${n1(size * Math.sin((2 * Math.PI * i) / corners))} ${n1(-size * Math.cos((2 * Math.PI * i) / corners))}`;
  const outline = (size: number) =>
    `M${range(corners)
      .map(i => corner(i, size))
      .join('L')}Z`;
  // Spreads four tints around the stone, light first and the dark one opposite. Counting from 0
  // keeps the tint index below 4: six facets take the tints 0, 0, 1, 2, 2 and 3.
  const facets = range(corners, 0).map(i =>
    path(`M0 0L${corner(i, r)}L${corner(i + 1, r)}Z`, [li(colour), colour, sh(colour), colour][Math.floor((4 * i) / corners)], {
      stroke: sh(colour),
      'stroke-width': 1,
    }),
  );
  // The thick outline lies beneath the facets, which cover its inner half. The small bright face
  // and the sparkle go on top, and the sparkle grows with the level.
  const gem =
    edged(outline(r), colour, 6) +
    facets.join('') +
    path(outline(r * 0.52), li(colour, 0.3), { stroke: li(colour, 0.8), 'stroke-width': 1.4 }) +
    sparkle(r * 0.36, -r * 0.44, 6 + level);
  // The opacity is set on the group and not on each part, so the shadow fades as one shape and the
  // overlapping layers do not show through one another.
  return level ? gem : group(gem, { opacity: 0.4 });
}

/**
 * In the order of the picture numbers 1005 to 1008: the pattern captures the last digit, and 5 is
 * taken off to get the index.
 */
const TYPE_SIGNS = ['broadsword', 'machete', 'barbed-spear', 'handheld-fan'];

/**
 * The tempering rings are numbered from 2008, so taking 8 from the two captured digits gives the
 * level: 08 is 0 and 13 is 5. The large weapon picture and the item picture call the same
 * painting, so a change there alters both.
 */
export default pictures({
  draws: [
    [/^icon\/treasure\/treasure_weapon_(\d+)_(\d)$/, (id, stars) => centred('weapons', PAINTING, PAINTING, painting(id, Number(stars)))],
    [/^icon\/item\/item_weapon_(\d+)_(\d)$/, (id, stars) => centred('things', TILE, TILE, at(0, 0, painting(id, Number(stars)), 0.37))],
    [/^icon\/item\/item_stone_(\d)_(\d)$/, (type, level) => centred('things', TILE, TILE, stone(Number(type), Number(level)))],
    [/^ui\/shenbing\/shenbing_20(0[89]|1[0-3])$/, n => centred('weapons', 344, 344, temperRing(Number(n) - 8))],
    [
      /^ui\/shenbing\/shenbing_100([5-8])$/,
      n =>
        centred(
          'things',
          64,
          64,
          edged(circle(0, 0, 29), C.lacquerHi, 4) +
            path(circle(0, 0, 26), 'none', { stroke: C.gold, 'stroke-width': 2 }) +
            filled(TYPE_SIGNS[Number(n) - 5], 'gold', 36),
        ),
    ],
    [/^ui\/shenbing\/shenbing_20(?:19|20)$/, () => KIT.paper()],
  ],
  paths: [
    ...numbered('ui/shenbing/shenbing_', 2008, 2013),
    ...numbered('ui/shenbing/shenbing_', 1005, 1008),
    ...named(shenbingstarlevel, ['icon', 'painting'], iconPath),
    ...named(shenbingzhushi, ['code'], iconPath),
    ...named(shenbingzhushiunlock, ['icon'], iconPath),
  ],
});
