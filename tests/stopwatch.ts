// How long frames take and what is alive, for npm run bench and for tests that look for leaks. Runs inside the client, with or without a browser.
import { type Counters, counters, finger, Label, Node, type Steps, scene, screen } from '../src/engine';
import { hvlistview } from '../src/widgets/lists/hvlistview';

export interface Lap extends Counters {
  /** Script time of a frame in milliseconds, drawing included: the mean of the middle half, and the one that only a tenth exceeds. */
  usual: number;
  slow: number;
}

/** Waits for the GPU by reading a pixel. Otherwise the browser draws asynchronously, and holds up a later frame when it falls behind. */
function finishDrawing() {
  const gl = globalThis.document?.querySelector('canvas')?.getContext('webgl2');
  gl?.readPixels(0, 0, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, new Uint8Array(4));
}

/** Times so many frames. `frame` is what a player does in each. */
export async function lap(steps: Steps, frames = 240, frame: (at: number) => void = () => {}): Promise<Lap> {
  const times: number[] = [];
  for (let at = 0; at < frames; at++) {
    const begin = performance.now();
    frame(at);
    steps.step();
    steps.draw();
    times.push(performance.now() - begin);
    if (at % 4 < 3) continue;
    finishDrawing();
    await new Promise(done => setTimeout(done, 0)); // what is being loaded arrives
  }
  times.sort((a, b) => a - b);
  // a browser's clock counts in tenths of a millisecond: one frame alone tells little
  const middle = times.slice(frames >> 2, frames - (frames >> 2));
  return { usual: middle.reduce((sum, time) => sum + time) / middle.length, slow: times[Math.floor(frames * 0.9)], ...counters() };
}

/** The bytes that the textures take in the graphics card's memory. */
export const pictureBytes = (): number => screen.textures().reduce((bytes, pixels) => bytes + 4 * pixels, 0);

/** A finger pulls a list of so many rows up and down. */
export async function lapOfList(steps: Steps, rows = 10_000): Promise<Lap> {
  const node = scene.canvas.addChild(new Node('long list'));
  node.setSize(640, 900);
  node.add(hvlistview).setDelegate((_list, tag, index, cell) => {
    if (tag === 'COUNT_TAG') return rows;
    if (!cell.content) {
      cell.content = new Node('row');
      cell.content.add(Label);
      cell.itemSize = { width: 640, height: 80 };
    }
    cell.content.get(Label)!.text = `${index}`;
    return cell;
  });
  node.get(hvlistview)!.reload();
  const result = await lap(steps, 240, at => {
    const second = at % 60;
    const from = at % 120 < 60 ? -300 : 300;
    if (second === 0) finger.down(0, from);
    else if (second < 20) finger.move(0, from * (1 - second / 10));
    else if (second === 20) finger.up(0, -from);
  });
  node.destroy();
  steps.step();
  return result;
}
