// Runs the browser tests: node scripts/test-browser.mjs everyPage
// A busy machine can hold up a tap or an answer, so a file that fails gets a second try, with a fresh browser and server.
import { parseCLI, startVitest } from 'vitest/node';

const args = ['vitest', 'run', '--project=browser', '--maxWorkers=50%', ...process.argv.slice(2)];
const { filter, options } = parseCLI(args);

async function run(files) {
  process.exitCode = 0;
  const { state } = await startVitest('test', files, options);
  return state.getTestModules().filter((file) => !file.ok());
}

const failed = (await run(filter)).map(({ moduleId }) => moduleId);
if (failed.length) {
  console.log(['Second try:', ...failed].join('\n  '));
  await run(failed);
}
