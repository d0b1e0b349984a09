import type {DadosResponsavel} from '@/api/main/lyceum/documentosTypes';
import {formataCPF, validarCpf} from '@/core/texts/documents';
import {validarEmail} from '@/core/texts/validarEmail';
import {conferir} from '../forms/conferir';
import {isBrasil} from '../forms/useLugares';
import {digitos, texto} from '../forms/valores';

/**
 * The guardian's record and the country chosen in the form. The server doesn't store the country. The form needs the
 * country, because state and city are chosen from lists in Brazil and typed for other countries.
 */
export type Formulario = DadosResponsavel & {'pais.escolhido': string};

/** The fields that are emptied when the student chooses another country or state: another state has other cities. */
export const DEPENDENTES = {'pais.escolhido': ['dsUf', 'cdEndMunicipio'], dsUf: ['cdEndMunicipio']};

export const NOVO: DadosResponsavel = {
  nmComplResp: '',
  dtNasc: null,
  nrCpf: '',
  nrRg: '',
  dtRgExp: null,
  dsRgEmissor: '',
  nrTitEleitor: '',
  nrDddFone: '',
  nrFone: '',
  nrDddCelular: '',
  nrCelular: '',
  dsEmail: '',
  dsProfissao: '',
  dsUf: '',
  cdEndMunicipio: '',
  dsEndereco: '',
  nrEnd: '',
  nrCep: '',
  dsEndCompl: '',
  dsBairro: '',
};

const SEMPRE = (Object.keys(NOVO) as (keyof DadosResponsavel)[]).filter(campo => campo !== 'dsEndCompl');
const NO_EXTERIOR = SEMPRE.filter(campo => campo !== 'dsUf' && campo !== 'nrCep');

/**
 * Whether the guardian lives in Brazil. The server stores no country, but it stores a city in Brazil by its code and
 * a city abroad by its name, so a city with letters lies abroad.
 */
export const moraNoBrasil = (responsavel: Formulario) =>
  isBrasil(responsavel['pais.escolhido']) && !/\p{L}/u.test(texto(responsavel.cdEndMunicipio));

export const conferirResponsavel = (responsavel: Formulario) =>
  conferir(responsavel, moraNoBrasil(responsavel) ? SEMPRE : NO_EXTERIOR, {
    nrCpf: {isCerto: cpf => validarCpf(digitos(cpf)), nrDigitos: 11},
    dsEmail: {isCerto: validarEmail},
  });

export const montarResponsavel = ({
  'pais.escolhido': _pais,
  ...responsavel
}: Formulario): DadosResponsavel => ({
  ...responsavel,
  // Removes spaces around the e-mail address, because phone keyboards often add one after it.
  dsEmail: texto(responsavel.dsEmail).trim(),
  nrCpf: digitos(responsavel.nrCpf),
  nrCep: digitos(responsavel.nrCep),
});

export const mascaraCpf = (texto: string) => formataCPF(digitos(texto).slice(0, 11));

/** Input mask for a phone number without its area code. */
export const mascaraTelefone = (texto: string) =>
  digitos(texto)
    .slice(0, 9)
    .replace(/^(\d{4,5})(\d{4})$/, '$1-$2');
