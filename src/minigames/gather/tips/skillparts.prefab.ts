/*
 * Builds the layouts of skill slots and skill cards, each in a large and a small size. The sizes
 * and paths come from skillparts, whose card() and slot() place these same prefabs in other
 * layouts by path. A card contains slots itself: a large one for its icon and three small ones,
 * hidden at first, on its lower edge.
 */
import { prefab } from '../../../engine/layout';
import { node } from '../../../engine/specs';
import { C } from '../../../rules/colours';
import { band, mark, numbered, paper, picture, stamp, text, touchArea, well } from '../../../widgets/kit';
import type { gatherskillcard } from './gatherskillcard';
import type { gatherskillslot } from './gatherskillslot';
import { bare, CARDS, cardPath, SLOTS, slot, slotPath } from './skillparts';

/** The colours of cards' upper edges: active, passive, at its last level. */
const EDGES = [C.ember, C.blue, C.gold];

function slotLayout(size: keyof typeof SLOTS) {
  // The pieces scale with the width: for the large slot of 96 the icon is 76.8 wide, the level
  // stands about 33 right of and 31 below the middle, and the glow spans 192.
  const w = SLOTS[size];
  return prefab<gatherskillslot>(
    slotPath(size),
    {
      ground: picture('ui/kit/disc', { size: [w, w] }),
      img_icon: picture('', { size: [w * 0.8, w * 0.8] }),
      text_level: text('tiny', { at: [w * 0.34, -w * 0.32] }),
      selected: node({ active: false, inner: { glow: mark('glow', { size: [w * 2, w * 2] }), corners: mark('chosen', { size: [w + 8, w + 8] }) } }),
    },
    { name: 'gatherskillslot', size: [w, w] },
  );
}

function cardLayout(size: keyof typeof CARDS) {
  const [w, h] = CARDS[size];
  // Puts every other piece of the card inside its touch area, so that they belong to btn_card as
  // one unit.
  const on = { in: 'btn_card' } as const;
  const sheet = (i: number) => {
    // Measured from the card's middle: on the large card of 220 by 310 the band is centred at 146
    // and 214 wide, which leaves 3 free at the top and at both sides.
    const edge = band({ at: [0, h / 2 - 9], size: [w - 6, 12] });
    // Copies each level on the way down to the colour. Giving a bare components object instead
    // would drop the band's other Sprite settings.
    const tinted = { ...edge, components: { Sprite: { ...edge.components.Sprite, color: EDGES[i] } } };
    return node({ ...on, inner: { paper: paper({ size: [w, h], gold: i === 2, hill: i === 1 }), edge: tinted } });
  };
  return prefab<gatherskillcard>(
    cardPath(size),
    {
      btn_card: touchArea({ size: [w, h] }),
      img_bg: numbered(4, i => (i < EDGES.length ? sheet(i) : bare(well({ ...on, size: [w, h] })))),
      icon: slot('large', { ...on, at: [0, h / 2 - 66] }),
      text_name: text('paper', { ...on, box: [8, 114, w - 16, 32] }),
      text_level: text('paperSoft', { ...on, box: [8, 144, w - 16, 28] }),
      text_desc: text('paper', { ...on, box: [14, 174, w - 28, 104], font: 21, lineHeight: 25, wrap: 'fit', active: size === 'large' }),
      node_new: bare(stamp({ ...on, box: [w - 80, 18, 70, 42], text: 'newSkillStamp', active: false })),
      related: numbered(3, () => slot('small', { ...on, at: [0, -h / 2], active: false })),
    },
    { name: 'gatherskillcard', size: [w, h] },
  );
}

export default [slotLayout('large'), slotLayout('small'), cardLayout('large'), cardLayout('small')];
