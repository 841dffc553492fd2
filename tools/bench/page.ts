// The game in a browser, with the browser's own gauges on it.
import type { Browser, CDPSession } from 'playwright-core';
import { sumBy } from '../../src/rules/maths';
import { GamePage } from '../gamepage';
import { tell } from './report';

/** Keeps all draw calls but fills no pixels: a machine without a graphics card would spend minutes on that. */
const skipPixels = ({ page }: GamePage): Promise<void> =>
  page.evaluate(() => {
    const gl = document.querySelector('canvas')!.getContext('webgl2')!;
    gl.enable(gl.RASTERIZER_DISCARD);
  });

/** Measures a game page's processor time and memory through the browser's DevTools protocol. */
export class Gauges {
  private constructor(
    readonly game: GamePage,
    private readonly tools: CDPSession,
  ) {}

  /** Opens the game and logs in to the main scene. */
  static async enter(browser: Browser, port: number, account: string): Promise<Gauges> {
    const game = await GamePage.open(browser, port, { account });
    await skipPixels(game);
    await game.enter();
    const tools = await game.page.context().newCDPSession(game.page);
    await tools.send('Performance.enable');
    return new Gauges(game, tools);
  }

  /** Milliseconds that the page's thread works meanwhile, collecting garbage included. Unlike the clock, that doesn't count other programs. */
  async work(run: () => Promise<unknown>): Promise<number> {
    const worked = async () => (await this.tools.send('Performance.getMetrics')).metrics.find(({ name }) => name === 'ThreadTime')!.value * 1000;
    const before = await worked();
    await run();
    return (await worked()) - before;
  }

  /** The parts of that work that are script, with all that it calls, and the collecting of garbage; the rest is the browser's own, like its network and these gauges. */
  async script(run: () => Promise<unknown>): Promise<{ own: number; collecting: number }> {
    await this.tools.send('Profiler.enable');
    await this.tools.send('Profiler.start');
    const ms = await this.work(run);
    const { nodes } = (await this.tools.send('Profiler.stop')).profile;
    await this.tools.send('Profiler.disable');
    const [idle, program, collector] = ['(idle)', '(program)', '(garbage collector)'].map(name =>
      sumBy(nodes, ({ callFrame, hitCount = 0 }) => (callFrame.functionName === name ? hitCount : 0)),
    );
    const all = sumBy(nodes, ({ hitCount = 0 }) => hitCount);
    const each = ms / Math.max(1, all - idle);
    return { own: each * (all - idle - program - collector), collecting: each * collector };
  }

  /** Bytes that the script allocates meanwhile, whether they are collected or not. */
  async garbage(run: () => Promise<unknown>): Promise<number> {
    await this.tools.send('HeapProfiler.startSampling', {
      samplingInterval: 2048,
      includeObjectsCollectedByMajorGC: true,
      includeObjectsCollectedByMinorGC: true,
    });
    await run();
    const { head } = (await this.tools.send('HeapProfiler.stopSampling')).profile;
    const bytes = (node: typeof head): number => node.children.reduce((sum, child) => sum + bytes(child), node.selfSize);
    return bytes(head);
  }

  /** Bytes that the script holds on to: its objects and their buffers. */
  async heap(): Promise<number> {
    await this.tools.send('HeapProfiler.collectGarbage');
    const { usedSize, backingStorageSize } = await this.tools.send('Runtime.getHeapUsage');
    return usedSize + backingStorageSize;
  }

  /** Closes the page. An error in it fails the benchmark, since its figures would mean nothing. */
  async close(): Promise<void> {
    const errors = new Set(this.game.errors);
    if (errors.size) tell('errors in the page', [...errors].join('\n'), false);
    await this.game.page.context().close();
  }
}
