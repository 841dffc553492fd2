// What worker threads do for the build: draw, cut fonts, render sounds.
import { parentPort, workerData } from 'node:worker_threads';
import type * as Art from '../../content/art';
import type * as Audio from '../../content/audio';
import { hash } from './cache';
import { drawSheets, drawSkeleton, placeholder, placeholderFigure, SCALE } from './draw';
import { cutFont } from './fonts';
import { encodeSound } from './sounds';

const { art: artFile, audio: audioFile } = workerData as { art: string; audio: string };
let art: Promise<typeof Art> | undefined;
const loadArt = () => (art ??= import(/* @vite-ignore */ artFile));

const nameOf = (path: string) => path.slice(path.lastIndexOf('/') + 1);

const tasks = {
  async paths() {
    return (await loadArt()).paths();
  },
  /** Where each picture belongs and what it looks like, as a hash. */
  async describe(paths: readonly string[]) {
    const { picture } = await loadArt();
    return paths.map(path => {
      const found = picture(path);
      const { svg, border = '', group, scale = SCALE } = found ?? placeholder;
      return { svg: hash(svg + border), group, scale, missing: !found };
    });
  },
  /** The same for figures. */
  async describeFigures(paths: readonly string[]) {
    const { skeleton } = await loadArt();
    return paths.map(path => hash(JSON.stringify(skeleton(nameOf(path)) ?? placeholderFigure)));
  },
  async sheets(paths: readonly string[]) {
    const { picture } = await loadArt();
    return drawSheets(paths.map(path => [path, picture(path) ?? placeholder]));
  },
  async skeleton(path: string) {
    const { skeleton } = await loadArt();
    const found = skeleton(nameOf(path));
    return { ...(await drawSkeleton(path, found ?? placeholderFigure)), missing: !found };
  },
  async sounds() {
    return ((await import(/* @vite-ignore */ audioFile)) as typeof Audio).paths();
  },
  async sound(path: string) {
    return encodeSound(((await import(/* @vite-ignore */ audioFile)) as typeof Audio).sound(path)!);
  },
  cutFont,
};
export type Tasks = typeof tasks;

parentPort!.on('message', async ({ task, input }: { task: keyof Tasks; input: never[] }) => {
  try {
    parentPort!.postMessage({ result: await (tasks[task] as (...input: never[]) => unknown)(...input) });
  } catch (error) {
    parentPort!.postMessage({ error });
  }
});
