import {useState} from 'react';

import {useAvaApi} from '@/api/ava/AvaApi';
import type {ServicoAndamento} from '@/api/ava/servicosTypes';
import {useOperation} from '@/core/hooks/operations';
import {useHoldScreen} from '@/core/hooks/useHoldScreen';
import {announceSave} from '@/core/hooks/useReloadAfterSave';
import {dataOf} from '@/core/http/dataOf';
import {sendOnce} from '@/core/http/sendOnce';
import {navigate} from '@/core/navigation/navigate';
import {useAviso} from '../useAviso';
import {avaliacaoDe, isAvaliado, type Respostas} from './avaliacao';

const FALHA = 'Ocorreu um erro, tente novamente mais tarde';
const EM_BRANCO: Respostas = {VL_PERG_1: null, VL_PERG_2: null, OBSERVACAO: null};

export function useServicosAvaliacaoState(servico: ServicoAndamento) {
  const {avaliarServico, getServicos} = useAvaApi();
  const avisar = useAviso();
  const [respostas, setRespostas] = useState(EM_BRANCO);
  const avaliacao = avaliacaoDe(servico, respostas);

  const procurar = async () => isAvaliado(servico, dataOf(await getServicos()));

  const chave = `avaliação ${avaliacao.TP_SISTEMA} ${avaliacao.ID_SOLICITACAO}`;
  const {isRunning: flEnviando, once} = useOperation(`enviar ${chave}`);
  const tellIfAway = useHoldScreen(flEnviando);

  async function enviar() {
    const {end} = await sendOnce({
      key: chave,
      send: () => avaliarServico(avaliacao),
      findRecords: procurar,
      recordsBefore: [],
    });
    if (end === 'incerto') return;
    // If the server refuses the rating, checks whether the student has already rated this request, for instance on
    // another phone. That counts as a success.
    if (end === 'falhou' && !(await procurar())) {
      if (!tellIfAway('Ops!', FALHA)) await avisar('Ops!', FALHA);
      return;
    }
    announceSave();
    if (!tellIfAway('Serviço avaliado')) navigate('ServicosScreen');
  }

  const save = () => {
    const flRespondida = avaliacao.VL_PERG_1 !== null && avaliacao.VL_PERG_2 !== null;
    void (flRespondida
      ? once(enviar)
      : avisar('Ops!', 'Utilize as estrelas para definir uma nota para o serviço!'));
  };

  return {
    avaliacao,
    responder: (resposta: Partial<Respostas>) => setRespostas(antes => ({...antes, ...resposta})),
    save,
    loadingAvaliar: flEnviando,
  };
}
