// The game in a browser.
import { startBrowser } from './engine';
import { start } from './start';

/** Shown when the browser has no WebGL. The game can't draw its own texts then, so the page shows these. */
const NO_WEBGL = [
  '这个浏览器没有开启 WebGL，游戏画不出来。请在浏览器设置里打开硬件加速，或者换一个浏览器。',
  "The game needs WebGL, and this browser doesn't offer it. Switch on hardware acceleration in its settings, or try another browser.",
];

function hasWebGL(): boolean {
  const canvas = document.createElement('canvas');
  const gl = canvas.getContext('webgl2') ?? canvas.getContext('webgl');
  gl?.getExtension('WEBGL_lose_context')?.loseContext();
  return !!gl;
}

if (hasWebGL()) {
  await startBrowser({ bundles: './bundles/' });
  start();
} else {
  document.body.append(Object.assign(document.createElement('p'), { role: 'alert', textContent: NO_WEBGL.join('\n\n') }));
}
