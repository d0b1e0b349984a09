import type {Codigo} from '../../../api/types';
import {keyValue} from '../../../core/platform/storage/keyValue';
import {parseStored} from '../../../core/session/parseStored';
import type {RespostaDoPagamento} from './nupay';

/**
 * The payment of a slip, from the moment it goes out until its end is known. Until then the charge still looks open: who
 * has left the status page, or whose phone has ended the app, would pay it twice.
 */
export function pagamentoNoAparelho(boleto: Codigo | null | undefined) {
  const chave = `pagamentoNuPay ${boleto}`;
  const gravar = (valor: string) => keyValue.set(chave, valor).catch(() => undefined);
  return {
    ler: async () => parseStored<RespostaDoPagamento>(await keyValue.get(chave).catch(() => null)),
    anotar: ({code}: RespostaDoPagamento) => gravar(JSON.stringify({code})),
    esquecer: () => gravar(''),
  };
}
