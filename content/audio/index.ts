// The sounds of the game, all computed: instruments, a score player, a mixer. The asset build encodes them. README.md tells how to write new ones.
import { RATE, type Wave } from './basics';
import { play } from './play';
import type { Score } from './score';

/** A list of samples from -1 to 1 for each channel, one or two. */
export interface Sound {
  channels: readonly Wave[];
  /** Samples a second. */
  rate: number;
  /** Whether the sound loops. */
  isLoop: boolean;
}

type Effects = Readonly<Record<string, () => Wave[]>>;
/** audio/ui/click is the entry click of effects/ui.ts, or of a feature's own file effects/ui/NAME.ts. */
const effects = import.meta.glob<Effects | undefined>('./effects/**/*.ts', { eager: true, import: 'default' });
/** One file a track: audio/scene/guaji is scenes/guaji.ts. */
const scores = import.meta.glob<Score | undefined>('./scenes/*.ts', { eager: true, import: 'default' });

const sounds = new Map<string, { source: string; make(): Sound }>();
function add(path: string, source: string, make: () => Sound) {
  const other = sounds.get(path)?.source;
  if (other) throw new Error(`content/audio${other.slice(1)} and content/audio${source.slice(1)} both make ${path}`);
  sounds.set(path, { source, make });
}
const nameOf = (file: string) => file.split('/')[2].replace('.ts', '');
for (const [file, all = {}] of Object.entries(effects))
  for (const [name, make] of Object.entries(all)) add(`audio/${nameOf(file)}/${name}`, file, () => ({ channels: make(), rate: RATE, isLoop: false }));
for (const [file, score] of Object.entries(scores))
  if (score) add(`audio/scene/${nameOf(file)}`, file, () => ({ channels: play(score), rate: RATE, isLoop: true }));

/** All sounds that there are. */
export const paths = (): string[] => [...sounds.keys()];
export const sound = (path: string): Sound | undefined => sounds.get(path)?.make();
/** The file that makes it, so that the build can tell which sounds a change may have touched. */
export const sourceOf = (path: string): string => sounds.get(path)!.source;
