// Runs on whatever Node version the machine has. The scripts run on the one that comes with the packages.
const {spawn} = require('child_process');
const fs = require('fs');
const path = require('path');

const takeTurn = require('./takeTurn');

const root = path.join(__dirname, '..');
const bin = path.join(root, 'node_modules', '.bin');
process.chdir(root);
// Some containers set it to "production", and npm would leave out the packages that build and test the app.
delete process.env.NODE_ENV;

// npm writes it at the end of an installation.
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
  // "npm ci" deletes all packages first, but another process may be using a complete installation.
  const command = fs.existsSync(installedList) ? 'install' : 'ci';
  // Without "--no-save" older versions of npm remove fields from package-lock.json.
  const options = ['--no-save', '--no-audit', '--no-fund', '--loglevel=error'];
  const npm = spawn('npm', [command, ...options], {
    // Other terminals wait until this socket closes: also for npm, if only this process is killed.
    stdio: ['inherit', 'inherit', 'inherit', turn.descriptor()],
    // In a process group of its own, so that `giveUp` also ends the programs that npm has started.
    detached: true,
  });
  const giveUp = () => {
    // After a milder signal npm would go on writing.
    process.kill(-npm.pid, 'SIGKILL');
    // Otherwise the next start would take a half-written package for a complete one.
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
    // Keeps the tools from sending usage data and from contacting servers on the internet.
    DO_NOT_TRACK: '1',
    EXPO_NO_TELEMETRY: '1',
    EXPO_OFFLINE: '1',
    // Without it Expo downloads a debugger from GitHub and announces itself to the local network.
    EXPO_UNSTABLE_HEADLESS: '1',
    // Without it Node warns at each start that it has recognised the scripts as ES modules by their syntax.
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
    // Another terminal has installed the packages meanwhile.
    turn.end();
    start();
  });
