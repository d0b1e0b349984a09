import {useGatewayApi} from '../../../../api/gateway/GatewayApi';
import {useSend} from '../../../../core/hooks/useSend';
import {isDecidido} from '../../../../core/http/isDecidido';
import type {ValorDoCadastro} from './Cadastro';

const MAIOR_CUPOM = 10;

/** A discount coupon: checked when it is applied, and forgotten when it is removed. */
export function useCupom(cadastro: ValorDoCadastro) {
  const api = useGatewayApi();
  const {send, flEnviando} = useSend(async () => {
    cadastro.change({flCupomInvalido: false, flCupomFalhou: false});
    const resposta = await api.buscarCupom(cadastro.get().cupom);
    const cupom = resposta.ok && resposta.data?.cdCupom ? resposta.data : undefined;
    const flFalhou = !isDecidido(resposta);
    cadastro.change({dadosCupom: cupom, flCupomInvalido: !cupom && !flFalhou, flCupomFalhou: flFalhou});
  });
  return {
    flInserindoCupom: flEnviando,
    onDigitar: (texto: string) => {
      // A pasted one may come with a blank before it.
      const cupom = texto.trim().slice(0, MAIOR_CUPOM);
      if (cupom !== cadastro.get().cupom)
        cadastro.change({cupom, flCupomInvalido: false, flCupomFalhou: false});
    },
    onAplicarCupom: () => {
      if (cadastro.get().dadosCupom)
        cadastro.change({dadosCupom: undefined, flCupomInvalido: false, cupom: ''});
      else void send();
    },
  };
}
