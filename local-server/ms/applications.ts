/*
 * Holds the applications, campaigns and course bonuses, and answers three gateway requests that
 * read them. The lists are shared state: handlers get the current one through shared(), and other
 * modules can reach it too. recruitment/candidates.ts adds to inscricoes and removes from it,
 * while the handlers here only read.
 */
import type {InscricaoCaptacao} from '../../App/api/gateway/candidatoTypes.ts';
import type {BonusCurso, CampanhaAtiva} from '../../App/api/gateway/captacaoTypes.ts';
import {answer, type Answers} from '../call.ts';
import {sharedState} from '../state.ts';

/**
 * Spread into the three applications below, so that they agree on name, CPF and concurso.
 */
const maria = {cdConcurso: 'VEST2026', cdCpf: '11144477735', nmCandidato: 'MARIA SOUZA DE ANDRADE'};

/**
 * Keyed by the CPF in digits alone. cdCandidato is a number in some entries and a text in another,
 * so compare it as text. Fields such as cdToken may be absent.
 */
export const inscricoes = sharedState<Record<string, InscricaoCaptacao[]>>('inscricoes', () => ({
  '11144477735': [
    {
      ...maria,
      cdCandidato: 880201,
      cdCurso: 'EGRAD_ADM',
      nmCurso: 'ADMINISTRAÇÃO',
      nomePolo: 'MARINGÁ - PR',
      cdPolo: 'MGA',
      idPolo: 'MGA',
      emailPolo: 'polo.maringa@exemplo.example',
      dsEmail: 'maria.souza@exemplo.example',
      cpf: '11144477735',
      concurso: [{nmCandidato: 'MARIA SOUZA DE ANDRADE'}],
      dtInscricao: '2026-01-09T08:30:00',
      tpIngresso: 'VESTIBULAR',
      tipoIngresso: 'VESTIBULAR ONLINE',
      cdToken: 'tok-880201',
      idRegiaoComercial: 3,
    },
    {
      ...maria,
      cdCandidato: 880202,
      cdCurso: 'EGRAD_SEP',
      nmCurso: 'SEGURANÇA PÚBLICA',
      nomePolo: 'CURITIBA - PR',
      cdPolo: 'CWB',
      dsEmail: 'maria.souza@exemplo.example',
      dtInscricao: '2026-01-10',
      tpIngresso: 'VESTIBULAR',
      tipoIngresso: 'VESTIBULAR',
    },
    {
      ...maria,
      cdCandidato: 880203,
      cdCurso: 'EPOS_MBA',
      nmCurso: 'MBA EM GESTÃO ESTRATÉGICA DE PESSOAS',
      nomePolo: 'LISBOA',
      cdPolo: 'LIS',
      dtInscricao: '2026-01-11',
      tpIngresso: 'PÓS-GRADUAÇÃO',
    },
  ],
  '01092815945': [
    {
      cdCandidato: '880123',
      cdConcurso: 'VEST2026',
      cdCurso: 'EGRAD_NUT',
      nmCurso: 'Nutrição',
      nomePolo: 'MARINGÁ - PR',
      cdPolo: 'MGA',
      cdCpf: '01092815945',
      cpf: '01092815945',
      nmCandidato: 'OTÁVIO PEREIRA SANTANA',
      dsEmail: 'otavio.santana@exemplo.example',
      dtInscricao: '2026-01-12',
      tpIngresso: 'VESTIBULAR',
      tipoIngresso: 'Vestibular',
      cdToken: 'tok-880123',
    },
  ],
}));

/** If "TROTE_DO_BEM" is the first, new students who send a selfie get the first month free of charge. */
export const campanhas = sharedState<CampanhaAtiva[]>('campanhas', () => []);

/**
 * Keyed by course code. The last bonus has no lkBonus, so a reader has to cope with a missing
 * link.
 */
export const bonus = sharedState<Record<string, BonusCurso[]>>('bonus', () => ({
  EGRAD_ADM: [
    {
      idPainelInformacaoCursoBonus: 31,
      tpBonus: 'TUTORIAL',
      dsTitulo: 'COMO ORGANIZAR OS SEUS ESTUDOS',
      lkBonus: 'https://www.youtube.com/watch?v=dQ6r2oJk0aE',
    },
    {
      idPainelInformacaoCursoBonus: 32,
      tpBonus: 'VIDEO',
      dsTitulo: 'AULA INAUGURAL',
      lkBonus: 'https://www.youtube.com/watch?v=dQ6r2oJk0aE&t=10',
    },
    {idPainelInformacaoCursoBonus: 33, tpBonus: 'VIDEO', dsTitulo: 'EM BREVE, MAIS UMA AULA'},
  ],
}));

export default {
  getCampanhasAtivas: ({shared}) => shared(campanhas),
  // The code is taken from between parentheses: contains(EGRAD_ADM) gives EGRAD_ADM and its three
  // bonuses. A code sent without parentheses, or one that has no bonuses, gives an empty list.
  getPainelInformacoesCursoBonus: ({shared, query}) =>
    shared(bonus)[/\((\w+)\)/.exec(query.getAll('cdCurso').join())?.[1] ?? ''] ?? [],
  postListaConcursoLyceum: ({shared, body}) => {
    const {cdCpf} = body<{cdCpf: string}>();
    // Dots and hyphens are dropped to match the keys: 123.456.789-09 becomes 12345678909. The 404
    // is for a CPF without an entry; one whose applications were all deleted still has its empty
    // list and gets that.
    return shared(inscricoes)[cdCpf.replace(/\D/g, '')] ?? answer(404, {message: 'Nenhuma inscrição'});
  },
} satisfies Answers<'GatewayApi'>;
