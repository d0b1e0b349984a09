/*
 * Runs the form in which the student chooses printed or digital material. It loads the current
 * choice, sends the new one and then opens CartaviaScreen afresh, whether the sending succeeded or
 * failed.
 */
import {useEffect} from 'react';

import {mainApi} from '@/api/main/MainApi';
import {useLoad} from '@/core/hooks/useLoad';
import {expectNews, useReloadAfterSave} from '@/core/hooks/useReloadAfterSave';
import {type Message, useSendAndTell} from '@/core/hooks/useSendAndTell';
import {replace} from '@/core/navigation/navigate';
import {useSharedMensagemModalProvider} from '@/shared/messages/useSharedMensagemModalProvider';
import {buscarEscolha} from './escolha';
import type {Modulo} from './modulos';

/**
 * Says that the outcome is unknown, not that the choice was refused, because a failure here
 * doesn't prove that nothing was saved.
 */
const INCERTA: Message = [
  'Atenção!',
  'Não foi possível confirmar a sua escolha. Confira a escolha atual antes de tentar novamente.',
];
/**
 * Replaces the current screen, so going back doesn't lead to the form just sent.
 */
const reabrir = () => replace('CartaviaScreen');

export function useFormParticipacaoCartaviaComponentState() {
  const api = mainApi();
  const {notify} = useSharedMensagemModalProvider();
  const carga = useLoad(() => buscarEscolha(api));
  useReloadAfterSave(carga);
  // The university requires these requests whenever the form opens. Their answers aren't used.
  useEffect(() => {
    void api.getPeriodoCartavia();
    void api.getControleInternetPatrocinada();
  }, [api]);
  const {send, flEnviando} = useSendAndTell({
    // The module comes with the call, so the choice is sent for exactly the module that the caller
    // passes.
    send: ({ano, semestre}: Modulo, flImpressao: boolean) =>
      api.postEscolhaCartavia({nmRegra: 'CARTAVIA', flImpressao, ano, semestre}),
    ifSent: {
      message: ['Sucesso!', 'As informações foram salvas!'],
      show: notify,
      next: reabrir,
      isShown: true,
    },
    ifFailed() {
      // The server may have saved the choice although its answer got lost.
      expectNews();
      return {message: INCERTA, show: notify, next: reabrir};
    },
  });

  return {carga, flEnviando, onEnviarPress: send};
}
