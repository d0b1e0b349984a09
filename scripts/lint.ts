import {spawnSync} from 'child_process';

const options = ['--max-warnings', '0', '--cache', '--cache-location', 'node_modules/.cache/eslint/'];
const {status} = spawnSync('eslint', ['.', ...options, ...process.argv.slice(2)], {stdio: 'inherit'});
process.exitCode = status ?? 1;
