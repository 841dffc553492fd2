// The sounds of the game, all computed: instruments, a score player, a mixer. The asset build encodes them. README.md tells how to write new ones.
import { RATE, type Wave } from './basics';
import monster from './effects/monster';
import pet from './effects/pet';
import skill from './effects/skill';
import ui from './effects/ui';
import { play } from './play';
import type { Score } from './score';

/** A list of samples from -1 to 1 for each channel, one or two. */
export interface Sound {
  channels: readonly Wave[];
  /** Samples a second. */
  rate: number;
  /** Runs round and round. */
  isLoop: boolean;
}

const effects: Readonly<Record<string, Readonly<Record<string, () => Wave[]>>>> = { monster, pet, skill, ui };
/** One file a track: audio/scene/guaji is scenes/guaji.ts. */
const scores = import.meta.glob<Score>('./scenes/*.ts', { eager: true, import: 'default' });

const sounds = new Map<string, () => Sound>();
for (const [folder, all] of Object.entries(effects))
  for (const [name, make] of Object.entries(all)) sounds.set(`audio/${folder}/${name}`, () => ({ channels: make(), rate: RATE, isLoop: false }));
for (const [file, score] of Object.entries(scores))
  sounds.set(`audio/scene/${file.slice('./scenes/'.length, -'.ts'.length)}`, () => ({ channels: play(score), rate: RATE, isLoop: true }));

/** All sounds that there are. */
export const paths = (): string[] => [...sounds.keys()];
export const sound = (path: string): Sound | undefined => sounds.get(path)?.();
