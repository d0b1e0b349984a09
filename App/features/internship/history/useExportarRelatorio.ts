import dayjs from 'dayjs';

import type {FrequenciaEstagio} from '../../../api/gateway/frequenciaTypes';
import type {EstagioAluno} from '../../../api/main/ambiente/estagioTypes';
import {useSend} from '../../../core/hooks/useSend';
import {answerOr} from '../../../core/platform/quietly';
import {nestaSessao} from '../../../core/session/nestaSessao';
import {abrirArquivo} from '../../../shared/files/abrirArquivo';
import {avisosDe} from '../../../shared/files/avisos';
import {gravarPdf} from '../../../shared/files/gravarArquivo';
import {permiteGravar} from '../../../shared/files/permiteGravar';
import {useFolhaNoTopo} from '../../../shared/sheets/useFolhaNoTopo';
import {hostNoTopo} from '../../../shared/toasts/hostNoTopo';
import {relatorioHtml} from './relatorioHtml';

/** Writes these days into a PDF among the phone's downloads and opens it. */
export function useExportarRelatorio(estagio: EstagioAluno, frequencias: readonly FrequenciaEstagio[]) {
  const isNoTopo = useFolhaNoTopo();
  const {send, flEnviando} = useSend(() =>
    answerOr(undefined, async () => {
      if (!(await permiteGravar())) return avisosDe({current: hostNoTopo()}).semPermissao();
      const html = relatorioHtml(estagio, frequencias, dayjs().format('DD/MM/YYYY [às] HH:mm'));
      const caminho = await nestaSessao(gravarPdf(`contrato_${estagio.nrContrato}.pdf`, html));
      if (isNoTopo()) await abrirArquivo(caminho);
    }),
  );
  return {exportar: () => void send(), flExportando: flEnviando};
}
