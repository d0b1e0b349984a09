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

const respostaDe = (erro: unknown): ApiResponse =>
  ((erro as Error).cause as ApiResponse | undefined) ?? failedCall(erro);

/**
 * Asks for confirmation and then sends the documents of a step. Afterwards the university's answer is shown, and all
 * data is loaded again.
 */
export function useEnvioDaEtapa(
  tipo: TipoDeEnvio,
  etapa: Pick<PropsDaEtapa, 'inscricao' | 'rowData' | 'onEnviado'>,
) {
  const {enviarDocumentos} = useCaptacaoService();
  const {isRunning: flEnviando, once} = useOperacaoDaInscricao(tipo, etapa.inscricao);
  const perguntar = useQuestion();
  // Tells at the end whether the screen is still visible. This step can't tell, because a reload may have unmounted
  // it meanwhile.
  const navigation = useContext(NavigationContext);
  useHoldScreen(flEnviando);

  const enviar = (montar: () => Promise<FormData>) =>
    once(async () => {
      const isCurrent = captureSession();
      const {end, answer} = await sendOnce({
        key: `${tipo} ${etapa.inscricao.cdCandidato}`,
        send: async () => montar().then(enviarDocumentos).catch(respostaDe),
        findRecords: () => procurarEnvio(tipo, etapa),
      });
      if (end === 'incerto' || !isCurrent()) return;
      const mensagem = mensagemDoEnvio(answer?.data);
      // Tells the result in an alert, with the university's message if there is one. An applicant who has left the
      // screen reads `semPalavras` if there is no message. An applicant who is still on the screen gets no alert if
      // the university hasn't answered, because the screen shows whether the documents are now under analysis.
      const avisar = (flRespondido: boolean, semPalavras: string) => {
        const flNaTela = navigation?.isFocused();
        if (flRespondido || !flNaTela)
          dialog.alert('Atenção', mensagem ?? (flNaTela ? undefined : semPalavras));
      };
      if (end === 'falhou') return avisar(Boolean(mensagem), 'Não foi possível enviar os documentos.');
      // Marks the documents as sent unless the university refuses them in its message. Without an answer there is no
      // message, but `sendOnce` has found the documents in the university's records.
      if (!answer || isRecebido(mensagem)) etapa.onEnviado(tipo);
      avisar(Boolean(answer), 'Documentos enviados com sucesso!');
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
