import {readdirSync, readFileSync} from 'fs';
import path from 'path';

/**
 * Returns the files whose contents are made up until the university supplies its own. Each of these files has a
 * comment with "STAND-INS:".
 */
export const findStandIns = (folder: string): string[] =>
  readdirSync(folder, {recursive: true, encoding: 'utf8'})
    .filter(file => /\.tsx?$/.test(file))
    .map(file => path.join(folder, file))
    .filter(file => readFileSync(file, 'utf8').includes('STAND-INS:'))
    .sort();
