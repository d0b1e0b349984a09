import {useState} from 'react';

import {useAvaApi} from '../../../../api/ava/AvaApi';
import {dataOf} from '../../../../core/http/dataOf';
import {envioUnico} from '../../../../core/http/envioUnico';
import {useOperation} from '../../../../core/hooks/operations';
import {useHoldScreen} from '../../../../core/hooks/useHoldScreen';
import {eventosDaTela} from '../../../../core/log/eventosDaTela';
import type {ScreenProps} from '../../../../core/navigation/routeTypes';
import {dialog} from '../../../../core/platform/dialog';
import {useSharedMensagemModalProvider} from '../../../../shared/messages/useSharedMensagemModalProvider';

const {registrar, useAcessoTela} = eventosDaTela('AvaliacaoSaeScreen');

const FALHA = 'Não foi possível avaliar o Atendimento Eletrônico nesse momento, tente novamente mais tarde.';

const clicou = (itemTela: string) => void registrar('CLICOU', {tipoConteudo: 'BOTÃO', itemTela});

export function useAvaliacaoSaeScreenState({navigation, route: {params}}: ScreenProps<'AvaliacaoSaeScreen'>) {
  useAcessoTela();
  const {
    sae: {idSolicitacao},
    getIsAvaliado,
  } = params;
  const api = useAvaApi();
  const {avisar} = useSharedMensagemModalProvider();
  const [nota, setNota] = useState<number>();
  const [observacao, setObservacao] = useState('');

  const {isRunning: flEnviando, once} = useOperation(`avaliar atendimento ${idSolicitacao}`);
  const tellIfAway = useHoldScreen(flEnviando);

  async function avaliar() {
    if (!nota) return;
    clicou('BOTÃO AVALIAR');
    const {fim, answer} = await envioUnico({
      chave: `avaliação do atendimento ${idSolicitacao}`,
      enviar: () =>
        api.salvaAvaliacaoSae({idSolicitacao, avaliacaoNecessidade: nota, observacao: observacao || null}),
      procurar: async () => dataOf(await api.getIsAvaliado(idSolicitacao))?.isAvaliado ?? undefined,
      antes: [],
      isAceito: resposta => Boolean(dataOf(resposta)?.mensagem),
    });
    // Updates the screen with the ticket's details, which shows whether the ticket is rated, even if the student has
    // left this screen meanwhile.
    void getIsAvaliado?.();
    if (fim === 'incerto') return;
    if (fim === 'falhou') {
      if (!tellIfAway('Erro', FALHA)) dialog.alert('Erro', FALHA);
      return;
    }
    const dsMensagem = (answer && dataOf(answer)?.mensagem) || undefined;
    if (tellIfAway('Sucesso', dsMensagem)) return;
    avisar('Sucesso', dsMensagem);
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
