/*
 * Runs the project's checks one after another and ends with a single count of passes and failures.
 * A failed step does not stop the later ones; it only makes the exit code 1. Steps whose tool
 * writes a JSON report are counted test by test from that file, the others as one each.
 */
import { spawn, spawnSync } from 'node:child_process';
import { mkdirSync, readFileSync } from 'node:fs';
import { installChromium } from './chromium.mjs';
import { prepare, root } from './packages.mjs';

prepare();
// Set before any step starts, because the children inherit this environment.
process.env.CHROMIUM_PATH = installChromium();

const reports = `${root}/test-results`;
mkdirSync(reports, { recursive: true });

const steps = [
  { name: 'Format and lint', command: ['biome', 'ci', '--diagnostic-level=warn', '.'] },
  { name: 'Types', command: ['tsc', '--noEmit'] },
  {
    name: 'Unit tests',
    command: ['jest', '--ci', '--json', `--outputFile=${reports}/unit.json`],
    count: () => countUnitTests(readReport('unit.json')),
  },
  {
    name: 'Tables and money after 300 faults',
    command: [
      ...'tsx --tsconfig soak/tsconfig.json soak/run.ts --faults 300 --seed'.split(' '),
      `${seedOfCommit()}`,
    ],
  },
  { name: 'Web bundle', command: ['tsx', 'scripts/build.ts', 'web'] },
  { name: 'Android bundle', command: ['tsx', 'scripts/build.ts', 'android'] },
  { name: 'Android bundle, played and paid with', command: ['tsx', 'bench/run.ts', 'phone'] },
  {
    name: 'Journeys',
    command: ['playwright', 'test'],
    count: () => countJourneys(readReport('journeys.json')),
  },
];

const total = { passed: 0, failed: 0 };
for (const { name, command, count } of steps) {
  const began = Date.now();
  console.log(`\n── ${name}`);
  const succeeded = await run(command);
  // Without count, success is worth one pass. Failure gives 0 and 0 here, and the next sum turns
  // it into one failed: max(0, 1).
  const { passed, failed } = count?.() ?? { passed: Number(succeeded), failed: 0 };
  total.passed += passed;
  // A step that fails without naming a failed test still is one.
  total.failed += Math.max(failed, Number(!succeeded));
  console.log(
    `${name}: ${succeeded ? 'passed' : 'FAILED'} in ${Math.round((Date.now() - began) / 1000)} s`,
  );
}
const shaky = findShaky(readReport('journeys.json'));
if (shaky.length > 0) console.log(`\nPassed only at a second try:\n${shaky.join('\n')}`);
console.log(`\n${total.passed} passed, ${total.failed} failed`);
process.exit(total.failed > 0 ? 1 : 0);

function run([tool, ...args]) {
  return new Promise((resolve) => {
    const child = spawn(`${root}/node_modules/.bin/${tool}`, args, {
      cwd: root,
      stdio: 'inherit',
    });
    // A tool that cannot be started emits error, perhaps without an exit, so the promise would
    // otherwise stay open.
    child.on('error', () => resolve(false));
    child.on('exit', (code) => resolve(code === 0));
  });
}

/**
 * Each commit meets other faults, and the same one always the same: what fails can be played again, and
 * does not go away by itself.
 */
function seedOfCommit() {
  // The hash is of the tree, so commits with equal content share a seed. Its seven hex digits are
  // read as a number: 00000ff gives 255. Without a readable hash parseInt yields NaN, and the
  // fixed seed steps in.
  const { stdout } = spawnSync('git', ['rev-parse', '--short=7', 'HEAD^{tree}'], { cwd: root });
  return Number.parseInt(stdout ?? '', 16) || 14;
}

function readReport(file) {
  try {
    return JSON.parse(readFileSync(`${reports}/${file}`, 'utf8'));
  } catch {
    // A report that is absent or broken counts as no tests; the step's exit code still tells of
    // the failure.
    return undefined;
  }
}

function countUnitTests(report) {
  return { passed: report?.numPassedTests ?? 0, failed: report?.numFailedTests ?? 0 };
}

function countJourneys(report) {
  // Flaky journeys passed in the end, so 10 expected, 2 flaky and 1 unexpected make 12 passed and
  // 1 failed.
  const { expected = 0, flaky = 0, unexpected = 0 } = report?.stats ?? {};
  return { passed: expected + flaky, failed: unexpected };
}

/** A journey that has to be played twice hides a race. Each group of journeys may hold others. */
function findShaky({ suites = [], specs = [] } = {}) {
  const names = specs
    .filter(({ tests }) => tests.some(({ status }) => status === 'flaky'))
    .map(({ file, line, title }) => `  e2e/${file}:${line} › ${title}`);
  // Suites nest, so the same function gathers each level; the defaults let it take a missing
  // report or a suite without specs.
  return [...names, ...suites.flatMap(findShaky)];
}
