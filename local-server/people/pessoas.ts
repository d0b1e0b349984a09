import {camila} from './camila.ts';
import type {Pessoa} from './Pessoa.ts';

/** Everybody who can sign in, in the order in which `npm start` prints them. */
export const pessoas: Pessoa[] = [camila];
