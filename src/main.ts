// The game in a browser.
import { startBrowser } from './engine';
import { start } from './start';

await startBrowser({ bundles: './bundles/' });
start();
