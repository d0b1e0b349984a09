/*
 * Converts the student's record between the shape the server uses and the shape the form edits.
 * prepararCadastro builds the initial form: it copies the school type and the issue date into
 * dotted fields and empties what the server asks for anew. After editing, montarCadastro goes the
 * other way: it takes the dotted fields out again and lays normalized values over the rest of the
 * record. Small predicates on the record decide which fields apply.
 */
import type {DadosCadastrais, Escola} from '@/api/main/lyceum/cadastroTypes';
import {dia, diaIso, isDia} from '../forms/dia';
import {digitos, isVazio, texto} from '../forms/valores';

/** Fields with a dot in their names exist only in the form. */
export interface Formulario extends DadosCadastrais {
  'escola.tpEscola'?: Escola['tpEscola'];
  'rg_dtexp.digitada'?: string;
}
export type NomeDoCampo = keyof Formulario;

/** Once the student has concluded the course, only the university's office may change these fields. */
export const DA_SECRETARIA: ReadonlySet<NomeDoCampo> = new Set<NomeDoCampo>([
  'rg_num',
  'rg_emissor',
  'rg_dtexp',
  'est_civil',
  'cor_raca',
  'sexo',
  'nome_pai',
  'nome_mae',
  'tipoReligiao',
  'tipoCurso',
  'curso_ant',
  'escola.tpEscola',
  'tipoNecessidade',
]);

/** Only these are emptied if the server asks for them anew: the student can't fill in others here. */
const EDITAVEIS: ReadonlySet<string> = new Set<NomeDoCampo>([
  ...DA_SECRETARIA,
  'paisNascimento',
  'ufNascimento',
  'cidadeNascimento',
  'pais',
  'uf',
  'municipio',
  'endereco',
  'end_num',
  'cep',
  'end_compl',
  'bairro',
  'e_mail',
  'mailbox',
  'ddd_fone',
  'fone',
  'ddd_fone_celular',
  'celular',
  'ensinoMedio',
  'serieEnsinoMedio',
  'anoEnsinoMedio',
  'canalComunicacao',
]);

const TEOLOGIA = ['EGRAD_TEOL', 'EGRAD_TEO'];

export const isTeologia = ({curso}: DadosCadastrais) => TEOLOGIA.includes(texto(curso));
/**
 * Only null counts as absent. A record that lacks both keys, such as {} before loading, gives true
 * here but false in isMailboxEditavel.
 */
export const temMailbox = ({mailbox, lastUpdateMailbox}: DadosCadastrais) =>
  mailbox !== null || lastUpdateMailbox !== null;
/** Students can change their e-mail address at the university only once. */
export const isMailboxEditavel = ({lastUpdateMailbox}: DadosCadastrais) => lastUpdateMailbox === null;
export const temCursoSuperior = ({tipoCurso}: DadosCadastrais) => texto(tipoCurso).startsWith('S');

/**
 * A requested field becomes required, so names that don't apply to this student are dropped: the
 * mailbox once it has been changed, the religion outside theology.
 */
export function camposPedidos(recebido: DadosCadastrais): NomeDoCampo[] {
  // Paths are cut to two parts to match the form's names: 'escola.tpEscola.x' becomes
  // 'escola.tpEscola'. A bare 'escola' isn't in EDITAVEIS, so prepararCadastro deals with it.
  const nomes = texto(recebido.campo_para_atualizar)
    .split(',')
    .map(nome => nome.trim().split('.').slice(0, 2).join('.'));
  return nomes.filter(
    (nome): nome is NomeDoCampo =>
      EDITAVEIS.has(nome) &&
      (nome !== 'mailbox' || (isMailboxEditavel(recebido) && temMailbox(recebido))) &&
      (nome !== 'tipoReligiao' || isTeologia(recebido)),
  );
}

/**
 * The server can put the word ATUALIZAR in place of a value; the form shows an empty field
 * instead.
 */
const aFornecer = (valor: DadosCadastrais['rg_num']) => (valor === 'ATUALIZAR' ? '' : valor);

export function prepararCadastro(recebido: DadosCadastrais): Formulario {
  const nomes = texto(recebido.campo_para_atualizar)
    .split(',')
    .map(nome => nome.trim());
  // A request for the whole school discards all its old data, not just the type.
  const escola = nomes.includes('escola') ? {} : recebido.escola;
  // Later spreads win, so the order matters: the received record, its corrections, then null for
  // each requested field. The typed date comes last, or the old date would stay visible while
  // rg_dtexp is already null.
  return {
    ...recebido,
    ...('rg_num' in recebido && {rg_num: aFornecer(recebido.rg_num)}),
    ...('rg_emissor' in recebido && {rg_emissor: aFornecer(recebido.rg_emissor)}),
    ...(nomes.includes('escola') && {escola}),
    'escola.tpEscola': escola?.tpEscola,
    'rg_dtexp.digitada': dia(recebido.rg_dtexp),
    ...Object.fromEntries(camposPedidos(recebido).map(campo => [campo, null])),
    ...(camposPedidos(recebido).includes('rg_dtexp') && {'rg_dtexp.digitada': ''}),
  };
}

/**
 * Until isDia accepts the typed text, the result leaves rg_dtexp out and carries only the text
 * itself.
 */
export const mudarExpedicao = (digitada: string): Partial<Formulario> => ({
  'rg_dtexp.digitada': digitada,
  ...(isDia(digitada) && {rg_dtexp: diaIso(digitada)}),
});

function montarExpedicao(valor: DadosCadastrais['rg_dtexp']) {
  const lida = dia(valor);
  // A date that can't be read goes back as it was received instead of being lost; an empty one
  // becomes null.
  return lida ? diaIso(lida) : valor || null;
}

/**
 * Lookup goes through String(sms), so the boolean true and the text 'S' both give 'S', while null
 * or an unknown value gives null.
 */
const SMS: Record<string, string> = {true: 'S', false: 'N', S: 'S', N: 'N'};
export const lerSms = ({sms}: DadosCadastrais): string | null => SMS[String(sms)] ?? null;

/** The server replaces the whole record, so this also contains the fields that the app doesn't know. */
export function montarCadastro(formulario: Formulario, recebido: DadosCadastrais) {
  const {'escola.tpEscola': tpEscola, 'rg_dtexp.digitada': _digitada, ...cadastro} = formulario;
  // Asked for anew, but hidden by another answer, so the student couldn't fill them in.
  const semResposta = (['anoEnsinoMedio', 'serieEnsinoMedio'] as const).filter(
    campo => cadastro[campo] === null,
  );
  // The corrections must follow the spread of cadastro to take effect. An rg_num of '12.345-6' is
  // sent as '123456', cidade repeats municipio, and curso_ant is cleared unless tipoCurso starts
  // with 'S'.
  return {
    ...cadastro,
    ...Object.fromEntries(semResposta.map(campo => [campo, recebido[campo]])),
    ...(cadastro.rg_num && {rg_num: texto(cadastro.rg_num).replace(/[.-]/g, '')}),
    nome_pai: texto(cadastro.nome_pai).toUpperCase(),
    nome_mae: texto(cadastro.nome_mae).toUpperCase(),
    rg_dtexp: montarExpedicao(cadastro.rg_dtexp),
    cep: digitos(cadastro.cep) || null,
    cidade: cadastro.municipio,
    escola: {
      ...cadastro.escola,
      ...(tpEscola !== undefined && {tpEscola}),
      cdUf: cadastro.escola?.cdUf || '',
    },
    tipoFomacaoEnsinoMedio: tpEscola,
    sms: lerSms(cadastro),
    tipoNecessidade: isVazio(cadastro.tipoNecessidade) ? 'Nenhuma' : cadastro.tipoNecessidade,
    curso_ant: temCursoSuperior(cadastro) ? cadastro.curso_ant : null,
  };
}
