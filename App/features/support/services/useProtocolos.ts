/*
 * Downloads the PDF of a service request and tells the student by toast how it ended. The
 * request's number is the key throughout: it is claimed before the download, builds the address
 * and file name, and is released on failure. After a success it stays claimed, and the local copy
 * is forgotten unless the request is closed.
 */
import type {ServicoAndamento} from '@/api/ava/servicosTypes';
import {useBusyItems} from '@/core/hooks/useBusyItems';
import {path, raw} from '@/core/http/path';
import {screenEvents} from '@/core/log/screenEvents';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {fileCache} from '@/shared/files/ArquivoCacheOldService';
import {numberForFileName} from '@/shared/files/numberForFileName';
import {useDownloadState} from '@/shared/files/useDownloadState';
import type {ToastRef} from '@/shared/toasts/toast';
import {ToastUtil} from '@/shared/toasts/ToastUtil';
import {ENCERRADO} from './linhaDoServico';

const {logEvent} = screenEvents('ServicosScreen');

const enderecoDoProtocolo = (idProtocolo: number) =>
  path`${raw(EnvironmentConfig.baseSistemasEadURL)}/protocolo/acompanhamento.php?imprime=true&isSolicitante=1&idProtocolo=${idProtocolo}`
    .text;

/** The university changes the document until the request is closed, so the next download must get it anew. */
async function esquecerArquivo(dsUrl: string) {
  // The cache is searched by the remote address but forgets by the local one, so the entry has to
  // be found first. Without an entry there is nothing to do.
  const arquivo = await fileCache.buscarArquivoEspecificoNoCache(dsUrl);
  if (arquivo) await fileCache.forgetPath(arquivo.dsUrlLocal);
}

export function useProtocolos(toastRef: ToastRef) {
  const {downloadSimples} = useDownloadState();
  const {busyKeys: baixados, claim, release} = useBusyItems<number>();

  function baixar({sitProtocolo, sistema, ...servico}: ServicoAndamento) {
    // The claim, the address and the file name all use this one number, so an id that arrives as
    // text, such as '12', has the same key as 12.
    const idProtocolo = Number(servico.idProtocolo);
    // A refused claim ends the call before anything is logged or loaded, so a second tap during a
    // download starts no second one.
    if (!claim(idProtocolo)) return;
    void logEvent('DOWNLOAD PDF', {
      tipoConteudo: sistema ?? undefined,
      conteudo: idProtocolo,
      itemTela: 'LINK DOWNLOAD',
    });
    const dsUrl = enderecoDoProtocolo(idProtocolo);
    const aoTerminar = (failureText?: string) => {
      // Releasing the id lets the student try again. The success path below doesn't release it.
      if (failureText) {
        release(idProtocolo);
        ToastUtil.mostrar({
          dsTitulo: 'Não foi possível carregar os dados',
          dsSubtitulo: 'Por favor, tente novamente.',
          config: ToastUtil.getErrorConfig,
          ref: toastRef,
        });
        return;
      }
      if (sitProtocolo !== ENCERRADO) void esquecerArquivo(dsUrl);
      ToastUtil.mostrar({
        dsTitulo: 'Sucesso ao transferir o arquivo!',
        dsSubtitulo: 'Caso não abrir automaticamente, verifique na pasta de Downloadas do seu dispositivo.',
        config: ToastUtil.getSuccessConfig,
        ref: toastRef,
      });
    };
    void downloadSimples(dsUrl, `protocolo_${idProtocolo}_${numberForFileName()}.pdf`, undefined, aoTerminar);
  }

  return {baixados, baixar};
}
