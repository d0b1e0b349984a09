/*
 * Looks up the typed coupon and keeps the outcome in `cadastro`, where the coupon field and
 * `oQueFalta` find it.
 */
import {gatewayApi} from '@/api/gateway/GatewayApi';
import {useSend} from '@/core/hooks/useSend';
import {isDecided} from '@/core/http/isDecided';
import type {ValorDoCadastro} from './Cadastro';

const MAIOR_CUPOM = 10;

export function useCupom(cadastro: ValorDoCadastro) {
  const api = gatewayApi();
  const {send, flEnviando} = useSend(async () => {
    cadastro.change({flCupomInvalido: false, flCupomFalhou: false});
    const resposta = await api.buscarCupom(cadastro.get().cupom);
    const cupom = resposta.ok && resposta.data?.cdCupom ? resposta.data : undefined;
    const hasFailed = !isDecided(resposta);
    // At most one flag is set: invalid for a decided answer without a coupon, failed for an
    // undecided one.
    cadastro.change({dadosCupom: cupom, flCupomInvalido: !cupom && !hasFailed, flCupomFalhou: hasFailed});
  });
  return {
    flInserindoCupom: flEnviando,
    onDigitar: (texto: string) => {
      // Trimmed first, because a pasted code may begin with a space.
      const cupom = texto.trim().slice(0, MAIOR_CUPOM);
      // An eleventh character is cut off and changes nothing, so the messages about the same code
      // stay.
      if (cupom !== cadastro.get().cupom)
        cadastro.change({cupom, flCupomInvalido: false, flCupomFalhou: false});
    },
    onAplicarCupom: () => {
      // With a coupon applied, the press removes it and its text.
      if (cadastro.get().dadosCupom)
        cadastro.change({dadosCupom: undefined, flCupomInvalido: false, cupom: ''});
      else void send();
    },
  };
}
