/*
 * Stores one guardian per student. A post replaces the whole record, and before the first one the
 * answer is `undefined`, not `null`.
 */
import type {DadosResponsavel} from '../../../App/api/main/lyceum/documentosTypes.ts';
import type {Answers} from '../../call.ts';
import {state} from '../../state.ts';

export const responsavel = state<DadosResponsavel | null>('responsavel', () => null);

export default {
  getDadosResponsavelAssinatura: ({of}) => of(responsavel) ?? undefined,
  postDadosResponsavelAssinatura: ({set, body}) => set(responsavel, body<DadosResponsavel>()),
} satisfies Answers<'MainApi'>;
