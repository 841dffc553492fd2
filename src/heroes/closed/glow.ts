import type { Node } from '../../engine';
import { fitGlow } from '../../foundation/uihelper';
import { showLight } from '../../widgets/icons/iconlights';

/** A rim of light around a button or a plate: gold for what can be done, green for what is done. */
export function showGlow(node: Node, isOn: boolean, colour: 'gold' | 'green' = 'gold'): void {
  showLight(node, colour, colour === 'gold' ? 'ui_button' : 'ui_button_4', isOn, light => fitGlow(light, node));
}
