// The door to every npm command. It runs on whatever Node the machine has, installs what is missing, and hands over to
// the Node that comes with the packages: node scripts/run.js <name> [arguments]
const {spawn} = require('child_process');
const fs = require('fs');
const path = require('path');

const takeTurn = require('./takeTurn');

const root = path.join(__dirname, '..');
const bin = path.join(root, 'node_modules', '.bin');
process.chdir(root);
// Some containers set it to "production", and npm would leave out the packages that build and test.
delete process.env.NODE_ENV;

// npm writes this list last.
const installedList = 'node_modules/.package-lock.json';
const node = path.join(bin, 'node');

const packages = file => {
  try {
    return JSON.parse(fs.readFileSync(file, 'utf8')).packages;
  } catch {
    return {};
  }
};

function isInstalled() {
  const installed = packages(installedList);
  return (
    fs.existsSync(node) &&
    Object.entries(packages('package-lock.json')).every(
      ([name, {version, optional}]) =>
        !name || optional || (installed[name]?.version === version && fs.existsSync(name)),
    )
  );
}

function fail(message) {
  console.error(message);
  process.exit(1);
}

function install(turn) {
  console.log('Installing packages: about a minute, this once.');
  // Only what never was complete is laid out anew: somebody may be working with what is there.
  const command = fs.existsSync(installedList) ? 'install' : 'ci';
  // Older versions of npm would leave fields out of package-lock.json.
  const options = ['--no-save', '--no-audit', '--no-fund', '--loglevel=error'];
  const npm = spawn('npm', [command, ...options], {
    // If only this process is killed, npm writes on, and the other terminals must wait for it.
    stdio: ['inherit', 'inherit', 'inherit', turn.descriptor()],
    // In a group of its own, so that it ends together with the programs it has started.
    detached: true,
  });
  const giveUp = () => {
    // Asked to stop, npm writes on unseen, and half a package passes for a whole one later.
    process.kill(-npm.pid, 'SIGKILL');
    fs.rmSync(installedList, {force: true});
    turn.end();
    process.exit(1);
  };
  const signals = ['SIGINT', 'SIGTERM', 'SIGHUP'];
  for (const signal of signals) process.on(signal, giveUp);
  npm.on('error', ({message}) => fail(`npm could not be started: ${message}`));
  npm.on('exit', status => {
    turn.end();
    for (const signal of signals) process.off(signal, giveUp);
    if (status !== 0) fail('The packages could not be installed; the lines above say why.');
    if (!fs.existsSync(node))
      fail(
        'npm ran no install scripts here, and the package "node" gets its program by one. ' +
          'Bring it, then start again:\n  npm rebuild node --ignore-scripts=false',
      );
    start();
  });
}

function start() {
  const [name, ...rest] = process.argv.slice(2);
  const env = {
    ...process.env,
    PATH: bin + path.delimiter + process.env.PATH,
    // Nothing asks or tells anybody outside.
    DO_NOT_TRACK: '1',
    EXPO_NO_TELEMETRY: '1',
    EXPO_OFFLINE: '1',
    // Without it Expo downloads a debugger from GitHub and announces itself to the local network.
    EXPO_UNSTABLE_HEADLESS: '1',
    // The scripts are modules by their syntax; Node need not say so each time.
    NODE_OPTIONS: `${process.env.NODE_OPTIONS ?? ''} --disable-warning=MODULE_TYPELESS_PACKAGE_JSON`.trim(),
  };
  const child = spawn(node, [path.join(__dirname, `${name}.ts`), ...rest], {
    stdio: 'inherit',
    env,
  });
  for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => child.kill(signal));
  child.on('exit', code => process.exit(code ?? 1));
}

if (isInstalled()) start();
else
  takeTurn(turn => {
    if (!isInstalled()) return install(turn);
    // Another terminal has just installed them.
    turn.end();
    start();
  });
