/*
 * Answers with a personal link to the partner library, built from the request's origin and the
 * student's user code.
 */
import {outsideOf} from '../../../App/core/settings/localSettings.ts';
import type {Answers} from '../../call.ts';

export default {
  getMinhaBiblioteca: ({aluno, origin}) => ({
    linkAcesso: `${outsideOf(origin)}/parceiros/minha-biblioteca/${aluno.conta.cdUsuario}?chave=pessoal`,
  }),
} satisfies Answers<'MainApi'>;
