// The templates of tabs, for the layouts of both rows.
import type { AnySpec } from '../../engine';
import { C } from '../../rules/colours';
import { picture, sign, text } from '../kit';

const size = [160, 62] as const;
const look = (name: 'tab' | 'tab_on', color: string): AnySpec => {
  const ground = picture(`ui/kit/${name}`, { size });
  return {
    ...ground,
    components: { Sprite: { ...ground.components.Sprite, type: 'sliced' } },
    inner: { text: text('body', { size: [140, 54], color, font: 26 }) },
  };
};

/** A tab in its two looks. */
export const tabCell = (): AnySpec => ({
  place: { size, active: false },
  components: { Button: { zoom: 1 } },
  inner: { node_nor: look('tab', C.lightSoft), node_sel: look('tab_on', C.onGold), lock: sign('padlock', { at: [-72, 23], size: [24, 24], active: false }) },
});
