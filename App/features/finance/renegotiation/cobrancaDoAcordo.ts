import type {RespostaProposta} from '../../../api/ead/acordoOnlineTypes';
import type {Cobranca} from '../../../api/main/lyceum/financeiroTypes';
import {mesmoCodigo} from '../../../core/texts/mesmoCodigo';
import {tipoPagamento} from '../charges/cobranca';
import {type FormaDePagamento, formaDoCodigo} from './formasDePagamento';

/** The charge that a proposal has made, by the numbers of its answer: an older agreement may stand further up. */
export const cobrancaDaProposta = (
  abertas: readonly Cobranca[],
  {boleto, marelva}: RespostaProposta,
): Cobranca | undefined =>
  abertas.find(({id}) => mesmoCodigo(id, boleto?.[0]?.id)) ??
  abertas.find(cobranca => mesmoCodigo(cobranca.marelva, marelva));

/** Whether the answer names the charge: then no other one is it. */
export const isNumerada = ({boleto, marelva}: RespostaProposta = {}): boolean =>
  Boolean(boleto?.[0]?.id ?? marelva);

/** How the charge of an agreement is paid. */
export const formaDaCobranca = (cobranca: Cobranca): FormaDePagamento | undefined =>
  formaDoCodigo(tipoPagamento(cobranca));
