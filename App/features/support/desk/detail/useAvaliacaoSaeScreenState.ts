import {useState} from 'react';

import {useAvaApi} from '@/api/ava/AvaApi';
import {useOperation} from '@/core/hooks/operations';
import {useHoldScreen} from '@/core/hooks/useHoldScreen';
import {dataOf} from '@/core/http/dataOf';
import {sendOnce} from '@/core/http/sendOnce';
import {screenEvents} from '@/core/log/screenEvents';
import type {ScreenProps} from '@/core/navigation/routeTypes';
import {dialog} from '@/core/platform/dialog';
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
  const api = useAvaApi();
  const {notify} = useSharedMensagemModalProvider();
  const [nota, setNota] = useState<number>();
  const [observacao, setObservacao] = useState('');

  const {isRunning: flEnviando, once} = useOperation(`avaliar atendimento ${idSolicitacao}`);
  const tellIfAway = useHoldScreen(flEnviando);

  async function avaliar() {
    if (!nota) return;
    clicou('BOTÃO AVALIAR');
    const {end, answer} = await sendOnce({
      key: `avaliação do atendimento ${idSolicitacao}`,
      send: () =>
        api.salvaAvaliacaoSae({idSolicitacao, avaliacaoNecessidade: nota, observacao: observacao || null}),
      findRecords: async () => dataOf(await api.getIsAvaliado(idSolicitacao))?.isAvaliado ?? undefined,
      recordsBefore: [],
      isAccepted: resposta => Boolean(dataOf(resposta)?.mensagem),
    });
    // Lets the screen with the ticket's details ask again whether the ticket is rated. Otherwise it would go on
    // offering to rate the ticket. This is also needed if the student has left this screen meanwhile.
    void getIsAvaliado?.();
    if (end === 'incerto') return;
    if (end === 'falhou') {
      if (!tellIfAway('Erro', FALHA)) dialog.alert('Erro', FALHA);
      return;
    }
    const dsMensagem = (answer && dataOf(answer)?.mensagem) || undefined;
    if (tellIfAway('Sucesso', dsMensagem)) return;
    notify('Sucesso', dsMensagem);
    navigation.goBack();
  }

  return {
    nota,
    setNota,
    observacao,
    setObservacao,
    flEnviando,
    avaliar: () => once(avaliar),
    cancelar() {
      clicou('BOTÃO CANCELAR');
      void getIsAvaliado?.();
      navigation.goBack();
    },
  };
}
