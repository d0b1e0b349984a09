/*
 * Takes a candidate through enrolment. postGerarToken opens an empty record, the following
 * requests fill in its parts under that cdToken, and realizarInscricao turns them into an
 * application. That goes into the inscricoes of applications.ts, where postListaConcursoLyceum
 * finds it by CPF. deleteInscricao works on that list alone and leaves the candidate's record in
 * place.
 */
import type {CandidatoCaptacao, DadosQualificacaoCandidato} from '../../../App/api/gateway/candidatoTypes.ts';
import {answer, type Answers, type Call} from '../../call.ts';
import {dayText} from '../../dayText.ts';
import {sharedState} from '../../state.ts';
import {inscricoes} from '../applications.ts';
import {cursos} from './courses.ts';
import {polos} from './places.ts';

/**
 * Every part is optional because the parts arrive in separate requests.
 */
interface Candidato {
  inscrito?: {cdCpf: string; nmCandidato: string; dsEmail: string; nrTelefone: string};
  contato?: object;
  interesse?: {
    curso: {idCurso: string};
    polo: {idPolo: string};
    estado: {idEstado: number};
    pais: {idPais: number};
  };
  qualificado?: DadosQualificacaoCandidato;
  idFormaPgto?: string;
}

export const candidatos = sharedState<Record<string, Candidato>>('candidatos', () => ({}));

/**
 * Finds the record by the token in the path. The 404 is thrown, not returned, so callers can use
 * the result without a check.
 */
function candidato({shared, params}: Call): Candidato {
  const found = shared(candidatos)[params.cdToken];
  if (!found) throw answer(404, {dsErro: 'Candidato não encontrado'});
  return found;
}

/**
 * Makes a handler that stores the whole body as one part. A repeated request replaces that part
 * and leaves the others.
 */
const guardar =
  (parte: keyof Candidato) =>
  (call: Call): object => {
    Object.assign(candidato(call), {[parte]: call.body()});
    return {};
  };

export default {
  postGerarToken: ({world, shared}) => {
    const cdToken = `tok-${world.nextId()}`;
    shared(candidatos)[cdToken] = {};
    return {cdToken};
  },
  inscrito: guardar('inscrito'),
  contato: guardar('contato'),
  // Checks the course and the polo before storing, so that realizarInscricao can find both by
  // their codes. A refused choice keeps the previous one.
  salvarInteressado: call => {
    const {curso, polo} = call.body<NonNullable<Candidato['interesse']>>();
    const flExiste =
      cursos.some(({idCurso}) => idCurso === curso.idCurso) &&
      polos.some(({idPolo}) => idPolo === polo.idPolo);
    return flExiste ? guardar('interesse')(call) : answer(400, {dsErro: 'Curso ou polo não encontrado'});
  },
  realizarInscricao: (call): CandidatoCaptacao | ReturnType<typeof answer> => {
    const {inscrito, interesse} = candidato(call);
    // Personal data and a chosen course are required; contato is not. This comes before guardar,
    // so an incomplete candidate stores nothing.
    if (!inscrito || !interesse) return answer(400, {dsErro: 'Dados incompletos'});
    const {world, shared, params} = call;
    const dados = call.body<DadosQualificacaoCandidato>();
    guardar('qualificado')(call);

    const curso = cursos.find(({idCurso}) => idCurso === interesse.curso.idCurso);
    const polo = polos.find(({idPolo}) => idPolo === interesse.polo.idPolo);
    const cdCpf = inscrito.cdCpf.replace(/\D/g, '');
    // Creates and stores the list for a new CPF, under digits alone as postListaConcursoLyceum
    // looks it up.
    const lista = (shared(inscricoes)[cdCpf] ??= []);
    // An application with the same token replaces the earlier one and keeps its number.
    const anterior = lista.findIndex(({cdToken}) => cdToken === params.cdToken);
    const cdCandidato = anterior < 0 ? world.nextId() : lista[anterior].cdCandidato;
    const cdConcurso = 'VEST2026';
    // With anterior at -1, splice starts at the end, finds nothing to remove and appends. With
    // anterior at 0, it swaps the first entry in place.
    lista.splice(anterior < 0 ? lista.length : anterior, 1, {
      cdCandidato,
      cdConcurso,
      cdCurso: curso?.idCurso,
      nmCurso: curso?.nmCurso,
      nomePolo: polo?.nmPolo,
      cdPolo: polo?.idPolo,
      idPolo: polo?.idPolo,
      cdCpf,
      cpf: cdCpf,
      nmCandidato: inscrito.nmCandidato,
      dsEmail: inscrito.dsEmail,
      dtInscricao: dayText(world.now()),
      tpIngresso: dados.cdTipoIngresso,
      tipoIngresso: dados.cdTipoIngresso,
      cdToken: params.cdToken,
    });
    // cdCpf goes back as the candidate typed it, while the list has the digits alone.
    return {
      // A text here, but a number in the list of applications.
      cdCandidato: String(cdCandidato),
      cdConcurso,
      cdToken: params.cdToken,
      cdCpf: inscrito.cdCpf,
      sgGenero: dados.sgGenero,
      dtNascimento: dados.dtNascimento,
      curso: {cdModalidade: 'EAD'},
    };
  },
  // Needs only an existing token, so the payment can be chosen before or after the enrolment.
  putFormaPagamentoCandidato: call => {
    candidato(call).idFormaPgto = call.params.idFormaPgto;
    return {};
  },
  deleteInscricao: ({shared, params}) => {
    for (const lista of Object.values(shared(inscricoes))) {
      // Compared as text because the list holds both 880201 and '880123'. Each CPF loses at most
      // one entry, and an unknown number still gets the normal answer.
      const posicao = lista.findIndex(({cdCandidato}) => `${cdCandidato}` === params.cdCandidato);
      if (posicao >= 0) lista.splice(posicao, 1);
    }
    return {};
  },
} satisfies Answers<'GatewayApi'>;
