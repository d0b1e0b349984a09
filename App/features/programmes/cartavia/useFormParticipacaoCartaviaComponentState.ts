import {useEffect} from 'react';

import {useMainApi} from '../../../api/main/MainApi';
import {useHoldScreen} from '../../../core/hooks/useHoldScreen';
import {useLoad} from '../../../core/hooks/useLoad';
import {announceSave, expectNews, useReloadAfterSave} from '../../../core/hooks/useReloadAfterSave';
import {useSend} from '../../../core/hooks/useSend';
import {replace} from '../../../core/navigation/navigate';
import {useSharedMensagemModalProvider} from '../../../shared/messages/useSharedMensagemModalProvider';
import {buscarEscolha, lembrarEscolha} from './escolha';
import type {Modulo} from './modulos';

const salva = {dsTitulo: 'Sucesso!', dsMensagem: 'As informações foram salvas!'};
const incerta = {
  dsTitulo: 'Atenção!',
  dsMensagem: 'Não foi possível confirmar a sua escolha. Confira a escolha atual antes de tentar novamente.',
};

export function useFormParticipacaoCartaviaComponentState() {
  const api = useMainApi();
  const {avisar} = useSharedMensagemModalProvider();
  const carga = useLoad(() => buscarEscolha(api));
  const {send, flEnviando} = useSend(api.postEscolhaCartavia);
  useReloadAfterSave(carga);
  // The university counts on both when the form opens; their answers aren't read.
  useEffect(() => {
    void api.getPeriodoCartavia();
    void api.getControleInternetPatrocinada();
  }, [api]);
  const tellIfAway = useHoldScreen(flEnviando);

  /** The server may have saved the choice without saying so: either way the screen that opens shows what it has. */
  async function onEnviarPress({ano, semestre}: Modulo, flImpressao: boolean) {
    const resposta = await send({nmRegra: 'CARTAVIA', flImpressao, ano, semestre});
    if (!resposta) return;
    if (resposta.ok) lembrarEscolha({ano, semestre}, flImpressao);
    const {dsTitulo, dsMensagem} = resposta.ok ? salva : incerta;
    if (tellIfAway(dsTitulo, dsMensagem)) return announceSave();
    expectNews();
    avisar(dsTitulo, dsMensagem);
    replace('CartaviaScreen');
  }

  return {carga, flEnviando, onEnviarPress};
}
