/*
 * Checks the types without writing any output; a `tsc` that ends without a status counts as
 * failed.
 */
import {spawnSync} from 'child_process';

const {status} = spawnSync('tsc', ['--noEmit', ...process.argv.slice(2)], {stdio: 'inherit'});
process.exitCode = status ?? 1;
