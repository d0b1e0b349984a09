/*
 * Keeps the access rules that stand between a student and the app, and answers the requests that
 * list, check and release them. The app reads an account's rules, the student does what one asks
 * for, and `release` takes that rule off the list. `regra` builds rules in the shape that the app
 * expects, and `regrasProntas` holds ready ones to put into the state.
 */
import type {Regra} from '../../App/api/main/acessoTypes.ts';
import {answer, type Answers, type Call} from '../call.ts';
import {state} from '../state.ts';

/** What the student must or should do before using the app. */
export const regras = state<Regra[]>('regras', () => []);
/** Codes that open a survey, by the access rule that asks for it. */
export const vouchers = state<Record<string, string>>('vouchers', () => ({CPA: 'VCH2026A1'}));

/**
 * Builds a blocking rule unless `more` says otherwise: it is spread last, so its fields replace
 * the defaults.
 */
export function regra(
  cdRegra: string,
  nmRegra: string,
  dsMensagem: string,
  more: Partial<Regra> = {},
): Regra {
  // The same parameters are sent in two forms, and the list is derived from the hash to keep them
  // equal: `{exibeOpcoesSimNao: 'S'}` becomes `[{nmParametro: 'exibeOpcoesSimNao', vlParametro:
  // 'S'}]`.
  const parametroRegraHash = more.parametroRegraHash ?? {};
  const parametroRegraList = Object.entries(parametroRegraHash).map(([nmParametro, vlParametro]) => ({
    nmParametro,
    vlParametro,
  }));
  return {
    cdRegra,
    nmRegra,
    dsMensagem,
    tpRegra: 'REGRA_BLOQUEANTE',
    flPeriodoAtivo: false,
    parametroRegraList,
    parametroRegraHash,
    ...more,
  };
}

export const regrasProntas = {
  atualizarCadastro: regra(
    'ATUALIZAR_CADASTRO',
    'Atualização cadastral',
    '<p>Olá! Para continuar, confira e atualize os seus <b>dados cadastrais</b>.</p>',
  ),
  pesquisa: regra(
    'QUIZ_NPS_2026',
    'Pesquisa de satisfação',
    '<p>Sua opinião é muito importante para nós.<br>Leva menos de um minuto.</p>',
    {
      dsUrl: '/#!/access.rules.quiz-nps',
      parametroRegraHash: {
        pergunta: 'Em uma escala de 0 a 10, quanto você recomendaria a Drovenalia a um amigo?',
        opcoes: '[0,1,2,3,4,5,6,7,8,9,10]',
        exibeOpcoesSimNao: 'S',
        textoDescricao: 'Conte o motivo da sua nota',
        urlBanner: '/files/arquivo-geral/pesquisa-satisfacao.png',
      },
    },
  ),
  avaliacaoInstitucional: regra(
    'CPA',
    'Avaliação institucional',
    '<p>Participe da <b>avaliação institucional</b> e ajude a melhorar a Drovenalia.</p>',
  ),
  assinaturaContrato: regra(
    'PRIMEIRO_ACESSO_ASSINATURA_CONTRATO',
    'Assinatura do contrato',
    '<p>Falta pouco! Assine o <b>contrato de prestação de serviços</b> para acessar o Norvel.</p>',
    {dsUrl: '/#!/access.rules.assinatura-contrato'},
  ),
  aceiteContrato: regra('ACEITE_CONTRATO', 'Aceite do contrato', '<p>Leia e aceite o contrato.</p>'),
};

/**
 * Turns a rule into one that only advises. It returns a copy, so the shared entry in
 * `regrasProntas` stays blocking.
 */
export const conselho = (base: Regra): Regra => ({...base, tpRegra: 'REGRA_NAO_BLOQUEANTE'});

/**
 * Removes all rules with this code from the account's list. The status tells whether there was
 * one: 200 if the list got shorter, 204 if nothing matched.
 */
function release({of, set}: Call, cdRegra: string) {
  const all = of(regras);
  const left = all.filter(one => one.cdRegra !== cdRegra);
  set(regras, left);
  return answer(left.length < all.length ? 200 : 204);
}

export default {
  getRegraAcesso: ({of, origin}) =>
    of(regras).map(one => ({regra: withBanner(one, origin), cdPrioridade: 'MEDIA'})),
  // Gives 200 while the rule still applies and 204 once it is gone. The path calls its parameter
  // `nmRegra`, but it is compared with the rule's code.
  verificaStatusRegra: ({of, params}) =>
    answer(of(regras).some(({cdRegra}) => cdRegra === params.nmRegra) ? 200 : 204),
  deleteRegra: call => release(call, call.params.nmRegra),
  deleteContrato: call => release(call, 'ACEITE_CONTRATO'),
  // The questionnaire's id is the code of the rule that asked for it, such as "QUIZ_NPS_2026". The
  // result of `release` is ignored, so answering again also succeeds and returns a new id.
  postQuizNps: call => {
    const {cdQuestionario} = call.body<{cdQuestionario?: string}>();
    if (!cdQuestionario) throw answer(400, {message: 'cdQuestionario is missing'});
    release(call, cdQuestionario);
    return {id: call.world.nextId()};
  },
  // For a rule without a voucher, `cdVoucher` is undefined.
  getParametroQuestionarioCpa: ({of, params}) => ({cdVoucher: of(vouchers)[params.cdRegra]}),
} satisfies Answers<'MainApi'>;

/** Uses the request's own `origin`, because a phone reaches this server under another address. */
function withBanner(one: Regra, origin: string): Regra {
  // Only a path that starts with "/" gets the origin in front; a complete address or a missing
  // banner leaves the rule as it is. The change is made in a copy, so the stored rule keeps its
  // short path and suits the next request's origin.
  const {urlBanner} = one.parametroRegraHash ?? {};
  if (!urlBanner?.startsWith('/')) return one;
  return {...one, parametroRegraHash: {...one.parametroRegraHash, urlBanner: origin + urlBanner}};
}
