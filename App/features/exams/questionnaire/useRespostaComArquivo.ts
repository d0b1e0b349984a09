import type {AnexoRespostaQuestao} from '@/api/main/ensino/questionariosTypes';
import {useSend} from '@/core/hooks/useSend';
import {waitForUpload} from '@/shared/attachments/uploads';
import type {useBaseComponent} from '@/shared/screens/useBaseComponent';
import {anexoDe, type ArquivoDaResposta} from './Alteracao';

interface Options extends Pick<ReturnType<typeof useBaseComponent>, 'appAlert' | 'appConfirmation'> {
  /**
   * Tells whether the file is still the one to send. If the student has removed or replaced it, or has left the
   * question, nothing is sent.
   */
  isEscolhido: (arquivo: ArquivoDaResposta) => boolean;
  /**
   * Whether the server already has a file for this question. The student is then asked before the new file replaces
   * it.
   */
  flSubstitui: boolean;
  send: (resposta: {anexo: AnexoRespostaQuestao}, flSair: boolean) => unknown;
}

/** Answers a question with a file: waits until the file is uploaded, and then sends the answer that names it. */
export function useRespostaComArquivo({isEscolhido, flSubstitui, send, appAlert, appConfirmation}: Options) {
  const esperar = useSend(async (arquivo: ArquivoDaResposta) => {
    await waitForUpload(arquivo);
    return isEscolhido(arquivo);
  });

  return {
    flEsperando: esperar.flEnviando,
    responderComArquivo: async (arquivo: ArquivoDaResposta, flSair: boolean) => {
      if (!(await esperar.send(arquivo))) return;
      const anexo = anexoDe(arquivo);
      if (!anexo) {
        appAlert('Falha no upload do arquivo, verique sua conexão ou tente novamente mais tarde.');
        return;
      }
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
