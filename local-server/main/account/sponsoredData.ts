/*
 * Tells whether a student has sponsored internet, starting from a refusal with an empty message.
 */
import type {Answers} from '../../call.ts';
import {state} from '../../state.ts';

export const internetPatrocinada = state('internetPatrocinada', () => ({flInternet: false, dsMensagem: ''}));

export default {
  getAutorizaInternetPatrocinada: ({of}) => of(internetPatrocinada),
} satisfies Answers<'MainApi'>;
