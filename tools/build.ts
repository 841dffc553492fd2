// npm run build: brings dist up to date. Fails on every picture, text, sound or layout that is named but doesn't exist.
// With --draft it finds the same and is quicker: pictures, fonts and code are not compressed tightly.
import { buildAll } from './build/all';

const begin = performance.now();
const { problems } = await buildAll({ isDraft: process.argv.includes('--draft') });
for (const problem of problems) console.error(problem);
console.log(`Built in ${((performance.now() - begin) / 1000).toFixed(1)} s${problems.length ? `, ${problems.length} things missing or wrong` : ''}`);
if (problems.length) process.exitCode = 1;
