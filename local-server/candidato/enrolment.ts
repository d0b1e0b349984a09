/*
 * Answers a candidate's questions about an application from records that are shared by all
 * accounts and keyed by the application's number. An endpoint takes the number from the query,
 * looks it up in one of the shared states and wraps the record as numbered rows with a count. Two
 * endpoints do more: the exam falls back on the course of the application, and the ways to pay are
 * looked up by course instead of by number. The states start empty, so a record exists after
 * something has set it.
 */
import type {
  AproveitamentoDoCandidato,
  ComprovanteDoCandidato,
  FormaDePagamento,
  Linhas,
  VestibularDoCandidato,
} from '../../App/api/candidato/candidatoCentralTypes.ts';
import type {Answers, Call} from '../call.ts';
import {inscricoes} from '../ms/applications.ts';
import {sharedState} from '../state.ts';

/** By the number of the application. */
type PorInscricao<Registro> = Record<string, Registro | null>;
const porInscricao = <Registro extends object>(name: string) =>
  sharedState<PorInscricao<Registro>>(name, () => ({}));

/**
 * A missing key and a stored null differ here: without a key the exam is derived from the course,
 * while null means that there is no row.
 */
export const vestibulares = porInscricao<VestibularDoCandidato>('vestibulares');
export const aproveitamentos = porInscricao<AproveitamentoDoCandidato>('aproveitamentos');
export const comprovantes = porInscricao<ComprovanteDoCandidato>('comprovantes');
export const selfies = porInscricao<ComprovanteDoCandidato>('selfies');
export const mensalidadesPagas = porInscricao<object>('mensalidadesPagas');
export const novosAlunos = porInscricao<{nrAluno: string}>('novosAlunos');

/**
 * By course, not by application. A course without an entry gets `formasComuns`.
 */
export const formasDePagamento = sharedState<Record<string, FormaDePagamento[]>>(
  'formasDePagamento',
  () => ({}),
);
const formasComuns: FormaDePagamento[] = [
  {idFormaPgto: '12', nrParcelas: '10', vlPrimeiraMensalidade: '99,90', vlDemaisMensalidades: '149,90'},
  {idFormaPgto: '11', nrParcelas: '2', vlPrimeiraMensalidade: '79,90', vlDemaisMensalidades: '179,90'},
  {idFormaPgto: '10', nrParcelas: '1', vlPrimeiraMensalidade: '59,00', vlDemaisMensalidades: '199,90'},
];

/**
 * Spreading the array turns its positions into keys: one record r gives {0: r, numRows: 1}. Null
 * and undefined are dropped before the count, so a missing record gives {numRows: 0} instead of an
 * error.
 */
function linhas<Linha extends object>(...rows: (Linha | null | undefined)[]): Linhas<Linha> {
  const found = rows.filter(row => !!row);
  return {...found, numRows: found.length};
}

/**
 * The endpoints name the same number differently: `getCandidatoVirouAluno` sends `cdCandidato`,
 * the others `candidato`.
 */
const numeroDa = ({query}: Call) => query.get('candidato') ?? query.get('cdCandidato') ?? '';
const ler =
  <Registro extends object>(registros: ReturnType<typeof porInscricao<Registro>>) =>
  (call: Call) =>
    linhas(call.shared(registros)[numeroDa(call)]);

/** Only undergraduate courses ("EGRAD_") begin with an exam. */
function vestibularInicial(call: Call): VestibularDoCandidato {
  // The applications are stored in lists, hence `flat`. The number is compared as text because the
  // query holds text.
  const inscricao = Object.values(call.shared(inscricoes))
    .flat()
    .find(({cdCandidato}) => `${cdCandidato}` === numeroDa(call));
  // An unknown application or one without a course lands in the second case: no exam, and already
  // approved.
  return inscricao?.cdCurso?.startsWith('EGRAD_')
    ? {flVestibular: '1', flAprovado: '0'}
    : {flVestibular: '0', flAprovado: '1'};
}

export default {
  getDadosVestibular: call => {
    const vestibular = call.shared(vestibulares)[numeroDa(call)];
    // Tests for undefined instead of using `??`, which would also replace a stored null by the
    // derived exam.
    return linhas(vestibular === undefined ? vestibularInicial(call) : vestibular);
  },
  getDadosAproveitamento: ler(aproveitamentos),
  getDadosSegurancaPublica: ler(comprovantes),
  getDadosCampanhaTroteDoBem: ler(selfies),
  getDadosMensalidade: ler(mensalidadesPagas),
  getCandidatoVirouAluno: ler(novosAlunos),
  // A course with an empty list of its own keeps it and answers numRows 0, because `??` replaces
  // only null and undefined.
  getFormasPagamento: ({shared, query}) =>
    linhas(...(shared(formasDePagamento)[query.get('curso') ?? ''] ?? formasComuns)),
} satisfies Answers<'CandidatoCentralApi'>;
