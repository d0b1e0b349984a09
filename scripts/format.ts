import {spawnSync} from 'child_process';

const {status} = spawnSync('prettier', ['--write', '.'], {stdio: 'inherit'});
process.exitCode = status ?? 1;
