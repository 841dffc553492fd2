// The description of a hero or a foe. Skills are short lines of code: see skillcode.ts.
import type { Job } from '../../src/rules/fighters';
import type { Look } from '../art/figures/look';
import type { Text } from '../schema';

interface Skill {
  readonly name: Text;
  readonly does: string;
}
interface Fighter {
  /** Row of table pet. */
  readonly id: number;
  readonly name: Text;
  /** 1 Pine, 2 Flame, 3 Tide, 4 Moon. */
  readonly camp: number;
  readonly job: Job;
  readonly normal: Skill;
  readonly big: Skill;
}

export interface Hero extends Fighter {
  /** His base quality: 3, 4 or 5. */
  readonly quality: number;
  /** What his hands hold, in words of the skills: 'saber + dagger'. */
  readonly weapon: string;
  /** The register of his voice (audio/voice.ts); empty for a silent one. */
  readonly voice: string;
  readonly story: Text;
  readonly says: readonly [Text, Text];
  /** What awakening adds to the Basic Skill (n …) or the Ultimate (b …). */
  readonly awakened?: string;
  /** His Keepsake, and what its stars add: amounts for 1, 3 and 5 stars. */
  readonly keepsake?: Skill;
  readonly look: Look;
}

export interface Foe extends Fighter {
  readonly rank: 'common' | 'elite' | 'boss';
  /** The kind of place where he is at home. */
  readonly belongs: string;
  readonly about: Text;
  readonly look: Look;
  /** Icon, where a beast has no face for a portrait. */
  readonly picture?: { readonly icon: string; readonly material: string; readonly size: number };
}
export const isHero = (who: Hero | Foe): who is Hero => 'weapon' in who;
