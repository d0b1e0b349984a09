import {readdirSync, readFileSync} from 'fs';
import path from 'path';

/** This mark in a comment stops a release for production until the university's own contents are there. */
export const findStandIns = (folder: string): string[] =>
  readdirSync(folder, {recursive: true, encoding: 'utf8'})
    .filter(file => /\.tsx?$/.test(file))
    .map(file => path.join(folder, file))
    .filter(file => readFileSync(file, 'utf8').includes('STAND-INS:'))
    .sort();
