/*
 * Lays out one tab as two looks in the same place, of which shopitem shows one at a time; the
 * plain one starts active.
 */
import { prefab } from '../../engine/layout';
import { node, sprite } from '../../engine/specs';
import { C } from '../../rules/colours';
import { text } from '../../widgets/kit';
import { redPoint } from '../../widgets/pieces';
import type { shopitem } from './shopitem';

const size = [150, 62] as const;
/**
 * shopitem.setData finds the label by the child name text, so both looks need it.
 */
const look = (name: string, color: string, active: boolean) =>
  node({
    box: [0, 8, ...size],
    active,
    inner: { ground: sprite(`ui/kit/${name}`, { size, type: 'sliced' }), text: text('body', { size: [132, 54], color, font: 24 }) },
  });

export default prefab<shopitem>(
  'prefab/shop/shopitem',
  { node_nor: look('tab', C.lightSoft, true), node_sel: look('tab_on', C.onGold, false), redPoint: redPoint({ at: [62, 22] }) },
  { size: [150, 70], components: { Button: { zoom: 1.02 }, shopitem: {} } },
);
