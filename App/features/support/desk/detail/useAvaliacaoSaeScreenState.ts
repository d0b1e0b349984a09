/*
 * Holds the rating form of one ticket and sends it. avaliar logs the click, sends through
 * sendOnce, asks the details screen to check again whether the ticket is rated, and then shows the
 * outcome; a success also goes back.
 */
import {useState} from 'react';

import {avaApi} from '@/api/ava/AvaApi';
import {useSendAndTell} from '@/core/hooks/useSendAndTell';
import {dataOf} from '@/core/http/dataOf';
import {sendOnce} from '@/core/http/sendOnce';
import {screenEvents} from '@/core/log/screenEvents';
import type {ScreenProps} from '@/core/navigation/routeTypes';
import {useSharedMensagemModalProvider} from '@/shared/messages/useSharedMensagemModalProvider';

const {logEvent, useLogOpening} = screenEvents('AvaliacaoSaeScreen');

const FALHA = 'Não foi possível avaliar o Atendimento Eletrônico nesse momento, tente novamente mais tarde.';

const clicou = (itemTela: string) => void logEvent('CLICOU', {tipoConteudo: 'BOTÃO', itemTela});

export function useAvaliacaoSaeScreenState({navigation, route: {params}}: ScreenProps<'AvaliacaoSaeScreen'>) {
  useLogOpening();
  const {
    sae: {idSolicitacao},
    getIsAvaliado,
  } = params;
  const api = avaApi();
  const {notify} = useSharedMensagemModalProvider();
  const [nota, setNota] = useState<number>();
  const [observacao, setObservacao] = useState('');

  const {send, flEnviando} = useSendAndTell({
    operation: `avaliar atendimento ${idSolicitacao}`,
    async send(avaliacaoNecessidade: number) {
      clicou('BOTÃO AVALIAR');
      const desfecho = await sendOnce({
        key: `avaliação do atendimento ${idSolicitacao}`,
        // An empty remark is sent as null.
        send: () =>
          api.salvaAvaliacaoSae({idSolicitacao, avaliacaoNecessidade, observacao: observacao || null}),
        // Looks up whether the ticket is already rated; a null or missing flag becomes undefined,
        // which stays distinct from a plain false.
        findRecords: async () => dataOf(await api.getIsAvaliado(idSolicitacao))?.isAvaliado ?? undefined,
        recordsBefore: [],
        // An answer without a mensagem isn't taken as accepted, even if the request itself
        // succeeded.
        isAccepted: resposta => Boolean(dataOf(resposta)?.mensagem),
      });
      // The screen below would otherwise go on offering the rating.
      void getIsAvaliado?.();
      return desfecho;
    },
    // There may be no answer to quote here, in which case just the title 'Sucesso' is passed.
    ifSent: ({answer}) => ({
      message: ['Sucesso', (answer && dataOf(answer)?.mensagem) || undefined],
      show: notify,
      next: () => navigation.goBack(),
    }),
    ifFailed: {message: ['Erro', FALHA]},
  });

  return {
    nota,
    setNota,
    observacao,
    setObservacao,
    flEnviando,
    // Without a rating, nothing is sent or logged.
    avaliar: () => (nota ? send(nota) : undefined),
    cancelar() {
      clicou('BOTÃO CANCELAR');
      void getIsAvaliado?.();
      navigation.goBack();
    },
  };
}
