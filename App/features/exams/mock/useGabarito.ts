import {useRef, useState} from 'react';

import type {Codigo} from '../../../api/types';
import {useWait} from '../../../core/hooks/useWait';
import {useGlobalContextService} from '../../../core/session/GlobalContextProvider';
import type {BottomSheetRef} from '../../../shared/sheets/SharedBottomSheetComponent';
import {paginaDoGabarito} from './paginaDoGabarito';

const ESPERA = 1000;

/** Opens the answer key of an attempt a second after its press; that of another one takes its place. */
export function useGabarito() {
  const {userDetail, token} = useGlobalContextService();
  const sheet = useRef<BottomSheetRef>(null);
  const esperado = useRef<string>(undefined);
  const [cdHtml, setCdHtml] = useState('');
  const wait = useWait();

  const onVisualizarGabarito = (idQuestionarioAluno: Codigo) => {
    const pagina = paginaDoGabarito(userDetail?.cdUsuario ?? '', String(idQuestionarioAluno), token ?? '');
    if (pagina === esperado.current) return;
    esperado.current = pagina;
    setCdHtml(pagina);
    sheet.current?.close();
    wait(ESPERA, () => {
      esperado.current = undefined;
      sheet.current?.open();
    });
  };
  return {sheet, cdHtml, onVisualizarGabarito};
}
