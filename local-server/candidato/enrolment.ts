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

/** Records of applicants by the number of their application. A test removes a record by setting it to `null`. */
type PorInscricao<Registro> = Record<string, Registro | null>;
const porInscricao = <Registro extends object>(name: string) =>
  sharedState<PorInscricao<Registro>>(name, () => ({}));

/**
 * What the university has recorded about each step of an enrolment, such as the entrance exam or the first payment.
 * Other parts of this server change these records when the applicant uploads a file, pays or passes the exam. The app
 * sees the change at its next request.
 */
export const vestibulares = porInscricao<VestibularDoCandidato>('vestibulares');
export const aproveitamentos = porInscricao<AproveitamentoDoCandidato>('aproveitamentos');
export const comprovantes = porInscricao<ComprovanteDoCandidato>('comprovantes');
export const selfies = porInscricao<ComprovanteDoCandidato>('selfies');
export const mensalidadesPagas = porInscricao<object>('mensalidadesPagas');
export const novosAlunos = porInscricao<{nrAluno: string}>('novosAlunos');

/** The ways to pay the first monthly fee, by course. Courses that aren't listed have those of `formasComuns`. */
export const formasDePagamento = sharedState<Record<string, FormaDePagamento[]>>(
  'formasDePagamento',
  () => ({}),
);
const formasComuns: FormaDePagamento[] = [
  {idFormaPgto: '12', nrParcelas: '10', vlPrimeiraMensalidade: '99,90', vlDemaisMensalidades: '149,90'},
  {idFormaPgto: '11', nrParcelas: '2', vlPrimeiraMensalidade: '79,90', vlDemaisMensalidades: '179,90'},
  {idFormaPgto: '10', nrParcelas: '1', vlPrimeiraMensalidade: '59,00', vlDemaisMensalidades: '199,90'},
];

function linhas<Linha extends object>(...rows: (Linha | null | undefined)[]): Linhas<Linha> {
  const found = rows.filter(row => !!row);
  return {...found, numRows: found.length} as Linhas<Linha>;
}

const numeroDa = ({query}: Call) => query.get('candidato') ?? query.get('cdCandidato') ?? '';
const ler =
  <Registro extends object>(registros: ReturnType<typeof porInscricao<Registro>>) =>
  (call: Call) =>
    linhas(call.shared(registros)[numeroDa(call)]);

/**
 * The entrance exam of a new application. An undergraduate course starts with an exam that isn't passed yet; any
 * other course needs no exam.
 */
function vestibularInicial(call: Call): VestibularDoCandidato {
  const inscricao = Object.values(call.shared(inscricoes))
    .flat()
    .find(({cdCandidato}) => `${cdCandidato}` === numeroDa(call));
  return inscricao?.cdCurso?.startsWith('EGRAD_')
    ? {flVestibular: '1', flAprovado: '0'}
    : {flVestibular: '0', flAprovado: '1'};
}

export default {
  getDadosVestibular: call => {
    const vestibular = call.shared(vestibulares)[numeroDa(call)];
    return linhas(vestibular === undefined ? vestibularInicial(call) : vestibular);
  },
  getDadosAproveitamento: ler(aproveitamentos),
  getDadosSegurancaPublica: ler(comprovantes),
  getDadosCampanhaTroteDoBem: ler(selfies),
  getDadosMensalidade: ler(mensalidadesPagas),
  getCandidatoVirouAluno: ler(novosAlunos),
  getFormasPagamento: ({shared, query}) =>
    linhas(...(shared(formasDePagamento)[query.get('curso') ?? ''] ?? formasComuns)),
} satisfies Answers<'CandidatoCentralApi'>;
