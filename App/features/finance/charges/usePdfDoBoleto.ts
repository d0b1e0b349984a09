/*
 * Downloads the PDF of a slip and shows a toast if that fails. `usaRotasLormi` decides between two
 * servers, each with its own address, headers and download function. `useSend` wraps both routes,
 * so the caller gets a single `baixar` and a single busy flag.
 */
import {conferirDownload} from '@/api/kestraboni/comTokenKestraboni';
import {paymentBaseApi} from '@/api/kestraboni/KestraboniFinanceiroApi';
import {usaRotasLormi} from '@/api/kestraboni/rotasLormi';
import type {Codigo} from '@/api/types';
import {useSend} from '@/core/hooks/useSend';
import {path, raw} from '@/core/http/path';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {useDownloadState} from '@/shared/files/useDownloadState';
import type {ToastRef} from '@/shared/toasts/toast';
import {ToastUtil} from '@/shared/toasts/ToastUtil';
import {financeiroLog} from '../financeiroLog';
import {useFinanceiroService} from '../public/useFinanceiroService';

export function usePdfDoBoleto(toastRef: ToastRef) {
  const {cdUsuario} = useGlobalContextService();
  const {getPdfFinanceiroLink, headerLyceumApi} = useFinanceiroService();
  const {download, baixarAbrirArquivo} = useDownloadState();

  const avisar = (dsTitulo: string, dsSubtitulo: string) =>
    ToastUtil.mostrar({dsTitulo, dsSubtitulo, config: ToastUtil.getErrorConfig, ref: toastRef});

  // The headers and `isChecked` belong to this very address, so `conferirDownload` must finish
  // before the download starts.
  const baixarDaIrma = async (boleto: Codigo, aluno: string) => {
    const address = path`${raw(EnvironmentConfig.baseApiFinanceiroKestraboni + paymentBaseApi)}/billing/billet/norvel/${aluno}/${boleto}`;
    const {headers, isChecked} = await conferirDownload(address);
    // `baixarAbrirArquivo` tells by `onEnd` that it has finished. The promise turns this into
    // something to wait for, otherwise `baixar` would end while the file is still loading.
    await new Promise<void>(onEnd => {
      void baixarAbrirArquivo({
        dsUrl: address.text,
        fileName: `${boleto}.pdf`,
        headers,
        isChecked,
        onEnd,
        toastRef,
      });
    });
  };

  const {send: baixar, flEnviando: flBaixando} = useSend(async (boleto: Codigo) => {
    // The student's number is part of both requests, so nothing is logged or requested without it.
    if (!cdUsuario) return avisar('Não foi possível baixar o boleto.', 'Por favor, tente logar novamente');
    financeiroLog.baixouPdf();
    try {
      // The `await` after `return` matters: without it a rejected promise would leave the `try`
      // block before failing, and the toast below would not appear.
      if (await usaRotasLormi()) return await baixarDaIrma(boleto, cdUsuario);
      const dsUrl = String(getPdfFinanceiroLink(boleto, cdUsuario));
      await download(dsUrl, 'pdf', false, headerLyceumApi, `${boleto}.pdf`, toastRef);
      financeiroLog.baixouPdf(dsUrl);
    } catch {
      avisar('Erro ao baixar boleto.', 'Tente novamente mais tarde.');
    }
  });
  return {baixar, flBaixando};
}
