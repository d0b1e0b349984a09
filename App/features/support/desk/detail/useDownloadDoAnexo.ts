/*
 * Downloads a ticket attachment as base64, saves it and opens it, reporting progress and failures
 * in the screen's toast host. The returned function calls send, which fetches the content and
 * passes it to gravar; gravar saves it under the last part of its path and then calls abrir with
 * the path of the saved file.
 */
import {avaApi} from '@/api/ava/AvaApi';
import type {ArquivoSae} from '@/api/main/lyceum/documentosTypes';
import type {Codigo} from '@/api/types';
import {useOnTop} from '@/core/hooks/useOnTop';
import {useSend} from '@/core/hooks/useSend';
import {withinSession} from '@/core/session/withinSession';
import {abrirArquivo} from '@/shared/files/abrirArquivo';
import {FileManager} from '@/shared/files/FileManager';
import {NO_STORAGE_PERMISSION} from '@/shared/files/texts';
import type {ToastRef} from '@/shared/toasts/toast';
import {ToastUtil} from '@/shared/toasts/ToastUtil';
import {nomeDoArquivo} from './nomeDoArquivo';

const {getErrorConfig, getInfoConfig} = ToastUtil;

export function useDownloadDoAnexo(idSolicitacao: Codigo, toastRef: ToastRef) {
  const {baixarArquivoSae} = avaApi();
  const isOnTop = useOnTop();

  const avisar = (dsTitulo: string, dsSubtitulo?: string, config = getErrorConfig) =>
    ToastUtil.mostrar({dsTitulo, dsSubtitulo, config, ref: toastRef});

  // If the student has left the screen by the time the file is saved, it is neither opened nor
  // reported.
  async function abrir(caminho: string) {
    if (isOnTop() && !(await abrirArquivo(caminho)))
      avisar('Não foi possível abrir o arquivo', 'Verifique na pasta Downloads do seu dispositivo');
  }

  function gravar(base64: string, caminho: string) {
    const nome = nomeDoArquivo(caminho);
    const naoGravou = () =>
      avisar('Não foi possível salvar o arquivo', 'Verifique o espaço de armazenamento e tente novamente.');
    void new FileManager(nome).base64FileDownload(
      base64,
      nome,
      failureText =>
        failureText === NO_STORAGE_PERMISSION
          ? avisar('Não foi possível abrir o arquivo', failureText)
          : naoGravou(),
      gravado => void (gravado ? abrir(gravado) : naoGravou()),
    );
  }

  const {send} = useSend(async (arquivo: ArquivoSae) => {
    avisar('Baixando arquivo', 'Por favor, aguarde.', getInfoConfig);
    const {ok, data} = await withinSession(baixarArquivoSae({...arquivo, idSolicitacao}));
    const {fileInfo, arquivoBase64, mensagem} = (ok && data) || {};
    const base64 = fileInfo?.fileBase64;
    // A mensagem without arquivoBase64 counts as a failure even if fileInfo holds content, and the
    // toast then shows that mensagem.
    if (!base64 || (mensagem && !arquivoBase64)) avisar('FALHA AO BAIXAR O ARQUIVO', mensagem ?? undefined);
    else gravar(base64, arquivo.caminho);
    // Returned after a failed download too, because the function below reads a falsy result as
    // another transfer under way.
    return true;
  });

  return async (arquivo: ArquivoSae) => {
    if (!(await send(arquivo)))
      avisar('Há outro arquivo sendo transferido', 'Por favor, aguarde.', getInfoConfig);
  };
}
