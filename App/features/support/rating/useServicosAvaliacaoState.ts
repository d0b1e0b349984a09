import {useState} from 'react';

import {useAvaApi} from '../../../api/ava/AvaApi';
import type {ServicoAndamento} from '../../../api/ava/servicosTypes';
import {dataOf} from '../../../core/http/dataOf';
import {envioUnico} from '../../../core/http/envioUnico';
import {useOnTop} from '../../../core/hooks/useOnTop';
import {useSend} from '../../../core/hooks/useSend';
import {navigate} from '../../../core/navigation/navigate';
import {useAviso} from '../useAviso';
import {avaliacaoDe, isAvaliado, type Respostas} from './avaliacao';

const EM_BRANCO: Respostas = {VL_PERG_1: null, VL_PERG_2: null, OBSERVACAO: null};

export function useServicosAvaliacaoState(servico: ServicoAndamento) {
  const {avaliarServico, getServicos} = useAvaApi();
  const avisar = useAviso();
  const isOnTop = useOnTop();
  const [respostas, setRespostas] = useState(EM_BRANCO);
  const avaliacao = avaliacaoDe(servico, respostas);

  const procurar = async () => isAvaliado(servico, dataOf(await getServicos()));

  const {send, flEnviando} = useSend(async () => {
    const {fim} = await envioUnico({
      chave: `avaliação ${avaliacao.TP_SISTEMA} ${avaliacao.ID_SOLICITACAO}`,
      enviar: () => avaliarServico(avaliacao),
      procurar,
      antes: [],
    });
    if (fim === 'incerto') return;
    // A refusal can mean that it was rated on another phone.
    if (fim === 'falhou' && !(await procurar()))
      await avisar('Ops!', 'Ocorreu um erro, tente novamente mais tarde');
    else if (isOnTop()) navigate('ServicosScreen');
  });

  const save = () => {
    const flRespondida = avaliacao.VL_PERG_1 !== null && avaliacao.VL_PERG_2 !== null;
    void (flRespondida
      ? send()
      : avisar('Ops!', 'Utilize as estrelas para definir uma nota para o serviço!'));
  };

  return {
    avaliacao,
    responder: (resposta: Partial<Respostas>) => setRespostas(antes => ({...antes, ...resposta})),
    save,
    loadingAvaliar: flEnviando,
  };
}
