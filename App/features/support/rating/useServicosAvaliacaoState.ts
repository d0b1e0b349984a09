/*
 * Holds the answers of the rating form and sends them for one service. Every render joins the
 * answers with the service into the record that both the form and the request use. save checks the
 * marks, then send goes through sendOnce, and a failure is checked against the server's list
 * before it counts as one.
 */
import {useState} from 'react';

import {avaApi} from '@/api/ava/AvaApi';
import type {ServicoAndamento} from '@/api/ava/servicosTypes';
import {useSendAndTell} from '@/core/hooks/useSendAndTell';
import {dataOf} from '@/core/http/dataOf';
import {sendOnce} from '@/core/http/sendOnce';
import {navigate} from '@/core/navigation/navigate';
import {useAviso} from '../useAviso';
import {avaliacaoDe, isAvaliado, type Respostas} from './avaliacao';

const FALHA = 'Ocorreu um erro, tente novamente mais tarde';
/**
 * Null marks stand for unanswered questions, so blank answers can't be mistaken for a mark of 0.
 */
const EM_BRANCO: Respostas = {VL_PERG_1: null, VL_PERG_2: null, OBSERVACAO: null};

export function useServicosAvaliacaoState(servico: ServicoAndamento) {
  const {avaliarServico, getServicos} = avaApi();
  const avisar = useAviso();
  const [respostas, setRespostas] = useState(EM_BRANCO);
  const avaliacao = avaliacaoDe(servico, respostas);

  // Fetches the list anew at each call. It yields undefined if the list can't be had, and a failed
  // sending then stays failed.
  const procurar = async () => isAvaliado(servico, dataOf(await getServicos()));

  // System and code together name the rating, so equal codes from two systems don't share a key.
  const chave = `avaliação ${avaliacao.TP_SISTEMA} ${avaliacao.ID_SOLICITACAO}`;
  const {send, flEnviando} = useSendAndTell({
    operation: `enviar ${chave}`,
    async send() {
      const desfecho = await sendOnce({
        key: chave,
        send: () => avaliarServico(avaliacao),
        findRecords: procurar,
        recordsBefore: [],
      });
      // The server also refuses the rating of a service that the student has already rated on another phone.
      return desfecho.end === 'falhou' && (await procurar()) ? {end: 'enviado' as const} : desfecho;
    },
    ifSent: {messageIfAway: ['Serviço avaliado'], next: () => navigate('ServicosScreen')},
    ifFailed: {message: ['Ops!', FALHA], show: avisar},
  });

  const save = () => {
    // Compares with null so that a mark of 0 would count as an answer. The remark may stay empty.
    const flRespondida = avaliacao.VL_PERG_1 !== null && avaliacao.VL_PERG_2 !== null;
    void (flRespondida
      ? send()
      : avisar('Ops!', 'Utilize as estrelas para definir uma nota para o serviço!'));
  };

  return {
    avaliacao,
    // Merges into the latest state, so two changes before the next render both survive.
    responder: (resposta: Partial<Respostas>) => setRespostas(antes => ({...antes, ...resposta})),
    save,
    loadingAvaliar: flEnviando,
  };
}
