// A hero's name, always in the colour of his quality.
import type { Label } from '../engine';
import { commondefine as D } from '../foundation/commondefine';
import type { petdata } from './petdata';

const COLOURS = { dark: D.QUALITY_COLOR_2, paper: D.QUALITY_COLOR_1 } as const;

export function showName(label: Label, hero: petdata, ground: keyof typeof COLOURS = 'dark'): void {
  label.text = hero.getBase().name;
  label.color = (COLOURS[ground] as Readonly<Record<string, string>>)[`COLOR_${hero.getQuality() || 1}`]!;
}
