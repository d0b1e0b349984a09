/*
 * Looks up the enrolments of a CPF and, if there are some, replaces the current screen with their
 * list. Before that it stores the CPF and saves the session, but waits for the saving only for a
 * limited time. An answer that arrives after the user has left the screen doesn't navigate.
 */
import {useState} from 'react';
import {Keyboard} from 'react-native';

import type {InscricaoCaptacao} from '@/api/gateway/candidatoTypes';
import {atMost} from '@/core/basics/atMost';
import {useOnTop} from '@/core/hooks/useOnTop';
import {useSend} from '@/core/hooks/useSend';
import {isPage} from '@/core/http/sendRequest';
import {replace} from '@/core/navigation/navigate';
import {session} from '@/core/session/session';
import {useStorageService} from '@/core/session/useStorageService';
import {salvarSessao} from '@/features/login/public/salvarSessao';
import {useCaptacaoService} from '../public/useCaptacaoService';

/** Without the usage log the list must open, too. */
const ESPERA_PELO_LOG_MS = 2000;

export function useBuscaDeInscricoes(cdCpf: string) {
  const {buscarInscricoes} = useCaptacaoService();
  const storage = useStorageService();
  const isOnTop = useOnTop();
  const [flNaoPossuiInscricoes, setNaoPossuiInscricoes] = useState(false);

  async function irParaListagem(data: InscricaoCaptacao[]) {
    void storage.set('usernameCaptacao', cdCpf);
    const {token} = await session.tokens();
    await atMost(
      ESPERA_PELO_LOG_MS,
      new Promise<void>((pronta, falhou) => salvarSessao(cdCpf, token, pronta).catch(falhou)),
    );
    // Asked again, because the user may have left during the wait above.
    if (isOnTop()) replace('CaptacaoAcompanhamentoListagemScreen', {data});
  }

  const {send, flEnviando} = useSend(async () => {
    Keyboard.dismiss();
    const {ok, status, data} = await buscarInscricoes(cdCpf);
    // A 404 means an empty list, unless its body is a page. After other failures the value is
    // undefined, so the screen doesn't claim that there are no enrolments.
    const inscricoes = status === 404 && !isPage(data) ? [] : ok ? data : undefined;
    setNaoPossuiInscricoes(inscricoes?.length === 0);
    if (inscricoes?.length && isOnTop()) await irParaListagem(inscricoes);
  });

  return {
    flBuscando: flEnviando,
    flNaoPossuiInscricoes: flNaoPossuiInscricoes && !flEnviando,
    buscar: send,
  };
}
