// The door to every npm command. It runs on whatever Node the machine has, installs what is missing, and hands over to
// the Node that comes with the packages: node scripts/run.js <name> [arguments]
const {spawn, spawnSync} = require('child_process');
const fs = require('fs');
const path = require('path');

const root = path.join(__dirname, '..');
const bin = path.join(root, 'node_modules', '.bin');
process.chdir(root);

const packages = file => {
  try {
    return JSON.parse(fs.readFileSync(file, 'utf8')).packages;
  } catch {
    return {};
  }
};

function isInstalled() {
  const installed = packages('node_modules/.package-lock.json');
  return Object.entries(packages('package-lock.json')).every(
    ([name, {version, optional}]) =>
      !name || optional || (installed[name]?.version === version && fs.existsSync(name)),
  );
}

if (!isInstalled()) {
  console.log('Installing packages: about a minute, this once.');
  // Only an empty folder is laid out anew: somebody may be working with what is there.
  const command = fs.existsSync('node_modules') ? 'install' : 'ci';
  const options = ['--no-audit', '--no-fund', '--loglevel=error'];
  const {status} = spawnSync('npm', [command, ...options], {stdio: 'inherit'});
  if (status !== 0) {
    console.error('The packages could not be installed; the lines above say why.');
    process.exit(1);
  }
}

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
const child = spawn(path.join(bin, 'node'), [path.join(__dirname, `${name}.ts`), ...rest], {
  stdio: 'inherit',
  env,
});
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => child.kill(signal));
child.on('exit', code => process.exit(code ?? 1));
