import {NavigationContext} from '@react-navigation/native';
import {useContext} from 'react';

import {usePergunta} from '../../../../core/hooks/usePergunta';
import {gravou} from '../../../../core/hooks/useRelerAposGravar';
import {dialog} from '../../../../core/platform/dialog';
import {answerOr} from '../../../../core/platform/quietly';
import {useCaptacaoService} from '../../public/useCaptacaoService';
import type {PropsDaEtapa} from '../../timeline/EtapaTimelineCaptacao';
import {useUmaPorVez} from '../useUmaPorVez';
import {mensagemDoEnvio} from './mensagemDoEnvio';

/** Sends what a step has collected, after a question. The university's answer is shown, and everything read again. */
export function useEnvioDaEtapa(tipo: string, {inscricao}: Pick<PropsDaEtapa, 'inscricao'>) {
  const {enviarDocumentos} = useCaptacaoService();
  const {flEmCurso: flEnviando, umaPorVez} = useUmaPorVez(tipo, inscricao);
  const perguntar = usePergunta();
  const navigation = useContext(NavigationContext);

  const enviar = (montar: () => Promise<FormData>) =>
    umaPorVez(async () => {
      const resposta = await answerOr(undefined, async () => enviarDocumentos(await montar()));
      if (!resposta) return;
      // The step may have been drawn anew meanwhile: its screen counts.
      if (navigation?.isFocused()) dialog.alert('Atenção', mensagemDoEnvio(resposta.data));
      gravou();
    });

  return {
    flEnviando,
    perguntarEEnviar: (pergunta: string, montar: () => Promise<FormData>) =>
      perguntar('Atenção!', pergunta, [
        {text: 'Cancelar', style: 'cancel'},
        {text: 'OK', onPress: () => void enviar(montar)},
      ]),
  };
}
