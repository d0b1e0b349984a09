/*
 * Registers a ticket and gives back its number, or looks in the student's list for one that has
 * already arrived. Both paths describe the ticket through envioDe, so they agree on its key and on
 * which records resemble it.
 */
import {avaApi} from '@/api/ava/AvaApi';
import type {ListaSolicitacoesSae, NovaSolicitacaoSae} from '@/api/ava/saeTypes';
import type {Codigo} from '@/api/types';
import {recordsOf} from '@/core/basics/recordsOf';
import {useSendOnceWithList} from '@/core/hooks/useSendOnceWithList';
import {dataOf} from '@/core/http/dataOf';
import {findArrived} from '@/core/http/findArrived';
import type {Outcome} from '@/core/http/sendOnce';

type Registro = {end: 'enviado'; protocolo: Codigo} | Exclude<Outcome, {end: 'enviado'}>;

/**
 * The key is the whole content, so a ticket with one letter changed counts as another one.
 */
const envioDe = (nova: NovaSolicitacaoSae) => ({
  key: `atendimento ${JSON.stringify(nova)}`,
  // The list is matched by subject, as its descricao holds the subject's name and not the text
  // that the student wrote.
  similarRecords: (lista: ListaSolicitacoesSae | undefined) =>
    recordsOf(lista?.listaSolicitacao)
      .filter(({descricao}) => descricao === nova.assunto)
      .map(({idSolicitacao}) => idSolicitacao),
});

export function useRegistroDeAtendimento() {
  const {salvaSae, listaSaeAluno} = avaApi();
  const enviarUmaVez = useSendOnceWithList(listaSaeAluno);

  return {
    async registrar(nova: NovaSolicitacaoSae): Promise<Registro> {
      const desfecho = await enviarUmaVez({
        ...envioDe(nova),
        send: () => salvaSae(nova),
        // The ticket was saved only if the answer contains its number.
        isAccepted: answer => Boolean(dataOf(answer)?.solicitacao),
      });
      if (desfecho.end !== 'enviado') return desfecho;
      // A number found in the list goes before the one in the answer; with neither, the ticket
      // counts as failed.
      const protocolo = desfecho.record ?? (desfecho.answer && dataOf(desfecho.answer)?.solicitacao);
      return protocolo ? {end: 'enviado', protocolo} : {end: 'falhou'};
    },
    acharRegistrado: (nova: NovaSolicitacaoSae) => findArrived(envioDe(nova), listaSaeAluno),
  };
}
