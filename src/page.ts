// The game in a browser.
import { startBrowser } from './engine';
import { awaitFeatures } from './latecomers';
import { start } from './start';

function hasWebGL(): boolean {
  const canvas = document.createElement('canvas');
  const gl = canvas.getContext('webgl2') ?? canvas.getContext('webgl');
  gl?.getExtension('WEBGL_lose_context')?.loseContext();
  return !!gl;
}

/** What the page itself shows until the game's first scene does. */
const porch = document.getElementById('porch')!;
if (!hasWebGL()) porch.className = 'no-webgl';
// a browser that is too old has been told so by the page
else if (!porch.className) {
  await startBrowser({ bundles: './bundles/' });
  awaitFeatures();
  start(hasBegun => (hasBegun ? porch.remove() : (porch.className = 'lost')));
}
