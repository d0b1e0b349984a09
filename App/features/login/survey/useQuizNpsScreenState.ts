/*
 * Collects the answers to a survey and sends them to the server. What may be sent depends on the
 * survey that `lerPesquisa` reads from the rule. Both a successful sending and going back end at
 * the splash screen, which starts the login again.
 */
import {useState} from 'react';

import type {Regra} from '@/api/main/acessoTypes';
import type {RespostaQuizNps} from '@/api/main/ambiente/inicioTypes';
import {useOnTop} from '@/core/hooks/useOnTop';
import {useSendAndTell} from '@/core/hooks/useSendAndTell';
import {dataOf} from '@/core/http/dataOf';
import {sendOnce} from '@/core/http/sendOnce';
import {reset} from '@/core/navigation/navigate';
import {useRegraAcessoService} from '../public/useRegraAcessoService';
import {lerPesquisa, type Nota} from './lerPesquisa';
import {usePesquisaSatisfacaoService} from './usePesquisaSatisfacaoService';

export function useQuizNpsScreenState(regra: Regra) {
  const {salvarNps} = usePesquisaSatisfacaoService();
  const {buscarRegrasAcesso, gerenciarRegrasAtivas} = useRegraAcessoService();
  const isOnTop = useOnTop();
  const [nrNota, setNrNota] = useState<Nota>();
  const [dsOpcaoSelecionada, setDsOpcaoSelecionada] = useState<boolean>();
  const [dsMotivoNota, setDsMotivoNota] = useState('');
  const {send, flEnviando: loading} = useSendAndTell({
    send: (respostas: RespostaQuizNps) =>
      sendOnce({
        key: `pesquisa ${regra.cdRegra}`,
        send: () => salvarNps(respostas),
        // The server keeps the survey among the access rules until it has the answers.
        async findRecords() {
          // The survey counts as answered once its rule is no longer pending. If there is no list,
          // that proves nothing, so the empty result is passed on.
          const pendentes = gerenciarRegrasAtivas(dataOf(await buscarRegrasAcesso()));
          return pendentes && !pendentes.some(({regra: {cdRegra}}) => cdRegra === regra.cdRegra);
        },
        recordsBefore: [],
      }),
    ifSent: {
      message: ['Pesquisa respondida com sucesso!', 'Agradecemos sua participação em nossa pesquisa!'],
      next: () => reset('SplashScreen'),
    },
    ifFailed: {},
  });
  const pesquisa = lerPesquisa(regra);

  // A second tap can still reach this screen while it is closing, and would send the answers again.
  const onContinuarPress = () => {
    if (!isOnTop()) return;
    // The score goes back unchanged, so '10' stays a text. An empty reason is left undefined.
    void send({
      nrNota,
      dsOpcaoSelecionada,
      dsMotivoNota: dsMotivoNota || undefined,
      cdQuestionario: regra.cdRegra,
      dsOrigemConsulta: 'APP_NORVEL',
    });
  };

  // A survey that requires no score can be sent without any answer. Otherwise `nrNota` must be
  // set, and 0 counts as set.
  return {
    pesquisa,
    nrNota,
    setNrNota,
    dsOpcaoSelecionada,
    setDsOpcaoSelecionada,
    setDsMotivoNota,
    loading,
    flPodeContinuar: !loading && !(pesquisa.flNotaObrigatoria && nrNota === undefined),
    onContinuarPress,
    onVoltar: () => {
      if (isOnTop()) reset('SplashScreen');
    },
  };
}
