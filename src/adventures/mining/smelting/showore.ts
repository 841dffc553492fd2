/*
 * Helpers that the mining views share to show an ore by its id: its animation, its name in the
 * colour of its quality, and the rewards it may hold.
 */
import type { Label, Node } from '../../../engine';
import { clientdb } from '../../../foundation/clientdb';
import { qualityColour } from '../../../foundation/qualitycolour';
import { animationOf, playEffect } from '../../../widgets/effects';
import { rewardcell } from '../../../widgets/icons/rewardcell';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { miningmanager } from '../miningmanager';

/** Shows a shimmering ore in a node, replacing the one before; id 0 empties the node. */
export function showOre(holder: Node, id: number): void {
  // The id last shown is kept on the node, so redrawing every second does not restart the
  // animation. A change destroys all children, so the holder must contain nothing else.
  if (holder.data.ore === id) return;
  holder.data.ore = id;
  holder.destroyAllChildren();
  const code = clientdb.instance.getBaseVoById_not_Clone('shenbingminingitem', id)?.spineCode;
  if (code) playEffect({ path: animationOf(code), clip: 'wait', loop: true, in: holder });
}

/**
 * An id without a row gives an empty name in the colour of quality 1.
 */
export function showOreName(label: Label, id: number): void {
  const row = clientdb.instance.getBaseVoById_not_Clone('shenbingminingitem', id);
  label.text = row?.name ?? '';
  label.color = qualityColour(row?.quality ?? 1);
}

/**
 * The list is filled with plain ids, one cell for each.
 */
export const showPossibleRewards = (list: hvlistview, ore: number): void =>
  list.show(miningmanager.instance.getPossibleRewards(ore), rewardcell, (cell, id) => cell.setData(id));
