// What worker threads do for the build: draw, cut fonts, render sounds. An error in one picture or sound doesn't stop the others.
import { parentPort, workerData } from 'node:worker_threads';
import { deflateSync, inflateSync } from 'node:zlib';
import type * as Art from '../../content/art';
import type * as Audio from '../../content/audio';
import { Cache } from './cache';
import { type Cutting, drawCutting, drawSkeleton, packSheets, placeholder, placeholderFigure } from './draw';
import { cutFont } from './fonts';
import { type Look, lookOf, missingLook } from './looks';
import { encodeSound } from './sounds';

const { art: artFile, audio: audioFile, steps } = workerData as Record<'art' | 'audio' | 'steps', string>;
const loadArt = () => import(/* @vite-ignore */ artFile) as Promise<typeof Art>;
const loadAudio = () => import(/* @vite-ignore */ audioFile) as Promise<typeof Audio>;
const cache = new Cache(steps);

/** source: the file of the art that draws it; without one, a placeholder is wanted. */
type Wanted = Look & { path: string; source?: string };

const codeOf = (path: string) => path.slice(path.lastIndexOf('/') + 1);

/** The size of a group from which each picture is cached by itself, so that a new one doesn't have all others drawn again. */
const CROWD = 8;

const tasks = {
  /** For each file of the art: the paths that it asks for itself, and patterns of those that it may draw. */
  async offers() {
    return Object.entries((await loadArt()).SOURCES).map(([source, { paths = [], draws = [], moves = {}, figure } = {}]) => {
      const figures = figure ? [/^spine\//] : Object.keys(moves).map(code => new RegExp(`^spine/.*\\b${code}$`));
      return { source, paths, patterns: [...draws.map(([pattern]) => pattern), ...figures] };
    });
  },
  /** The fingerprint of each path in one file of the art: null when the file doesn't draw it, or the message of an error that it has thrown. */
  async describe(source: string, paths: readonly string[]) {
    const { SOURCES, pictureIn, skeletonIn } = await loadArt();
    return paths.map(path => {
      try {
        const found = path.startsWith('spine/') ? skeletonIn(SOURCES[source], codeOf(path)) : pictureIn(SOURCES[source], path);
        return found ? lookOf(found) : null;
      } catch (error) {
        return String(error);
      }
    });
  },
  describeMissing: missingLook,
  /** Draws the pictures of a group onto sheets. drawing: a key that changes with the code that draws. */
  async sheets(members: readonly Wanted[], drawing: string, isDraft: boolean) {
    const { SOURCES, pictureIn } = await loadArt();
    const [{ scale }] = members;
    const failed: Record<string, string> = {};
    const cuttings: [string, Cutting][] = [];
    for (const { path, source, look } of members) {
      const draw = () => drawCutting(source ? pictureIn(SOURCES[source], path)! : placeholder, scale);
      try {
        cuttings.push([path, members.length < CROWD ? draw() : await kept([drawing, look, scale], draw)]);
      } catch (error) {
        // what the disk refuses is no fault of the picture, which would be remembered
        if ((error as NodeJS.ErrnoException).syscall) throw error;
        failed[path] = String(error);
        cuttings.push([path, drawCutting(placeholder, scale)]);
      }
    }
    return { sheets: await packSheets(cuttings, scale, isDraft), failed };
  },
  async skeleton({ path, source }: Wanted) {
    const { SOURCES, skeletonIn } = await loadArt();
    try {
      return { ...(await drawSkeleton(path, source ? skeletonIn(SOURCES[source], codeOf(path))! : placeholderFigure)), failed: '' };
    } catch (error) {
      return { ...(await drawSkeleton(path, placeholderFigure)), failed: String(error) };
    }
  },
  /** Each sound with the file that makes it. */
  async sounds() {
    const { paths, sourceOf } = await loadAudio();
    return paths().map(path => ({ path, source: sourceOf(path) }));
  },
  async sound(path: string) {
    const { sound } = await loadAudio();
    try {
      return { ...(await encodeSound(sound(path)!)), failed: '' };
    } catch (error) {
      return { ...(await encodeSound({ channels: [new Float32Array(2205)], rate: 22050, isLoop: false })), failed: String(error) };
    }
  },
  cutFont,
};
export type Tasks = typeof tasks;

async function kept(inputs: unknown, draw: () => Cutting): Promise<Cutting> {
  const packed = await cache.of('cuttings', inputs, () => {
    const cutting = draw();
    return { ...cutting, pixels: deflateSync(cutting.pixels, { level: 1 }) };
  });
  return { ...packed, pixels: inflateSync(packed.pixels) };
}

parentPort!.on('message', async ({ task, input }: { task: keyof Tasks; input: never[] }) => {
  try {
    parentPort!.postMessage({ result: await (tasks[task] as (...input: never[]) => unknown)(...input) });
  } catch (error) {
    // an error loses its code on the way
    parentPort!.postMessage({ error, code: (error as NodeJS.ErrnoException).code });
  }
});
