import type {AcordoGerado} from '@/api/ava/servicosTypes';
import type {RespostaProposta} from '@/api/ead/acordoOnlineTypes';
import type {Cobranca} from '@/api/main/lyceum/financeiroTypes';
import type {Codigo} from '@/api/types';
import {isSameId} from '@/core/texts/isSameId';
import {tipoPagamento} from '../charges/cobranca';
import {type FormaDePagamento, formaDoCodigo} from './formasDePagamento';

/**
 * What the app knows of an agreement that awaits payment: the server's answer to the proposal, or the agreement's
 * number (`atendimento`) in the student's debt data.
 */
export interface AcordoFeito {
  resposta?: RespostaProposta;
  atendimento?: Codigo | null;
  /**
   * Whether the agreement has just been made. If the lists don't contain its charge yet, the student must not be led
   * to the charge of an older agreement.
   */
  flNovo?: boolean;
}

/**
 * Finds the charge that a proposal has created, by the numbers in the server's answer. Taking the first agreement in
 * the list might give an older one.
 */
export const cobrancaDaProposta = (
  abertas: readonly Cobranca[],
  {boleto, marelva}: RespostaProposta,
): Cobranca | undefined =>
  abertas.find(({id}) => isSameId(id, boleto?.[0]?.id)) ??
  abertas.find(cobranca => isSameId(cobranca.marelva, marelva));

/** Whether the answer has a number by which the new charge can be found. */
export const isNumerada = ({boleto, marelva}: RespostaProposta = {}): boolean =>
  Boolean(boleto?.[0]?.id ?? marelva);

/** Finds the charge of the agreement with the number `atendimento`. Without a number it takes the first agreement. */
export function cobrancaDoAtendimento(
  abertas: readonly Cobranca[],
  acordos: readonly AcordoGerado[],
  atendimento: Codigo | null | undefined,
): Cobranca | undefined {
  const acordo = atendimento ? acordos.find(({id}) => isSameId(id, atendimento)) : acordos.at(0);
  return abertas.find(({boleto}) => isSameId(boleto, acordo?.nosso_numero));
}

/** The way to pay that was agreed upon for this charge. */
export const formaDaCobranca = (cobranca: Cobranca): FormaDePagamento | undefined =>
  formaDoCodigo(tipoPagamento(cobranca));
