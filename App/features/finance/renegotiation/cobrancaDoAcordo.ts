import type {AcordoGerado} from '@/api/ava/servicosTypes';
import type {RespostaProposta} from '@/api/ead/acordoOnlineTypes';
import type {Cobranca} from '@/api/main/lyceum/financeiroTypes';
import type {Codigo} from '@/api/types';
import {isSameId} from '@/core/texts/isSameId';
import {tipoPagamento} from '../charges/cobranca';
import {type FormaDePagamento, formaDoCodigo} from './formasDePagamento';

/** Known by the server's answer to the proposal, or by the agreement's number in the debt data. */
export interface AcordoFeito {
  resposta?: RespostaProposta;
  atendimento?: Codigo | null;
  /** While the lists still lack its charge, the student must not be led to that of an older agreement. */
  flNovo?: boolean;
}

/** By its numbers, because the first agreement in the list may be an older one. */
export const cobrancaDaProposta = (
  abertas: readonly Cobranca[],
  {boleto, marelva}: RespostaProposta,
): Cobranca | undefined =>
  abertas.find(({id}) => isSameId(id, boleto?.[0]?.id)) ??
  abertas.find(cobranca => isSameId(cobranca.marelva, marelva));

export const isNumerada = ({boleto, marelva}: RespostaProposta = {}): boolean =>
  Boolean(boleto?.[0]?.id ?? marelva);

export function cobrancaDoAtendimento(
  abertas: readonly Cobranca[],
  acordos: readonly AcordoGerado[],
  atendimento: Codigo | null | undefined,
): Cobranca | undefined {
  const acordo = atendimento ? acordos.find(({id}) => isSameId(id, atendimento)) : acordos.at(0);
  return abertas.find(({boleto}) => isSameId(boleto, acordo?.nosso_numero));
}

export const formaDaCobranca = (cobranca: Cobranca): FormaDePagamento | undefined =>
  formaDoCodigo(tipoPagamento(cobranca));
