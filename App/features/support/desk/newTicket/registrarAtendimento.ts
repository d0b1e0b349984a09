/*
 * Sends a new ticket through sendOnce and reports either its protocol number or the outcome that
 * prevented it.
 */
import {avaApi} from '@/api/ava/AvaApi';
import type {NovaSolicitacaoSae} from '@/api/ava/saeTypes';
import type {Codigo} from '@/api/types';
import {recordsOf} from '@/core/basics/recordsOf';
import {dataOf} from '@/core/http/dataOf';
import {ifLoaded} from '@/core/http/ifLoaded';
import {type Outcome, sendOnce} from '@/core/http/sendOnce';

type Registro = {end: 'enviado'; protocolo: Codigo} | Exclude<Outcome, {end: 'enviado'}>;

export async function registrarAtendimento(nova: NovaSolicitacaoSae): Promise<Registro> {
  const {salvaSae, listaSaeAluno} = avaApi();
  // The key holds the full content, so changing any field makes it a different request. Existing
  // tickets are matched by subject, and their ids serve as records.
  const desfecho = await sendOnce({
    key: `atendimento ${JSON.stringify(nova)}`,
    send: () => salvaSae(nova),
    findRecords: () =>
      ifLoaded(listaSaeAluno(), lista =>
        recordsOf(lista?.listaSolicitacao)
          .filter(({descricao}) => descricao === nova.assunto)
          .map(({idSolicitacao}) => idSolicitacao),
      ),
    // The ticket was saved only if the answer contains its number.
    isAccepted: answer => Boolean(dataOf(answer)?.solicitacao),
  });
  if (desfecho.end !== 'enviado') return desfecho;
  // A record from sendOnce takes precedence over the number in the answer; with neither, the
  // result is "falhou".
  const protocolo = desfecho.record ?? (desfecho.answer && dataOf(desfecho.answer)?.solicitacao);
  return protocolo ? {end: 'enviado', protocolo} : {end: 'falhou'};
}
