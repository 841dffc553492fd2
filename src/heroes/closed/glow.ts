import type { Node } from '../../engine';
import { showLight } from '../../widgets/icons/iconlights';

/** The rim is drawn for a button of this size. */
const DRAWN = { width: 232, height: 64 };

/** A rim of light around a button or a plate: gold for what can be done, green for what is done. */
export function showGlow(node: Node, isOn: boolean, colour: 'gold' | 'green' = 'gold'): void {
  showLight(node, colour, colour === 'gold' ? 'ui_button' : 'ui_button_4', isOn, light => light.setScale(node.width / DRAWN.width, node.height / DRAWN.height));
}
