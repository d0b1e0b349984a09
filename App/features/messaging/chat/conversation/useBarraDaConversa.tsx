/*
 * Puts the recipient's name and, while writing is allowed, the closing button into the screen's
 * app bar. The button leads to a confirmation and from there to the rating survey, through the
 * shared conversation state.
 */
import {useEffect} from 'react';

import type {Conversa} from '@/api/main/atendimentoTypes';
import type {ScreenProps} from '@/core/navigation/routeTypes';
import type {useBaseComponent} from '@/shared/screens/useBaseComponent';
import {BotaoEncerrar} from './BotaoEncerrar';
import type {useConversa} from './useConversa';

const CONFIRMACAO =
  'Ao ENCERRAR O ATENDIMENTO, sua mensagem será encaminhada para o Histórico de Conversas e NÃO SERÁ RESPONDIDA ' +
  'POR SEU PROFESSOR MEDIADOR. Se ainda deseja uma resposta para essa mensagem, mantenha a conversa Ativa!\n\n' +
  'Deseja continuar com o atendimento?';

interface Options {
  navigation: ScreenProps<'ChatScreen'>['navigation'];
  conversa: Conversa;
  flPodeEscrever: boolean;
  appConfirmation: ReturnType<typeof useBaseComponent>['appConfirmation'];
  setEstado: ReturnType<typeof useConversa>['setEstado'];
}

export function useBarraDaConversa({
  navigation,
  conversa: {nmDestinatario},
  flPodeEscrever,
  appConfirmation,
  setEstado,
}: Options): void {
  useEffect(() => {
    // Confirming doesn't close anything yet: it sets the flag that brings up the survey. The same
    // flag makes `podeEscrever` false.
    const pedirPesquisa = () => setEstado(antes => ({...antes, solicitaFinalizar: true}));
    const confirmar = () =>
      appConfirmation({
        titulo: 'ATENÇÃO!',
        msg: CONFIRMACAO,
        btnCancelText: 'Voltar',
        btnConfirmText: 'Encerrar',
        onPressConfirm: pedirPesquisa,
      });
    // The bar reads its content from the route's params, so it must be set again whenever the name
    // or the right to write changes; undefined removes the button.
    navigation.setParams({
      appBar: {
        title: nmDestinatario ?? '',
        headerRight: flPodeEscrever ? <BotaoEncerrar onPress={confirmar} /> : undefined,
      },
    });
  }, [navigation, nmDestinatario, flPodeEscrever, appConfirmation, setEstado]);
}
