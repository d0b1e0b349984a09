import {useState, useSyncExternalStore} from 'react';

import type {DadosQualificacaoCandidato} from '@/api/gateway/candidatoTypes';
import type {Cupom, EstadoCaptacao} from '@/api/gateway/captacaoTypes';
import type {Codigo} from '@/api/types';
import {createValue} from '@/core/basics/createValue';
import {inicioDoDia} from './lerData';
import {SEGUNDA_GRADUACAO} from './opcoesDoCadastro';

export interface Cadastro {
  /** "M" or "F". */
  sgGenero?: string;
  tipoPrimeiraGraduacao?: string;
  /** "yyyy-MM-dd", missing while the typed text isn't a valid date up to today. */
  dtNascimento?: string;
  cdCep: string;
  dsLogradouroCompleto: string;
  dsNumero: string;
  dsComplemento: string;
  nmBairro: string;
  /** Of the applicant's address, not of the study centre. */
  estado?: EstadoCaptacao;
  idCidade?: Codigo;
  cupom: string;
  dadosCupom?: Cupom;
  flCupomInvalido?: boolean;
  /** The coupon couldn't be checked, so it may be valid. */
  flCupomFalhou?: boolean;
  flPossuiGraduacao: boolean;
  dtColacao: string;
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

/** A change renders the component again only if it changes the result of `ler`. */
export const useCadastro = <T>({listen, get}: ValorDoCadastro, ler: (cadastro: Cadastro) => T): T =>
  useSyncExternalStore(listen, () => ler(get()));

interface Pedido {
  cdTipoIngresso: string;
  isPosGraduacao: boolean;
  /** Missing until the applicant has chosen one and the list of cities has loaded. */
  cidade?: object;
  /** While it is true, the fields that the CEP fills in don't count as missing. */
  flConsultando?: boolean;
  flInserindoCupom?: boolean;
}

/** A coupon that was typed but not applied wouldn't be sent with the application. */
function faltaDoCupom(cadastro: Cadastro, flInserindoCupom?: boolean): string | undefined {
  const {cupom, dadosCupom, flCupomInvalido, flCupomFalhou} = cadastro;
  if (!cupom || dadosCupom || flCupomInvalido || flCupomFalhou || flInserindoCupom) return undefined;
  return 'Toque em “aplicar” para usar o cupom, ou apague-o.';
}

export function oQueFalta(
  cadastro: Cadastro,
  {cdTipoIngresso, isPosGraduacao, cidade, flConsultando, flInserindoCupom}: Pedido,
): string | undefined {
  const {flPossuiGraduacao, dtColacao} = cadastro;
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
    ['Data da colação', !isPosGraduacao || !flPossuiGraduacao || inicioDoDia(dtColacao)],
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
