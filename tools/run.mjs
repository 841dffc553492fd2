// First step of every command: node tools/run.mjs start. Only looks whether Node.js is new enough, in words that old ones understand, too.
const [major, minor] = process.versions.node.split('.').map(Number);
if (major < 20 || (major === 20 && minor < 19)) {
  console.error(`This needs Node.js 20.19 or newer; here is ${process.versions.node}.`);
  process.exit(1);
}
import('./launch.mjs');
