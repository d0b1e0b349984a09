/*
 * Closes a conversation with the student's ratings, identifying the request by the conversation's
 * id so that `sendOnce` can recognise it.
 */
import type {FinalizacaoAtendimento} from '@/api/main/atendimentoTypes';
import {mainApi} from '@/api/main/MainApi';
import {ifLoaded} from '@/core/http/ifLoaded';
import {sendOnce} from '@/core/http/sendOnce';
import {isFinalizada} from './conversa';

export function encerrarConversa(pesquisa: Pick<FinalizacaoAtendimento, 'id' | 'nota' | 'nota2'>) {
  const {finalizaAtendimento, getConversa} = mainApi();
  return sendOnce({
    key: `encerrar conversa ${pesquisa.id}`,
    send: () => finalizaAtendimento({...pesquisa, mediador: false, finaliza: true}),
    // Evidence of success is a reloaded conversation whose last closing entry has `finalizada`
    // set.
    findRecords: () => ifLoaded(getConversa(pesquisa.id), conversa => conversa && isFinalizada(conversa)),
    recordsBefore: [],
  });
}
