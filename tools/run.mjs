// First step of every command: node tools/run.mjs start. Only looks whether this Node.js will do, in words that old ones understand, too.
const [major, minor] = process.versions.node.split('.').map(Number);
if (major < 20 || (major === 20 && minor < 19)) {
  console.error(`This needs Node.js 20.19 or newer; here is ${process.versions.node}.`);
  process.exit(1);
}
// the only one for which SQLite's package has a Windows build
if (process.platform === 'win32' && process.arch !== 'x64') {
  console.error(`On Windows this needs the x64 build of Node.js; here is the one for ${process.arch}.`);
  process.exit(1);
}
import('./launch.mjs');
