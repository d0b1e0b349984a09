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
  const api = useAvaApi();
  const {setMensagem} = useSharedMensagemModalProvider();
  const isOnTop = useOnTop();
  const [nota, setNota] = useState<number>();
  const [observacao, setObservacao] = useState('');

  /** When the answer got lost the ticket itself tells. */
  async function isAvaliado(): Promise<boolean> {
    const resposta = await api.getIsAvaliado(idSolicitacao);
    return resposta.ok && resposta.data?.isAvaliado === true;
  }

  const {send: avaliar, flEnviando} = useSend(async () => {
    if (!nota) return;
    clicou('BOTÃO AVALIAR');
    const resposta = await api.salvaAvaliacaoSae({
      idSolicitacao,
      avaliacaoNecessidade: nota,
      observacao: observacao || null,
    });
    const dsMensagem = (resposta.ok && resposta.data?.mensagem) || undefined;
    const flAvaliado = dsMensagem !== undefined || (await isAvaliado());
    // The ticket shows the rating also when the student has left this screen meanwhile.
    if (flAvaliado) void getIsAvaliado?.();
    if (!isOnTop()) return;
    if (!flAvaliado) {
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
