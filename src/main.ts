// The game in a browser. With ?stepped in the address time stands still, and window.steps moves it: for tests and pictures.
import { startBrowser } from './engine';
import { start } from './start';

const isStepped = new URLSearchParams(location.search).has('stepped');
const steps = await startBrowser({ bundles: './bundles/', isStepped });
if (isStepped) Object.assign(window, { steps });
start();
