/*
 * Asks the applicant to confirm, sends the documents of a step and reports the outcome. `sendOnce`
 * makes the call and can look the upload up through `procurarEnvio`; its `end` then decides
 * between silence, a failure alert and marking the step as sent.
 */
import {NavigationContext} from '@react-navigation/native';
import {useContext} from 'react';

import {useHoldScreen} from '@/core/hooks/useHoldScreen';
import {useQuestion} from '@/core/hooks/useQuestion';
import {announceSave} from '@/core/hooks/useReloadAfterSave';
import {failedCall} from '@/core/http/failedCall';
import {sendOnce} from '@/core/http/sendOnce';
import type {ApiResponse} from '@/core/http/types';
import {dialog} from '@/core/platform/dialog';
import {captureSession} from '@/core/session/captureSession';
import {useCaptacaoService} from '../../public/useCaptacaoService';
import type {PropsDaEtapa} from '../../timeline/EtapaTimelineCaptacao';
import {useOperacaoDaInscricao} from '../../useOperacaoDaInscricao';
import {isRecebido, mensagemDoEnvio} from './mensagemDoEnvio';
import {procurarEnvio, type TipoDeEnvio} from './procurarEnvio';

/**
 * Turns an error into an answer, preferring the response kept as its cause, so that a refusal's
 * message still reaches the applicant.
 */
const respostaDe = (erro: unknown): ApiResponse =>
  ((erro as Error).cause as ApiResponse | undefined) ?? failedCall(erro);

export function useEnvioDaEtapa(
  tipo: TipoDeEnvio,
  etapa: Pick<PropsDaEtapa, 'inscricao' | 'rowData' | 'onEnviado'>,
) {
  const {enviarDocumentos} = useCaptacaoService();
  const {isRunning: flEnviando, once} = useOperacaoDaInscricao(tipo, etapa.inscricao);
  const perguntar = useQuestion();
  // Asks the screen, because a reload may have unmounted this step meanwhile.
  const navigation = useContext(NavigationContext);
  useHoldScreen(flEnviando);

  const enviar = (montar: () => Promise<FormData>) =>
    once(async () => {
      // Must be taken before the upload starts, so that a change of session meanwhile can be
      // noticed afterwards.
      const isCurrent = captureSession();
      const {end, answer} = await sendOnce({
        key: `${tipo} ${etapa.inscricao.cdCandidato}`,
        send: async () => montar().then(enviarDocumentos).catch(respostaDe),
        findRecords: () => procurarEnvio(tipo, etapa),
      });
      // Nothing is shown or marked if the outcome is unknown or the session has changed.
      if (end === 'incerto' || !isCurrent()) return;
      const mensagem = mensagemDoEnvio(answer?.data);
      // Without an answer the screen needs no alert, because it shows whether the documents are in analysis.
      const avisar = (flRespondido: boolean, semPalavras: string) => {
        // Undefined without a navigation context, which counts as not being on the screen.
        const flNaTela = navigation?.isFocused();
        if (flRespondido || !flNaTela)
          dialog.alert('Atenção', mensagem ?? (flNaTela ? undefined : semPalavras));
      };
      if (end === 'falhou') return avisar(Boolean(mensagem), 'Não foi possível enviar os documentos.');
      // Without an answer, `sendOnce` has found the documents in the university's records.
      if (!answer || isRecebido(mensagem)) etapa.onEnviado(tipo);
      // A refusal such as "A foto enviada está ilegível." gets here too: it is shown, but
      // `onEnviado` wasn't called.
      avisar(Boolean(answer), 'Documentos enviados com sucesso!');
      announceSave();
    });

  return {
    flEnviando,
    // `montar` runs only after OK, so cancelling builds no form.
    perguntarEEnviar: (pergunta: string, montar: () => Promise<FormData>) =>
      perguntar('Atenção!', pergunta, [
        {text: 'Cancelar', style: 'cancel'},
        {text: 'OK', onPress: () => void enviar(montar)},
      ]),
  };
}
