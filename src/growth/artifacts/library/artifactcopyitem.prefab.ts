/*
 * Lays out a wing on the map as one 320 by 392 button: hall and floor badge, name and days, then
 * two plates for closing time and exploration. Each plate sits with its text under a node that
 * artifactcopyitem switches on and off.
 */
import { prefab } from '../../../engine/layout';
import { node, use } from '../../../engine/specs';
import { house, inkPlate, mark, plate, sign, text } from '../../../widgets/kit';
import { redPoint } from '../../../widgets/pieces';
import type { artifactcopyitem } from './artifactcopyitem';
import type { floorbadge } from './floorbadge';

/**
 * node_chest rests at y 0, the value to which artifactcopyitem resets it around the bobbing, so
 * another resting height would be lost. Its x of -130 is the left edge of the 260 wide plate.
 */
export default prefab<artifactcopyitem>(
  'prefab/artifact/artifactcopyitem',
  {
    node_glow: node({ box: [160, 130, 0, 0], inner: { glow: mark('glow', { size: [440, 400] }) } }),
    hall: house('library', { box: [-4, -30, 242, 270] }),
    badge: use<floorbadge>('prefab/artifact/floorbadge', { box: [176, 66, 140, 158] }),
    ink: inkPlate({ box: [-10, 230, 340, 52] }),
    text_name: text('name', { box: [30, 236, 260, 40], font: 28 }),
    text_days: text('tiny', { box: [10, 278, 300, 30], font: 22 }),
    node_closes: node({ box: [40, 314, 240, 36], inner: { ground: plate({ size: [240, 36] }) } }),
    text_closes: text('gain', { in: 'node_closes', size: [220, 30], font: 21 }),
    node_explore: node({ box: [40, 354, 260, 44], inner: { ground: plate({ size: [260, 44] }) } }),
    node_chest: node({ in: 'node_explore', at: [-130, 0], inner: { chest: sign('open_treasure_chest', { size: [56, 56] }) } }),
    text_explore: text('tiny', { in: 'node_explore', at: [10, 0], size: [212, 32], font: 21 }),
    point: redPoint({ box: [310, 72, 0, 0] }),
  },
  { size: [320, 392], components: { Button: { zoom: 1.04 }, artifactcopyitem: {} } },
);
