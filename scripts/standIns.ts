import {readdirSync, readFileSync} from 'fs';
import path from 'path';

/** The files whose contents are made up until the university gives its own: a comment in them says so. */
export const findStandIns = (folder: string): string[] =>
  readdirSync(folder, {recursive: true, encoding: 'utf8'})
    .filter(file => /\.tsx?$/.test(file))
    .map(file => path.join(folder, file))
    .filter(file => readFileSync(file, 'utf8').includes('STAND-INS:'))
    .sort();
