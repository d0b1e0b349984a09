/*
 * Holds the rules for a debtor as functions without state. A record from the server passes through
 * paraEditar into the form, is checked there by conferirDevedor and leaves through montarDevedor.
 * The comparisons at the end recognise the same person or CPF across the formats that the form and
 * the server use.
 */
import type {DevedorSolidario, ErrosGravacao} from '@/api/main/lyceum/documentosTypes';
import {isSameId} from '@/core/texts/isSameId';
import {conferir} from '../forms/conferir';
import {anosDesde, dia, inicioDoDia, isDia} from '../forms/dia';
import {cpfCompleto, digitos, texto} from '../forms/valores';

type Nome = keyof DevedorSolidario;

/**
 * Both the first content of the form and what it returns to after a save or a cancel.
 */
export const NOVO: DevedorSolidario = {tpSexo: 'F'};

/**
 * State and city hang on the country, the city on the state too. The country names both itself.
 */
export const DEPENDENTES = {nmPais: ['dsEstado', 'dsMunicipio'], dsEstado: ['dsMunicipio']};

export const MAX_DEVEDORES = 2;

const SEMPRE: Nome[] = [
  'nmDevedor',
  'dtNascimento',
  'dsNacionalidade',
  'dsEmail',
  'dsEstadoCivil',
  'nmPais',
  'dsCpf',
  'dsRg',
  'dsEndereco',
  'dsBairro',
  'nrResidencia',
];
/**
 * Required in addition to `SEMPRE`; the form marks the same fields with an asterisk.
 */
const NO_BRASIL: Nome[] = ['dsOrgaoExp', 'dsEstado', 'dsMunicipio', 'dsCep'];
const DO_CONJUGE = [
  'nmConjuge',
  'dsEmailConjuge',
  'dsCpfConjuge',
  'dsRgConjuge',
  'dsOrgaoExpConjuge',
  'dsEstadoExpConjuge',
] as const satisfies Nome[];

const EMAIL = {isCerto: (email: string) => /\S+@\S+\.\S+/.test(email)};
/**
 * isDia comes first, so that 31/02/1970 is refused before an age is worked out.
 */
const NASCIMENTO = {isCerto: (dia: string) => isDia(dia) && anosDesde(dia) >= 18, nrDigitos: 8};

/**
 * A missing country counts as not Brazil, hence the form's separate `flSemPais`.
 */
export const moraNoBrasil = ({nmPais}: DevedorSolidario) => texto(nmPais).toUpperCase() === 'BRASIL';
export const temConjuge = ({dsEstadoCivil}: DevedorSolidario) =>
  dsEstadoCivil === 'Casado' || dsEstadoCivil === 'União Estável';

/**
 * The spouse's e-mail is checked only while there is a spouse; otherwise a wrong one in a hidden
 * field would block the form.
 */
export function conferirDevedor(devedor: DevedorSolidario) {
  const flConjuge = temConjuge(devedor);
  return conferir(
    devedor,
    [...SEMPRE, ...(moraNoBrasil(devedor) ? NO_BRASIL : []), ...(flConjuge ? DO_CONJUGE : [])],
    {dtNascimento: NASCIMENTO, dsEmail: EMAIL, ...(flConjuge && {dsEmailConjuge: EMAIL})},
  );
}

export const paraEditar = (devedor: DevedorSolidario): DevedorSolidario => ({
  ...devedor,
  dtNascimento: dia(devedor.dtNascimento),
  ...(moraNoBrasil(devedor) && {
    dsCpf: cpfCompleto(devedor.dsCpf),
    dsCpfConjuge: cpfCompleto(devedor.dsCpfConjuge),
  }),
});

/**
 * In Brazil 529.982.247-25 becomes 52998224725; elsewhere the numbers stay as typed. Without a
 * spouse those fields are sent as null, so that what was typed before the marital status changed
 * is not stored.
 */
export function montarDevedor(devedor: DevedorSolidario): DevedorSolidario {
  const numero = (valor: DevedorSolidario['dsCpf']) => (moraNoBrasil(devedor) ? digitos(valor) : valor);
  const semConjuge = Object.fromEntries(DO_CONJUGE.map(campo => [campo, null]));
  return {
    ...devedor,
    dtNascimento: inicioDoDia(texto(devedor.dtNascimento)),
    dsCpf: numero(devedor.dsCpf),
    dsCep: numero(devedor.dsCep),
    ...(temConjuge(devedor) ? {dsCpfConjuge: numero(devedor.dsCpfConjuge)} : semConjuge),
  };
}

/** Without leading zeros, because a CPF that the server sends as a number has lost them. */
const cpfsDe = ({dsCpf, dsCpfConjuge}: DevedorSolidario) =>
  [dsCpf, dsCpfConjuge].map(cpf => digitos(cpf).replace(/^0+/, '')).filter(cpf => cpf);

const nomeDe = ({nmDevedor}: DevedorSolidario) => texto(nmDevedor).trim().toUpperCase();

export const isMesmo = (um: DevedorSolidario, outro: DevedorSolidario): boolean =>
  isSameId(um.idAlunoDevSolidario, outro.idAlunoDevSolidario);

/**
 * Compares the CPFs of debtor and spouse with those of the others, in either role. The debtor's
 * own entry is left out, or no edit could be saved. Empty CPFs don't count, so two debtors without
 * a spouse don't match.
 */
export const isRepetido = (devedor: DevedorSolidario, devedores: DevedorSolidario[]): boolean =>
  devedores
    .filter(outro => !isMesmo(outro, devedor))
    .flatMap(cpfsDe)
    .some(cpf => cpfsDe(devedor).includes(cpf));

/**
 * Needs the name as well as a CPF: typed "Paulo" matches a listed "PAULO" with the same CPF, but
 * not "RITA" with it.
 */
export const isGravado = (novo: DevedorSolidario, devedores: DevedorSolidario[]): boolean =>
  devedores.some(outro => nomeDe(outro) === nomeDe(novo) && isRepetido(novo, [outro]));

/** Without the field's name, which the server writes in front of the reason ("dsCpf: …"). */
export function motivoDaRecusa(data: unknown): string {
  const erros = (data as ErrosGravacao | null | undefined)?.errors;
  const mensagem = Array.isArray(erros) ? texto(erros[0]?.message) : '';
  return (
    mensagem.slice(mensagem.indexOf(': ') + 1).trim() ||
    'Tivemos um problema ao salvar o devedor solidário. Tente novamente.'
  );
}
