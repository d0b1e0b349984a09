/*
 * Fetches the contract and opens it as a PDF. A contract with its content inline is written to a
 * file and opened, while one that has only an id is downloaded by a form post. Both ways report a
 * failure through onFalha.
 */
import {useCallback, useRef} from 'react';

import {avaApi} from '@/api/ava/AvaApi';
import {useOnTop} from '@/core/hooks/useOnTop';
import {useSend} from '@/core/hooks/useSend';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {abrirArquivo} from '@/shared/files/abrirArquivo';
import {FileManager} from '@/shared/files/FileManager';
import {useDownloadState} from '@/shared/files/useDownloadState';
import {embaralharRa} from './embaralharRa';
import {type Contrato, lerContrato} from './lerContrato';

const ARQUIVO = 'contrato.pdf';

export function useContrato(onFalha: () => void) {
  const api = avaApi();
  const {cdUsuario} = useGlobalContextService();
  const {downloadPost} = useDownloadState();
  const isOnTop = useOnTop();
  const lido = useRef<Contrato>(undefined);
  // Keeps the contract once it is found, so opening and signing share one reading. An undefined
  // answer isn't kept, and the next call asks again.
  const buscarContrato = useCallback(async () => (lido.current ??= await lerContrato(api)), [api]);

  async function abrirPdf(base64: string) {
    // Turns the two callbacks into one result: a path, or undefined on failure.
    const caminho = await new Promise<string | undefined>(
      resolve =>
        void new FileManager(ARQUIVO).base64FileDownload(base64, ARQUIVO, () => resolve(undefined), resolve),
    );
    // The file isn't opened over another screen that the student has moved to.
    if (!isOnTop()) return;
    if (!caminho || !(await abrirArquivo(caminho))) onFalha();
  }

  const {send: abrirContrato, flEnviando: flAbrindo} = useSend(async () => {
    const contrato = await buscarContrato();
    if (!contrato) return onFalha();
    if ('base64' in contrato) return abrirPdf(contrato.base64);
    return downloadPost({
      dsUrl: `${EnvironmentConfig.baseSistemasEadURL}/contrato/ava.php`,
      fields: {ra: embaralharRa(cdUsuario), id: contrato.id},
      fileName: ARQUIVO,
      onHtml: onFalha,
    });
  });
  return {buscarContrato, abrirContrato, flAbrindo};
}
