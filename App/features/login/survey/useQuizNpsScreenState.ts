import {useState} from 'react';

import type {Regra} from '@/api/main/acessoTypes';
import type {RespostaQuizNps} from '@/api/main/ambiente/inicioTypes';
import {useHoldScreen} from '@/core/hooks/useHoldScreen';
import {useOnTop} from '@/core/hooks/useOnTop';
import {announceSave} from '@/core/hooks/useReloadAfterSave';
import {useSend} from '@/core/hooks/useSend';
import {dataOf} from '@/core/http/dataOf';
import {sendOnce} from '@/core/http/sendOnce';
import {reset} from '@/core/navigation/navigate';
import {dialog} from '@/core/platform/dialog';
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
  const {send, flEnviando: loading} = useSend(async (respostas: RespostaQuizNps) => {
    const {end} = await sendOnce({
      key: `pesquisa ${regra.cdRegra}`,
      send: () => salvarNps(respostas),
      // If the server's reply was lost, finds out whether the student's answers have arrived. The server keeps a list
      // of what the student must do before using the app, and removes this survey from the list as soon as it has the
      // answers.
      async findRecords() {
        const pendentes = gerenciarRegrasAtivas(dataOf(await buscarRegrasAcesso()));
        return pendentes && !pendentes.some(({regra: {cdRegra}}) => cdRegra === regra.cdRegra);
      },
      recordsBefore: [],
    });
    if (end === 'enviado') announceSave();
    return end;
  });
  useHoldScreen(loading);
  const pesquisa = lerPesquisa(regra);

  // Ignores a second tap, which can still reach this screen while it is closing. It would send the student's answers
  // a second time.
  const onContinuarPress = async () => {
    if (!isOnTop()) return;
    const fim = await send({
      nrNota,
      dsOpcaoSelecionada,
      dsMotivoNota: dsMotivoNota || undefined,
      cdQuestionario: regra.cdRegra,
      dsOrigemConsulta: 'APP_NORVEL',
    });
    if (fim !== 'enviado' || !isOnTop()) return;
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
