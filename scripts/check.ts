/*
 * Runs the project's checks as separate processes, prints one line for each and sums up their
 * tests. The quick checks run side by side, then the browser flows alone, then the builds if asked
 * for. Each step's result comes from its exit code and, where it has one, from a report that the
 * command wrote. Failed flows are also gathered in `failedFlows`, for a command that plays them
 * again, and any failure makes the exit code 1.
 */
import {spawn} from 'child_process';
import {mkdirSync, readFileSync, rmSync} from 'fs';

interface Counts {
  passed: number;
  failed: number;
}

interface Step {
  name: string;
  command: string;
  env?: Record<string, string>;
  /** Without it the step counts as one test. */
  counts?: () => Counts;
  /** Shows stderr at once. All other output is shown only if the step fails. */
  showsProgress?: boolean;
}

const reports = 'dist/reports';
const report = (name: string) => JSON.parse(readFileSync(`${reports}/${name}.json`, 'utf8'));

interface Suite {
  specs: {ok: boolean; file: string; line: number}[];
  suites?: Suite[];
}

/**
 * Suites may be nested to any depth, so the function calls itself for the inner ones and returns
 * one flat list of places such as `a.spec.ts:12`.
 */
const failedIn = ({specs, suites = []}: Suite): string[] => [
  ...specs.filter(({ok}) => !ok).map(({file, line}) => `${file}:${line}`),
  ...suites.flatMap(failedIn),
];
/**
 * A set, because the same place may fail more than once, for example in several projects. It is
 * filled as a side effect of the flows' `counts`.
 */
const failedFlows = new Set<string>();

// A failed flow gets a second attempt, because one of hundreds may fail by chance on a busy machine.
const flows: Step = {
  name: 'Browser flows',
  command: 'playwright test --retries=1 --reporter=dot,json,./scripts/flowProgress.ts',
  showsProgress: true,
  env: {PLAYWRIGHT_JSON_OUTPUT_NAME: `${reports}/flows.json`},
  counts: () => {
    const {stats, suites} = report('flows');
    for (const place of suites.flatMap(failedIn)) failedFlows.add(place);
    // A flaky test has failed at first and passed at the second attempt, so it counts as passed.
    return {passed: stats.expected + stats.flaky, failed: stats.unexpected};
  },
};

const checks: Step[] = [
  {name: 'Types', command: 'node scripts/typecheck.ts'},
  {name: 'Lint', command: 'node scripts/lint.ts'},
  {name: 'Formatting', command: 'prettier --check . --log-level warn --cache'},
  {
    name: 'Tests',
    command: `jest --ci --maxWorkers=75% --reporters=summary --json --outputFile=${reports}/jest.json`,
    counts: () => {
      const {numPassedTests, numFailedTests, numRuntimeErrorTestSuites} = report('jest');
      // A test file that crashes while loading has no failed tests of its own, so it is added here
      // as one failure.
      return {passed: numPassedTests, failed: numFailedTests + numRuntimeErrorTestSuites};
    },
  },
];

const builds: Step[] = [
  {
    name: 'Android bundle',
    command: 'expo export --platform android --output-dir dist/android',
    env: {NORVEL_SETTINGS: process.env.NORVEL_SETTINGS ?? 'settings.example.json'},
  },
  {name: 'Android project', command: 'node scripts/checkAndroidProject.ts'},
  {name: 'Android app', command: 'node scripts/checkOnPhone.ts'},
];

async function run({name, command, env, counts, showsProgress}: Step): Promise<Counts> {
  const began = Date.now();
  // Split at each single space and run without a shell, so no argument may contain a space and
  // quotes have no effect.
  const [program, ...args] = command.split(' ');
  const child = spawn(program, args, {
    stdio: ['ignore', 'pipe', showsProgress ? 'inherit' : 'pipe'],
    env: {...process.env, ...env},
  });
  let output = '';
  for (const stream of [child.stdout, child.stderr])
    stream?.setEncoding('utf8').on('data', text => (output += text));
  // The message of a program that can't be started joins the output, which a failed step prints.
  // Waiting for `close` rather than `exit` lets both streams end first, so no output is lost.
  const code = await new Promise<number | null>(resolve => {
    child.on('error', error => (output += error.message)).on('close', resolve);
  });

  const result = count(code, counts);
  if (result.failed) console.log(`\n${output.trim()}\n`);
  const seconds = ((Date.now() - began) / 1000).toFixed(1);
  console.log(
    `${result.failed ? '✗' : '✓'} ${name}: ${result.passed} passed, ${result.failed} failed (${seconds} s)`,
  );
  return result;
}

/** A step that exits with an error or has no passed test has failed, even if its report lists no failure. */
function count(code: number | null, counts?: () => Counts): Counts {
  const ended = code === 0 ? {passed: 1, failed: 0} : {passed: 0, failed: 1};
  try {
    // Exit code 1 with a report of 10 passed and none failed gives 10 passed and 1 failed. Exit
    // code 0 with no test passed gives 1 failed.
    const {passed, failed} = counts?.() ?? ended;
    return {passed, failed: Math.max(failed, ended.failed, passed ? 0 : 1)};
  } catch {
    // A report that is missing or can't be parsed ends here, so it counts as a failure instead of
    // stopping the other steps.
    return {passed: 0, failed: 1};
  }
}

const total: Counts = {passed: 0, failed: 0};
const add = (results: Counts[]) => {
  for (const {passed, failed} of results) {
    total.passed += passed;
    total.failed += failed;
  }
};

// Without this, a step that dies before writing its report would be counted by the one of an
// earlier run.
rmSync(reports, {recursive: true, force: true});
mkdirSync(reports, {recursive: true});
add(await Promise.all(checks.map(run)));
// Not together with the other checks, because the flows need the whole processor.
add([await run(flows)]);
if (process.argv.includes('--builds')) add(await Promise.all(builds.map(run)));

if (failedFlows.size)
  console.log(
    `\nPlay what failed again, with a trace of each step:\nnpx playwright test ${[...failedFlows].join(' ')} --trace=on`,
  );
console.log(`\n${total.passed} passed, ${total.failed} failed`);
// Set instead of calling `process.exit`, so that pending output is still written.
process.exitCode = total.failed ? 1 : 0;
