/*
 * Answers the affiliate programme's requests for settings, login and registration. Login succeeds
 * only once the `cadastros` counter is above zero, and a successful registration raises it. Each
 * answer passes through `embrulhar`, so one flag switches the shape of them all.
 */
import type {CadastroAfiliado} from '../../../App/api/main/lyceum/programasTypes.ts';
import {outsideOf} from '../../../App/core/settings/localSettings.ts';
import type {Answers, Call} from '../../call.ts';
import {state} from '../../state.ts';

const afiliado = state('afiliado', () => ({
  indication_link: true,
  access_platform: true,
  cadastros: 0,
  recusa: '',
  /** The university sends answers with and without a wrapping `data`, and the app must understand both. */
  flEmbrulhado: false,
}));

/**
 * Both links carry the student's user code and are built on the address that `outsideOf` derives
 * from the request's origin.
 */
const cadastro = ({aluno, origin}: Call): CadastroAfiliado => {
  const plataforma = `${outsideOf(origin)}/parceiros/quenmira`;
  const {cdUsuario} = aluno.conta;
  return {
    success: true,
    checkout: `${plataforma}/indicacao/${cdUsuario}`,
    auth: `${plataforma}/plataforma?acesso=${cdUsuario}`,
  };
};

const embrulhar = <T extends object>({of}: Call, data: T): T | {data: T} =>
  of(afiliado).flEmbrulhado ? {data} : data;

export default {
  checkConfAfiliadoQm: call => {
    const {indication_link, access_platform} = call.of(afiliado);
    return embrulhar(call, {indication_link, access_platform});
  },
  loginUserAfiliadoQm: call =>
    embrulhar(call, call.of(afiliado).cadastros ? cadastro(call) : {success: false}),
  createUserAfiliadoQm: call => {
    const registro = call.of(afiliado);
    // A non-empty `recusa` becomes the error text and leaves the counter as it was, so a refused
    // first registration doesn't make login work.
    if (registro.recusa) return embrulhar(call, {success: false, error: registro.recusa});
    registro.cadastros++;
    return embrulhar(call, cadastro(call));
  },
} satisfies Answers<'MainApi'>;
