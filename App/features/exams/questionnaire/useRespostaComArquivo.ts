/*
 * Sends an answer whose file may still be uploading: it waits for the upload, checks that the file
 * is still the chosen one and only then hands its attachment to `send`. If an earlier attachment
 * would be replaced, the student has to confirm first.
 */
import type {AnexoRespostaQuestao} from '@/api/main/ensino/questionariosTypes';
import {useSend} from '@/core/hooks/useSend';
import {waitForUpload} from '@/shared/attachments/uploads';
import type {useBaseComponent} from '@/shared/screens/useBaseComponent';
import {anexoDe, type ArquivoDaResposta} from './Alteracao';

interface Options extends Pick<ReturnType<typeof useBaseComponent>, 'appAlert' | 'appConfirmation'> {
  /** False if the student has removed or replaced the file, or left the question: nothing is sent then. */
  isEscolhido: (arquivo: ArquivoDaResposta) => boolean;
  flSubstitui: boolean;
  send: (resposta: {anexo: AnexoRespostaQuestao}, flSair: boolean) => unknown;
}

export function useRespostaComArquivo({isEscolhido, flSubstitui, send, appAlert, appConfirmation}: Options) {
  const esperar = useSend(async (arquivo: ArquivoDaResposta) => {
    // The student can change the choice during this wait, so it is checked afterwards.
    await waitForUpload(arquivo);
    return isEscolhido(arquivo);
  });

  return {
    flEsperando: esperar.flEnviando,
    responderComArquivo: async (arquivo: ArquivoDaResposta, flSair: boolean) => {
      if (!(await esperar.send(arquivo))) return;
      const anexo = anexoDe(arquivo);
      // Without an attachment there is nothing to send, so the student gets an alert and `send`
      // isn't called.
      if (!anexo) {
        appAlert('Falha no upload do arquivo, verique sua conexão ou tente novamente mais tarde.');
        return;
      }
      // Shared by the direct path and the confirmation, so both send the same attachment and
      // `flSair`.
      const enviarAnexo = () => void send({anexo}, flSair);
      if (!flSubstitui) return enviarAnexo();
      appConfirmation({
        titulo: 'Confirmação',
        msg: 'Deseja substituir o anexo já enviado anteriormente?',
        onPressConfirm: enviarAnexo,
      });
    },
  };
}
