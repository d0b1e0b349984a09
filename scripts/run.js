// Every npm command starts here: node scripts/run.js <name> [arguments]. This file runs on whatever Node version the
// machine has. It installs the packages if any are missing, and then runs scripts/<name>.ts with the Node version
// that comes with the packages.
const {spawn} = require('child_process');
const fs = require('fs');
const path = require('path');

const takeTurn = require('./takeTurn');

const root = path.join(__dirname, '..');
const bin = path.join(root, 'node_modules', '.bin');
process.chdir(root);
// Some containers set NODE_ENV to "production". npm would then leave out the packages that build and test the app.
delete process.env.NODE_ENV;

// npm writes this list at the end of an installation. If it is missing, no installation has been completed.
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
  // "npm ci" deletes all packages first, so it is used only if no installation has been completed yet. Otherwise
  // another process may be working with the packages.
  const command = fs.existsSync(installedList) ? 'install' : 'ci';
  // Without "--no-save" older versions of npm remove fields from package-lock.json.
  const options = ['--no-save', '--no-audit', '--no-fund', '--loglevel=error'];
  const npm = spawn('npm', [command, ...options], {
    // While packages are being installed, the same commands in other terminals wait until a certain socket closes.
    // npm inherits this socket, so that they also wait if this process is killed and npm goes on installing.
    stdio: ['inherit', 'inherit', 'inherit', turn.descriptor()],
    // npm runs in a process group of its own, so that `giveUp` can end it together with the programs it has started.
    detached: true,
  });
  const giveUp = () => {
    // Kills npm at once, because after a milder signal it would go on writing in the background. Then deletes the
    // list of installed packages. Otherwise the next start would take a half-written package for a complete one.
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
    // These variables keep the tools from sending usage data and from contacting servers on the internet.
    DO_NOT_TRACK: '1',
    EXPO_NO_TELEMETRY: '1',
    EXPO_OFFLINE: '1',
    // Without this variable Expo downloads a debugger from GitHub and announces itself to the local network.
    EXPO_UNSTABLE_HEADLESS: '1',
    // Node recognises by their syntax that the scripts are ES modules, but prints a warning about it at each start.
    // This option turns the warning off.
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
    // Another terminal has installed the packages while this one was waiting.
    turn.end();
    start();
  });
