import {useEffect} from 'react';

import {mainApi} from '@/api/main/MainApi';
import {useHoldScreen} from '@/core/hooks/useHoldScreen';
import {useLoad} from '@/core/hooks/useLoad';
import {announceSave, expectNews, useReloadAfterSave} from '@/core/hooks/useReloadAfterSave';
import {useSend} from '@/core/hooks/useSend';
import {replace} from '@/core/navigation/navigate';
import {useSharedMensagemModalProvider} from '@/shared/messages/useSharedMensagemModalProvider';
import {buscarEscolha, lembrarEscolha} from './escolha';
import type {Modulo} from './modulos';

const salva = {dsTitulo: 'Sucesso!', dsMensagem: 'As informações foram salvas!'};
const incerta = {
  dsTitulo: 'Atenção!',
  dsMensagem: 'Não foi possível confirmar a sua escolha. Confira a escolha atual antes de tentar novamente.',
};

export function useFormParticipacaoCartaviaComponentState() {
  const api = mainApi();
  const {notify} = useSharedMensagemModalProvider();
  const carga = useLoad(() => buscarEscolha(api));
  const {send, flEnviando} = useSend(api.postEscolhaCartavia);
  useReloadAfterSave(carga);
  // Sends two requests without using their answers. The university requires them whenever the form opens.
  useEffect(() => {
    void api.getPeriodoCartavia();
    void api.getControleInternetPatrocinada();
  }, [api]);
  const tellIfAway = useHoldScreen(flEnviando);

  /**
   * Sends the choice and opens the screen anew, even after a failure: the server may have saved the choice although
   * its answer got lost, and the new screen shows what is saved.
   */
  async function onEnviarPress({ano, semestre}: Modulo, flImpressao: boolean) {
    const resposta = await send({nmRegra: 'CARTAVIA', flImpressao, ano, semestre});
    if (!resposta) return;
    if (resposta.ok) lembrarEscolha({ano, semestre}, flImpressao);
    const {dsTitulo, dsMensagem} = resposta.ok ? salva : incerta;
    if (tellIfAway(dsTitulo, dsMensagem)) return announceSave();
    expectNews();
    notify(dsTitulo, dsMensagem);
    replace('CartaviaScreen');
  }

  return {carga, flEnviando, onEnviarPress};
}
