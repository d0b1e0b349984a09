import {useState} from 'react';
import {Keyboard} from 'react-native';

import type {InscricaoCaptacao} from '@/api/gateway/candidatoTypes';
import {useOnTop} from '@/core/hooks/useOnTop';
import {useSend} from '@/core/hooks/useSend';
import {isPage} from '@/core/http/sendRequest';
import {replace} from '@/core/navigation/navigate';
import {session} from '@/core/session/session';
import {useStorageService} from '@/core/session/useStorageService';
import {salvarSessao} from '@/features/login/public/salvarSessao';
import {useCaptacaoService} from '../public/useCaptacaoService';

// The longest wait, in milliseconds, for the request that records in the usage log that this person has entered the
// app. If there is no answer by then, the applications are shown anyway.
const ESPERA_MAXIMA = 2000;

/** Searches a person's applications and shows them in place of the login screen. */
export function useBuscaDeInscricoes(cdCpf: string) {
  const {buscarInscricoes} = useCaptacaoService();
  const storage = useStorageService();
  const isOnTop = useOnTop();
  const [flNaoPossuiInscricoes, setNaoPossuiInscricoes] = useState(false);

  async function irParaListagem(data: InscricaoCaptacao[]) {
    void storage.set('usernameCaptacao', cdCpf);
    const {token} = await session.tokens();
    // `salvarSessao` records in the usage log that this person has entered the app, and then opens the list. The
    // timer opens the list if that takes too long.
    const abrir = () => {
      if (isOnTop()) replace('CaptacaoAcompanhamentoListagemScreen', {data});
    };
    const semResposta = setTimeout(abrir, ESPERA_MAXIMA);
    await salvarSessao(cdCpf, token, abrir).finally(() => clearTimeout(semResposta));
  }

  const {send, flEnviando} = useSend(async () => {
    Keyboard.dismiss();
    const {ok, status, data} = await buscarInscricoes(cdCpf);
    const inscricoes = status === 404 && !isPage(data) ? [] : ok ? data : undefined;
    setNaoPossuiInscricoes(inscricoes?.length === 0);
    // The list doesn't open if the applicant has closed the sheet meanwhile.
    if (inscricoes?.length && isOnTop()) await irParaListagem(inscricoes);
  });

  return {
    flBuscando: flEnviando,
    flNaoPossuiInscricoes: flNaoPossuiInscricoes && !flEnviando,
    // If `salvarSessao` fails, the error is ignored here. The list stays closed, and the applicant can search again.
    buscar: () => send().catch(() => undefined),
  };
}
