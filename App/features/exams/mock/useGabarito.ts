/*
 * Opens the answer key of one questionnaire in a sheet, after a pause and with a token fetched
 * just before. The id in esperado ties the steps together, so that the last key asked for wins.
 */
import {useRef, useState} from 'react';

import type {Codigo} from '@/api/types';
import {useWait} from '@/core/hooks/useWait';
import {captureSession} from '@/core/session/captureSession';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {getValidToken} from '@/shared/access/getValidToken';
import type {BottomSheetRef} from '@/shared/sheets/SharedBottomSheetComponent';
import {paginaDoGabarito} from './paginaDoGabarito';

/** Gives a sheet with another answer key the time to close. */
const ESPERA = 1000;

export function useGabarito() {
  const {userDetail} = useGlobalContextService();
  const sheet = useRef<BottomSheetRef>(null);
  // The id whose key is on its way, or undefined. A second tap on the same id is ignored
  // meanwhile, while another id takes its place.
  const esperado = useRef<string>(undefined);
  const [cdHtml, setCdHtml] = useState('');
  const wait = useWait();

  const onVisualizarGabarito = (idQuestionarioAluno: Codigo) => {
    const pedido = String(idQuestionarioAluno);
    if (pedido === esperado.current) return;
    esperado.current = pedido;
    sheet.current?.close();
    const isCurrent = captureSession();
    wait(ESPERA, async () => {
      const token = await getValidToken();
      if (esperado.current !== pedido || !isCurrent()) return;
      // Cleared before opening, so that the same key can be asked for again later.
      esperado.current = undefined;
      setCdHtml(paginaDoGabarito(userDetail?.cdUsuario ?? '', pedido, token));
      sheet.current?.open();
    });
  };
  return {sheet, cdHtml, onVisualizarGabarito};
}
