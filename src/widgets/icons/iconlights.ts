// Lights that play on tiles of high quality and on what is chosen. Each is made on first need and then switched on and off.
import type { Node } from '../../engine';
import { type spinebase, spinemanager } from '../../foundation/spinemanager';

export const SHINES_FROM = 7;

/** Shows the effect of that code under a name of its own, or hides it. */
export function showLight(holder: Node, name: string, code: string, isOn: boolean, dress?: (light: spinebase) => void): void {
  holder.data.lights ??= {};
  const lights: Record<string, boolean> = holder.data.lights;
  const isNew = !(name in lights);
  if (isNew && !isOn) return;
  lights[name] = isOn;
  const known = holder.child(name) as spinebase | null;
  if (known) {
    const isPlaying = isOn && known.active;
    known.active = isOn;
    if (isPlaying) dress?.(known);
    else if (isOn) play(known, dress);
  } else if (isNew) {
    spinemanager.instance.createSpine(code, light => {
      if (!light) {
        delete lights[name]; // lost on the way: the next time it is asked for again
        return;
      }
      if (!holder.isValid) {
        light.destroy();
        return;
      }
      light.name = name;
      light.getSkeleton().batched = true; // a list shows dozens of the same light
      holder.addChild(light);
      light.active = lights[name]!;
      play(light, dress);
    });
  }
}
function play(light: spinebase, dress?: (light: spinebase) => void): void {
  dress?.(light);
  light.setAnimation(0, 'wait', true);
}

/** Shows the light of a high-quality tile, and the frame of a special one. */
export function showFrameLights(holder: Node, quality: () => number, isSpecial: boolean): void {
  // the quality is read again when the light has loaded: the icon may show another object by then
  showLight(holder, 'eft1', 'ui_frame2', quality() >= SHINES_FROM, light => light.setSkin(quality() === SHINES_FROM ? 'leve1' : 'leve2'));
  showLight(holder, 'eftFrame1', 'ui_00001', isSpecial);
}

/** Hides both; what marks the tile as chosen stands in the same holder and stays. */
export const hideFrameLights = (holder: Node): void => showFrameLights(holder, () => 0, false);

export const showGearLight = (holder: Node, quality: number): void => showLight(holder, 'eft_2', 'ui_tx_01', quality >= SHINES_FROM);
