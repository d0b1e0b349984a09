import type {RespostaProposta} from '../../../api/ead/acordoOnlineTypes';
import type {AcordoGerado} from '../../../api/ava/servicosTypes';
import type {Cobranca} from '../../../api/main/lyceum/financeiroTypes';
import type {Codigo} from '../../../api/types';
import {mesmoCodigo} from '../../../core/texts/mesmoCodigo';
import {tipoPagamento} from '../charges/cobranca';
import {type FormaDePagamento, formaDoCodigo} from './formasDePagamento';

/** An agreement, by what is known of it: the answer to its proposal, or its number in the debt data. */
export interface AcordoFeito {
  resposta?: RespostaProposta;
  atendimento?: Codigo | null;
  /** It has just been made: whatever else the lists hold by now is an older one. */
  flNovo?: boolean;
}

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

/** The charge of an agreement that awaits payment: of this one, or of the first where it has no number. */
export function cobrancaDoAtendimento(
  abertas: readonly Cobranca[],
  acordos: readonly AcordoGerado[],
  atendimento: Codigo | null | undefined,
): Cobranca | undefined {
  const acordo = atendimento ? acordos.find(({id}) => mesmoCodigo(id, atendimento)) : acordos.at(0);
  return abertas.find(({boleto}) => mesmoCodigo(boleto, acordo?.nosso_numero));
}

/** How the charge of an agreement is paid. */
export const formaDaCobranca = (cobranca: Cobranca): FormaDePagamento | undefined =>
  formaDoCodigo(tipoPagamento(cobranca));
