import {useState} from 'react';

import {useAvaApi} from '../../../api/ava/AvaApi';
import type {ServicoAndamento} from '../../../api/ava/servicosTypes';
import {dataOf} from '../../../core/http/dataOf';
import {isDecidido} from '../../../core/http/isDecidido';
import {useOnTop} from '../../../core/hooks/useOnTop';
import {useSend} from '../../../core/hooks/useSend';
import {navigate} from '../../../core/navigation/navigate';
import {useSharedMensagemModalProvider} from '../../../shared/messages/useSharedMensagemModalProvider';
import {avaliacaoDe, isAvaliado, type Respostas} from './avaliacao';

const EM_BRANCO: Respostas = {VL_PERG_1: null, VL_PERG_2: null, OBSERVACAO: null};

export function useServicosAvaliacaoState(servico: ServicoAndamento) {
  const {avaliarServico, getServicos} = useAvaApi();
  const {setMensagem} = useSharedMensagemModalProvider();
  const isOnTop = useOnTop();
  const [respostas, setRespostas] = useState(EM_BRANCO);
  const avaliacao = avaliacaoDe(servico, respostas);

  const avisar = (dsMensagem: string) =>
    setMensagem({
      flExibir: true,
      dsTitulo: 'Ops!',
      dsMensagem,
      dsBotaoPrimario: 'Ok',
      flExibirBotaoSecundario: false,
    });

  const {send, flEnviando} = useSend(async () => {
    const answer = await avaliarServico(avaliacao);
    return isDecidido(answer) ? answer.ok : isAvaliado(servico, dataOf(await getServicos()));
  });

  const save = async () => {
    if (avaliacao.VL_PERG_1 === null || avaliacao.VL_PERG_2 === null) {
      avisar('Utilize as estrelas para definir uma nota para o serviço!');
      return;
    }
    const flAvaliado = await send();
    if (flAvaliado === undefined || !isOnTop()) return;
    if (flAvaliado) navigate('ServicosScreen');
    else avisar('Ocorreu um erro, tente novamente mais tarde');
  };

  return {
    avaliacao,
    responder: (resposta: Partial<Respostas>) => setRespostas(antes => ({...antes, ...resposta})),
    save,
    loadingAvaliar: flEnviando,
  };
}
