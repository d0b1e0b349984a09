/*
 * Works out which fields must be filled in and whether the form may be saved. camposObrigatorios
 * joins the fixed fields with those that depend on the contract, the server's requests and the
 * answers so far, and camposQueFaltam keeps the empty ones. conferirCadastro builds on both and
 * returns the first problem as a title with an optional message, or undefined if it finds none.
 */
import {validarEmail} from '@/core/texts/validarEmail';
import {isDia} from '../forms/dia';
import {isBrasil} from '../forms/useLugares';
import {isVazio} from '../forms/valores';
import {type Formulario, isMailboxEditavel, type NomeDoCampo, temCursoSuperior} from './cadastro';

const SEMPRE: NomeDoCampo[] = [
  'cpf',
  'rg_num',
  'rg_emissor',
  'est_civil',
  'cor_raca',
  'sexo',
  'nome_pai',
  'nome_mae',
  'endereco',
  'end_num',
  'bairro',
  'e_mail',
  'ensinoMedio',
];
const DO_CONTRATO: NomeDoCampo[] = ['ufNascimento', 'cidadeNascimento', 'cep', 'escola.tpEscola'];
const CELULAR: NomeDoCampo[] = ['ddd_fone_celular', 'celular'];
/**
 * One complete pair is enough for a contract. An area code without its number doesn't count, and
 * if neither pair is complete, the mobile one is required.
 */
const TELEFONES: NomeDoCampo[][] = [['ddd_fone', 'fone'], CELULAR];

interface Exigencias {
  inicial: Formulario;
  pedidos: NomeDoCampo[];
  flContrato: boolean;
}

/**
 * Two values that isVazio calls empty are equal, and so are the number 5 and the text '5'.
 */
const mudou = (campo: NomeDoCampo, formulario: Formulario, inicial: Formulario) =>
  (isVazio(formulario[campo]) ? '' : String(formulario[campo])) !==
  (isVazio(inicial[campo]) ? '' : String(inicial[campo]));

/**
 * An incomplete Brazilian place that the student leaves alone doesn't block the save. Once one of
 * its three fields differs from the initial form, state and city are required.
 */
const doLugar = (
  [pais, uf, cidade]: [NomeDoCampo, NomeDoCampo, NomeDoCampo],
  formulario: Formulario,
  inicial: Formulario,
) =>
  isBrasil(formulario[pais]) && [pais, uf, cidade].some(campo => mudou(campo, formulario, inicial))
    ? [uf, cidade]
    : [];

/**
 * Keeps requested fields from being required while hidden. With ensinoMedio 'Sim' the year counts,
 * with 'Não' the grade does, and without an answer neither.
 */
const isVisivel = (campo: NomeDoCampo, formulario: Formulario) =>
  campo === 'curso_ant'
    ? temCursoSuperior(formulario)
    : campo === 'anoEnsinoMedio'
      ? formulario.ensinoMedio === 'Sim'
      : campo !== 'serieEnsinoMedio' || formulario.ensinoMedio === 'Não';

export function camposObrigatorios(
  formulario: Formulario,
  {inicial, pedidos, flContrato}: Exigencias,
): Set<NomeDoCampo> {
  return new Set([
    ...SEMPRE,
    ...(formulario.ensinoMedio === 'Sim' ? (['anoEnsinoMedio'] as const) : []),
    ...(flContrato ? DO_CONTRATO : []),
    ...(flContrato && !TELEFONES.some(telefone => telefone.every(campo => !isVazio(formulario[campo])))
      ? CELULAR
      : []),
    ...pedidos.filter(campo => isVisivel(campo, formulario)),
    ...doLugar(['paisNascimento', 'ufNascimento', 'cidadeNascimento'], formulario, inicial),
    ...doLugar(['pais', 'uf', 'municipio'], formulario, inicial),
  ]);
}

export const camposQueFaltam = (formulario: Formulario, exigencias: Exigencias): NomeDoCampo[] =>
  [...camposObrigatorios(formulario, exigencias)].filter(campo => isVazio(formulario[campo]));

export function conferirCadastro(
  formulario: Formulario,
  exigencias: Exigencias,
): [string, string?] | undefined {
  if (camposQueFaltam(formulario, exigencias).length)
    return ['Os campos marcados com asterisco (*) são obrigatórios', 'Verifique o preenchimento'];

  // A mailbox that can no longer be changed isn't checked, since the student couldn't correct it.
  const flMailbox = isMailboxEditavel(exigencias.inicial) && !isVazio(formulario.mailbox);
  if (!validarEmail(formulario.e_mail) || (flMailbox && !validarEmail(formulario.mailbox)))
    return ['E-mail inválido encontrado. Verifique os campos de e-mail.'];

  // Shorter texts pass this check; if rg_dtexp is required and still empty, the first check has
  // already caught it.
  const digitada = formulario['rg_dtexp.digitada'] ?? '';
  return digitada.length === 10 && !isDia(digitada)
    ? ['Data inválida encontrada. Verifique a data de expedição do RG.']
    : undefined;
}
