/*
 * Answers with what the app needs to open two partner portals: a token derived from the student's
 * account and kept in state, and a link to the guide.
 */
import {outsideOf} from '../../../App/core/settings/localSettings.ts';
import type {Answers} from '../../call.ts';
import {state} from '../../state.ts';

/** A complete query string, which must reach the portal unchanged. */
const tokenCarrevo = state<string>(
  'tokenCarrevo',
  ({conta}) => `aluno=${conta.cdUsuario}&chave=Zm9v+YmFy/==`,
);

export default {
  buscarCarrevoToken: ({of}) => ({token: of(tokenCarrevo)}),
  buscaInstituicaoAlunoELinkGuia: ({origin}) => ({
    linkGuia: `${outsideOf(origin)}/parceiros/guia/campus-central`,
  }),
} satisfies Answers<'MainApi'>;
