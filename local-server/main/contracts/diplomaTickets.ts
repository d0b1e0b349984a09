/*
 * Keeps each student's diploma tickets. Once one has been added, the existence check turns true;
 * repeated tickets are stored again.
 */
import type {Codigo} from '../../../App/api/types.ts';
import type {Answers} from '../../call.ts';
import {state} from '../../state.ts';

export const ticketsDiploma = state<Codigo[]>('ticketsDiploma', () => []);

export default {
  existeSeedDiploma: ({of}) => of(ticketsDiploma).length > 0,
  atualizaPortalEAD: ({of, body}) => void of(ticketsDiploma).push(body<{ticket: Codigo}>().ticket),
} satisfies Answers<'MainApi'>;
