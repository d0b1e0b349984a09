import type {Answers} from '../../call.ts';
import {state} from '../../state.ts';

/** Whether the university pays for the student's mobile data, and the message about it. */
export const internetPatrocinada = state('internetPatrocinada', () => ({flInternet: false, dsMensagem: ''}));

export default {
  getAutorizaInternetPatrocinada: ({of}) => of(internetPatrocinada),
} satisfies Answers<'MainApi'>;
