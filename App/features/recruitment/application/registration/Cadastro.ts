import {useState, useSyncExternalStore} from 'react';

import type {DadosQualificacaoCandidato} from '@/api/gateway/candidatoTypes';
import type {Cupom, EstadoCaptacao} from '@/api/gateway/captacaoTypes';
import type {Codigo} from '@/api/types';
import {createValue} from '@/core/basics/createValue';
import {inicioDoDia} from './lerData';
import {SEGUNDA_GRADUACAO} from './opcoesDoCadastro';

/** What the applicant has entered in the registration form. */
export interface Cadastro {
  /** "M" or "F". */
  sgGenero?: string;
  tipoPrimeiraGraduacao?: string;
  /** As "yyyy-MM-dd". Missing while the typed text isn't a valid date. */
  dtNascimento?: string;
  cdCep: string;
  dsLogradouroCompleto: string;
  dsNumero: string;
  dsComplemento: string;
  nmBairro: string;
  /** The state of the applicant's address, not that of the study centre. */
  estado?: EstadoCaptacao;
  idCidade?: Codigo;
  /** The coupon code as the applicant has typed it. */
  cupom: string;
  dadosCupom?: Cupom;
  flCupomInvalido?: boolean;
  /** Whether the request that checks the coupon has failed. It is then unknown whether the coupon is valid. */
  flCupomFalhou?: boolean;
  flPossuiGraduacao: boolean;
  dtColacao: string;
  flColacaoInvalida?: boolean;
  flAceiteTermos?: boolean;
}

export type CampoDeTexto = {
  [Nome in keyof Cadastro]-?: Cadastro[Nome] extends string ? Nome : never;
}[keyof Cadastro];

const VAZIO: Cadastro = {
  cdCep: '',
  dsLogradouroCompleto: '',
  dsNumero: '',
  dsComplemento: '',
  nmBairro: '',
  cupom: '',
  flPossuiGraduacao: true,
  dtColacao: '',
};

export type ValorDoCadastro = ReturnType<typeof createValue<Cadastro>>;

export const useNovoCadastro = (): ValorDoCadastro => useState(() => createValue(VAZIO))[0];

/**
 * Reads a value from the form with `ler`. The component renders again only when that value changes, not at each
 * change of the form.
 */
export const useCadastro = <T>({listen, get}: ValorDoCadastro, ler: (cadastro: Cadastro) => T): T =>
  useSyncExternalStore(listen, () => ler(get()));

interface Pedido {
  cdTipoIngresso: string;
  isPosGraduacao: boolean;
  /** The chosen city. Missing until the list of cities that contains it has loaded. */
  cidade?: object;
  /**
   * Whether the address is being looked up by its CEP. The fields that the look-up fills in don't count as missing
   * meanwhile.
   */
  flConsultando?: boolean;
  /** Whether the coupon is being checked. */
  flInserindoCupom?: boolean;
}

/**
 * Asks the applicant to apply or delete a coupon that was typed but not applied. The application would otherwise be
 * sent without it.
 */
function faltaDoCupom(cadastro: Cadastro, flInserindoCupom?: boolean): string | undefined {
  const {cupom, dadosCupom, flCupomInvalido, flCupomFalhou} = cadastro;
  if (!cupom || dadosCupom || flCupomInvalido || flCupomFalhou || flInserindoCupom) return undefined;
  return 'Toque em “aplicar” para usar o cupom, ou apague-o.';
}

/**
 * Tells the applicant why the form can't be sent yet. It names the first required field that is empty. If all are
 * filled in, it names a missing degree or consent, or a coupon that was typed but not applied. Undefined if the form
 * can be sent.
 */
export function oQueFalta(
  cadastro: Cadastro,
  {cdTipoIngresso, isPosGraduacao, cidade, flConsultando, flInserindoCupom}: Pedido,
): string | undefined {
  const {flPossuiGraduacao, flColacaoInvalida, dtColacao} = cadastro;
  const flColacao = !flColacaoInvalida && dtColacao.trim().length === 10;
  // The labels of the required fields with their values, in the order of the form.
  const campos: [rotulo: string, valor: unknown][] = [
    ['Tipo da primeira graduação', cdTipoIngresso !== SEGUNDA_GRADUACAO || cadastro.tipoPrimeiraGraduacao],
    ['Data de Nascimento', cadastro.dtNascimento],
    ['Gênero', cadastro.sgGenero],
    ['CEP', cadastro.cdCep],
    ['Endereço', cadastro.dsLogradouroCompleto || flConsultando],
    ['Número', cadastro.dsNumero],
    ['Estado', cadastro.estado || flConsultando],
    ['Cidade', cidade || flConsultando],
    ['Bairro', cadastro.nmBairro || flConsultando],
    ['Data da colação', !isPosGraduacao || !flPossuiGraduacao || flColacao],
  ];
  const [rotulo] = campos.find(([, valor]) => !valor) ?? [];
  if (rotulo) return `Falta preencher: ${rotulo}`;
  if (isPosGraduacao && !flPossuiGraduacao) return 'É necessário ter colado grau na Graduação.';
  if (isPosGraduacao && !cadastro.flAceiteTermos) return 'O aceite é obrigatório.';
  return faltaDoCupom(cadastro, flInserindoCupom);
}

export const montarQualificacao = (
  cadastro: Cadastro,
  cdTipoIngresso: string,
  agora = new Date(),
): DadosQualificacaoCandidato => ({
  cdTipoIngresso,
  sgGenero: cadastro.sgGenero,
  dtNascimento: cadastro.dtNascimento,
  cdCep: cadastro.cdCep,
  dsEndereco: cadastro.dsLogradouroCompleto,
  dsNumero: cadastro.dsNumero,
  dsComplemento: cadastro.dsComplemento || null,
  cidade: {idCidade: cadastro.idCidade},
  dsBairro: cadastro.nmBairro,
  cdCupom: cadastro.dadosCupom?.cdCupom ?? null,
  cdHabilitacaoPrimeiraGraduacao:
    cdTipoIngresso === SEGUNDA_GRADUACAO ? (cadastro.tipoPrimeiraGraduacao ?? null) : null,
  flPossuiGraduacao: cadastro.flPossuiGraduacao,
  dtColacaoGraduacao: inicioDoDia(cadastro.dtColacao),
  dhAceiteTipoCertificado: agora.toISOString(),
});
