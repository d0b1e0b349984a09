/*
 * Finds the phone's position and then opens the attendance detail with it. The student can open
 * something else during the wait, so the hook checks that the menu is still uncovered before it
 * switches.
 */
import {useRef} from 'react';

import {useSend} from '@/core/hooks/useSend';
import {position} from '@/core/platform/phone/position';
import type {SharedMestreDetalheHandle} from '@/shared/lists/SharedMestreDetalheComponent';
import {useSheetOnTop} from '@/shared/sheets/useSheetOnTop';
import {type Coordenadas, coordenadasDe} from '../attendance/registroDePresenca';

export function useMenuEstagioLocalizacaoComponentState() {
  const isNoTopo = useSheetOnTop();
  const mestreDetalhe = useRef<SharedMestreDetalheHandle<{coordenadas: Coordenadas}>>(null);
  // A ref and not state, because the running request must read the present value, which a render's
  // closure wouldn't give it.
  const flCoberta = useRef(false);

  const lancarPresenca = useSend(async () => {
    const lugar = await position.current();
    // Has to follow the wait: checked earlier, it would miss a sheet opened while the position was
    // being found.
    if (!isNoTopo() || flCoberta.current) return;
    mestreDetalhe.current?.exibirDetalhe({coordenadas: coordenadasDe(lugar)});
  });

  return {
    mestreDetalhe,
    onLancarPresencaPress: () => void lancarPresenca.send(),
    flBuscandoPosicao: lancarPresenca.flEnviando,
    onExibirMestre: () => mestreDetalhe.current?.exibirMestre(),
    /** With true when another sheet opens over this one, and with false when it has closed. */
    cobrir: (flAberta: boolean) => {
      flCoberta.current = flAberta;
    },
  };
}
