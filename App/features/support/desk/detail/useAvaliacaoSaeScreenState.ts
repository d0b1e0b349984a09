import {useState} from 'react';

import {useAvaApi} from '../../../../api/ava/AvaApi';
import {useOnTop} from '../../../../core/hooks/useOnTop';
import {useSend} from '../../../../core/hooks/useSend';
import {eventosDaTela} from '../../../../core/log/eventosDaTela';
import type {ScreenProps} from '../../../../core/navigation/routeTypes';
import {dialog} from '../../../../core/platform/dialog';
import {useSharedMensagemModalProvider} from '../../../../shared/messages/useSharedMensagemModalProvider';

const {registrar, useAcessoTela} = eventosDaTela('AvaliacaoSaeScreen');

const clicou = (itemTela: string) => void registrar('CLICOU', {tipoConteudo: 'BOTÃO', itemTela});

export function useAvaliacaoSaeScreenState({navigation, route: {params}}: ScreenProps<'AvaliacaoSaeScreen'>) {
  useAcessoTela();
  const {
    sae: {idSolicitacao},
    getIsAvaliado,
  } = params;
  const {salvaAvaliacaoSae} = useAvaApi();
  const {setMensagem} = useSharedMensagemModalProvider();
  const isOnTop = useOnTop();
  const [nota, setNota] = useState<number>();
  const [observacao, setObservacao] = useState('');

  const {send: avaliar, flEnviando} = useSend(async () => {
    if (!nota) return;
    clicou('BOTÃO AVALIAR');
    const resposta = await salvaAvaliacaoSae({
      idSolicitacao,
      avaliacaoNecessidade: nota,
      observacao: observacao || null,
    });
    const dsMensagem = resposta.ok && resposta.data?.mensagem;
    // The ticket shows the rating also when the student has left this screen meanwhile.
    if (dsMensagem) void getIsAvaliado?.();
    if (!isOnTop()) return;
    if (!dsMensagem) {
      dialog.alert(
        'Erro',
        'Não foi possível avaliar o Atendimento Eletrônico nesse momento, tente novamente mais tarde.',
      );
      return;
    }
    setMensagem({flExibir: true, dsTitulo: 'Sucesso', dsMensagem, dsBotaoPrimario: 'Ok'});
    navigation.goBack();
  });

  return {
    nota,
    setNota,
    observacao,
    setObservacao,
    flEnviando,
    avaliar,
    cancelar() {
      clicou('BOTÃO CANCELAR');
      void getIsAvaliado?.();
      navigation.goBack();
    },
  };
}
