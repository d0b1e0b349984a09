import {NavigationContext} from '@react-navigation/native';
import {useContext} from 'react';

import {envioUnico} from '../../../../core/http/envioUnico';
import type {ApiResponse} from '../../../../core/http/types';
import {useQuestion} from '../../../../core/hooks/useQuestion';
import {announceSave} from '../../../../core/hooks/useReloadAfterSave';
import {dialog} from '../../../../core/platform/dialog';
import {answerOr} from '../../../../core/platform/quietly';
import {useCaptacaoService} from '../../public/useCaptacaoService';
import {ditoAoCandidato} from '../../timeline/ditoAoCandidato';
import type {PropsDaEtapa} from '../../timeline/EtapaTimelineCaptacao';
import {useOperacaoDaInscricao} from '../../useOperacaoDaInscricao';
import {mensagemDoEnvio} from './mensagemDoEnvio';
import {procurarEnvio, type TipoDeEnvio} from './procurarEnvio';

const PERDIDO: ApiResponse = {ok: false, problem: 'UNKNOWN_ERROR'};

/** Sends what a step has collected, after a question. The university's answer is shown, and everything read again. */
export function useEnvioDaEtapa(tipo: TipoDeEnvio, etapa: Pick<PropsDaEtapa, 'inscricao' | 'rowData'>) {
  const {enviarDocumentos} = useCaptacaoService();
  const {isRunning: flEnviando, once} = useOperacaoDaInscricao(tipo, etapa.inscricao);
  const perguntar = useQuestion();
  const navigation = useContext(NavigationContext);

  const enviar = (montar: () => Promise<FormData>) =>
    once(async () => {
      const {fim, answer} = await envioUnico({
        chave: `${tipo} ${etapa.inscricao.cdCandidato}`,
        enviar: () => answerOr(PERDIDO, async () => enviarDocumentos(await montar())),
        procurar: () => procurarEnvio(tipo, etapa),
      });
      if (fim !== 'enviado') return;
      ditoAoCandidato.contar(tipo, etapa.inscricao.cdCandidato);
      // Where the answer got lost, the step itself shows that all has arrived. It may have been drawn anew meanwhile:
      // its screen counts.
      if (answer?.ok && navigation?.isFocused()) dialog.alert('Atenção', mensagemDoEnvio(answer.data));
      announceSave();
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
