import {useState} from 'react';

import type {Regra} from '../../../api/main/acessoTypes';
import type {RespostaQuizNps} from '../../../api/main/ambiente/inicioTypes';
import {useOnTop} from '../../../core/hooks/useOnTop';
import {announceSave} from '../../../core/hooks/useReloadAfterSave';
import {useSend} from '../../../core/hooks/useSend';
import {reset} from '../../../core/navigation/navigate';
import {dialog} from '../../../core/platform/dialog';
import {lerPesquisa, type Nota} from './lerPesquisa';
import {usePesquisaSatisfacaoService} from './usePesquisaSatisfacaoService';

export function useQuizNpsScreenState(regra: Regra) {
  const {salvarNps} = usePesquisaSatisfacaoService();
  const isOnTop = useOnTop();
  const [nrNota, setNrNota] = useState<Nota>();
  const [dsOpcaoSelecionada, setDsOpcaoSelecionada] = useState<boolean>();
  const [dsMotivoNota, setDsMotivoNota] = useState('');
  const {send, flEnviando: loading} = useSend(async (respostas: RespostaQuizNps) => {
    const resposta = await salvarNps(respostas);
    if (resposta.ok) announceSave();
    return resposta;
  });
  const pesquisa = lerPesquisa(regra);

  // A second tap still meets the screen on its way out: it must neither answer nor sign in again.
  const onContinuarPress = async () => {
    if (!isOnTop()) return;
    const resposta = await send({
      nrNota,
      dsOpcaoSelecionada,
      dsMotivoNota: dsMotivoNota || undefined,
      cdQuestionario: regra.cdRegra,
      dsOrigemConsulta: 'APP_NORVEL',
    });
    if (!resposta?.ok || !isOnTop()) return;
    dialog.alert('Pesquisa respondida com sucesso!', 'Agradecemos sua participação em nossa pesquisa!');
    reset('SplashScreen');
  };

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
