// npm run build: brings dist up to date. Fails on every name that nothing stands behind; --lenient only tells.
import { buildAll } from './build/all';

const begin = performance.now();
const problems = await buildAll();
for (const problem of problems) console.error(problem);
console.log(`Built in ${((performance.now() - begin) / 1000).toFixed(1)} s${problems.length ? `, ${problems.length} things missing or wrong` : ''}`);
if (problems.length && !process.argv.includes('--lenient')) process.exitCode = 1;
