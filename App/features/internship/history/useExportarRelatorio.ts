/*
 * Exports the given days as a PDF: asks for permission, builds the HTML, saves the file and opens
 * it. The days are the ones passed by the caller, so the report follows the filter in use.
 */
import dayjs from 'dayjs';

import type {FrequenciaEstagio} from '@/api/gateway/frequenciaTypes';
import type {EstagioAluno} from '@/api/main/ambiente/estagioTypes';
import {answerOr} from '@/core/basics/quietly';
import {useSend} from '@/core/hooks/useSend';
import {withinSession} from '@/core/session/withinSession';
import {abrirArquivo} from '@/shared/files/abrirArquivo';
import {downloadNotices} from '@/shared/files/downloadNotices';
import {maySaveFiles} from '@/shared/files/maySaveFiles';
import {savePdf} from '@/shared/files/saveFile';
import {useSheetOnTop} from '@/shared/sheets/useSheetOnTop';
import {topHost} from '@/shared/toasts/topHost';
import {relatorioHtml} from './relatorioHtml';

export function useExportarRelatorio(estagio: EstagioAluno, frequencias: readonly FrequenciaEstagio[]) {
  const isNoTopo = useSheetOnTop();
  const {send, flEnviando} = useSend(() =>
    answerOr(undefined, async () => {
      // Without permission it shows a notice and stops before any report is built.
      if (!(await maySaveFiles())) return downloadNotices({current: topHost()}).semPermissao();
      const html = relatorioHtml(estagio, frequencias, dayjs().format('DD/MM/YYYY [às] HH:mm'));
      // The name depends on the contract alone: contract 7 gives "contrato_7.pdf", whichever
      // filter is active.
      const caminho = await withinSession(savePdf(`contrato_${estagio.nrContrato}.pdf`, html));
      // Saving takes time, so the file opens only if the student is still here; otherwise it is
      // just saved.
      if (isNoTopo()) await abrirArquivo(caminho);
    }),
  );
  return {exportar: () => void send(), flExportando: flEnviando};
}
