import {useState} from 'react';
import {Keyboard} from 'react-native';

import type {InscricaoCaptacao} from '../../../api/gateway/candidatoTypes';
import {useOnTop} from '../../../core/hooks/useOnTop';
import {useSend} from '../../../core/hooks/useSend';
import {isPage} from '../../../core/http/sendRequest';
import {replace} from '../../../core/navigation/navigate';
import {session} from '../../../core/session/session';
import {useStorageService} from '../../../core/session/useStorageService';
import {salvarSessao} from '../../login/public/salvarSessao';
import {useCaptacaoService} from '../public/useCaptacaoService';

// Long enough for a slow usage log; a silent one keeps nobody from his applications.
const ESPERA_MAXIMA = 2000;

/** Looks for a person's applications, and shows them in the place of the login screen. */
export function useBuscaDeInscricoes(cdCpf: string) {
  const {buscarInscricoes} = useCaptacaoService();
  const storage = useStorageService();
  const isOnTop = useOnTop();
  const [flNaoPossuiInscricoes, setNaoPossuiInscricoes] = useState(false);

  async function irParaListagem(data: InscricaoCaptacao[]) {
    void storage.set('usernameCaptacao', cdCpf);
    const {token} = await session.tokens();
    // The list's usage events belong to the access that is recorded here.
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
    // Whoever has closed the sheet meanwhile wants no list any more.
    if (inscricoes?.length && isOnTop()) await irParaListagem(inscricoes);
  });

  return {
    flBuscando: flEnviando,
    flNaoPossuiInscricoes: flNaoPossuiInscricoes && !flEnviando,
    // An access that can't be recorded opens nothing: the applicant can search again.
    buscar: () => send().catch(() => undefined),
  };
}
