import type {RespostaProposta} from '../../../api/ead/acordoOnlineTypes';
import type {Cobranca} from '../../../api/main/lyceum/financeiroTypes';
import {mesmoCodigo} from '../../../core/texts/mesmoCodigo';
import {isAcordo} from '../charges/cobranca';

/**
 * The charge that a proposal has made. An older agreement may stand further up in the list, so that the numbers of the
 * answer count first.
 */
export const cobrancaDaProposta = (
  abertas: readonly Cobranca[],
  {boleto, marelva}: RespostaProposta,
): Cobranca | undefined =>
  abertas.find(({id}) => mesmoCodigo(id, boleto?.[0]?.id)) ??
  abertas.find(cobranca => mesmoCodigo(cobranca.marelva, marelva)) ??
  abertas.find(isAcordo);
