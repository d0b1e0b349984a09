import type {DadosResponsavel} from '@/api/main/lyceum/documentosTypes';
import {formataCPF, validarCpf} from '@/core/texts/documents';
import {validarEmail} from '@/core/texts/validarEmail';
import {conferir} from '../forms/conferir';
import {isBrasil} from '../forms/useLugares';
import {digitos, texto} from '../forms/valores';

/** The server stores no country, but the form needs it to offer states and cities. */
export type Formulario = DadosResponsavel & {'pais.escolhido': string};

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

/** The server stores a city in Brazil by its code, and a city abroad by its name. */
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
  // Phone keyboards often add a space after an e-mail address.
  dsEmail: texto(responsavel.dsEmail).trim(),
  nrCpf: digitos(responsavel.nrCpf),
  nrCep: digitos(responsavel.nrCep),
});

export const mascaraCpf = (texto: string) => formataCPF(digitos(texto).slice(0, 11));

export const mascaraTelefone = (texto: string) =>
  digitos(texto)
    .slice(0, 9)
    .replace(/^(\d{4,5})(\d{4})$/, '$1-$2');
