/*
 * Finds the user's coupon or generates one, and offers the actions on it. A generated code takes
 * precedence over the search result, so it shows without a second search.
 */
import {useState} from 'react';

import {mainApi} from '@/api/main/MainApi';
import {useLoad} from '@/core/hooks/useLoad';
import {useOnTop} from '@/core/hooks/useOnTop';
import {useSend} from '@/core/hooks/useSend';
import {navigate} from '@/core/navigation/navigate';
import {dialog} from '@/core/platform/dialog';
import {share} from '@/core/platform/phone/share';
import {cupomDe, lerGeracao, textoDoCupom} from './cupom';

export function usePalvincoScreenState(cdUsuario: string) {
  const {buscarCupomPalvinco, gerarCupomPalvinco} = mainApi();
  const isOnTop = useOnTop();
  const busca = useLoad(() => buscarCupomPalvinco(cdUsuario));
  const [cupomGerado, setCupomGerado] = useState('');
  const dsCupom = cupomGerado || cupomDe(busca.data);

  const {send: gerar, flEnviando} = useSend(gerarCupomPalvinco);
  async function onGerarCupomPress() {
    const answer = await gerar();
    // Without a successful answer the state stays as it was and the button can be pressed again.
    if (!answer?.ok) return;
    const {cupom, recusa} = lerGeracao(answer.data);
    // An empty code without a refusal is stored too and changes nothing visible. `isOnTop` is
    // asked after the wait, so the alert doesn't appear over a screen opened meanwhile.
    if (!recusa) setCupomGerado(cupom);
    else if (isOnTop()) dialog.alert('Atenção', recusa);
  }

  return {
    dsCupom,
    flBuscandoCupons: busca.flFetching,
    flGerandoCupom: flEnviando,
    onGerarCupomPress,
    onCompartilharPress: () => share.text(textoDoCupom(dsCupom), 'Compartilhar Cupom'),
    onAcompanheIndicacoesPress: () => navigate('PalvincoDetalheScreen'),
  };
}
