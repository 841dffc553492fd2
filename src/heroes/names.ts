// A hero's name, always in the colour of his quality.
import type { Label } from '../engine';
import { type Ground, qualityColour } from '../foundation/qualitycolour';
import type { petdata } from './petdata';

export function showName(label: Label, hero: petdata, ground: Ground = 'dark'): void {
  label.text = hero.getBase().name;
  label.color = qualityColour(hero.getQuality(), ground);
}
