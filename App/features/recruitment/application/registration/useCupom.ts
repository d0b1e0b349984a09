import {useGatewayApi} from '../../../../api/gateway/GatewayApi';
import {useSend} from '../../../../core/hooks/useSend';
import type {ValorDoCadastro} from './Cadastro';

/** A discount coupon: checked when it is applied, and forgotten when it is removed. */
export function useCupom(cadastro: ValorDoCadastro) {
  const api = useGatewayApi();
  const {send, flEnviando} = useSend(async () => {
    cadastro.change({flCupomInvalido: false});
    const {ok, data} = await api.buscarCupom(cadastro.get().cupom);
    const isValido = ok && Boolean(data?.cdCupom);
    cadastro.change({dadosCupom: isValido ? data : undefined, flCupomInvalido: !isValido});
  });
  return {
    flInserindoCupom: flEnviando,
    onAplicarCupom: () => {
      if (cadastro.get().dadosCupom)
        cadastro.change({dadosCupom: undefined, flCupomInvalido: false, cupom: ''});
      else void send();
    },
  };
}
