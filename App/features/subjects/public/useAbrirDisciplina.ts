/*
 * Looks a subject up by its short name and opens its page, or shows an error toast if there is no
 * usable record. Several rows may be tapped while a request is running, so only the newest request
 * may act on its answer. The short name being looked up is returned as state for the caller's
 * loading mark.
 */
import {NavigationContext} from '@react-navigation/native';
import {useCallback, useContext, useRef, useState} from 'react';

import {mainApi} from '@/api/main/MainApi';
import {captureSession} from '@/core/session/captureSession';
import {RequestUtil} from '@/shared/access/RequestUtil';
import {toast, type ToastRef} from '@/shared/toasts/toast';
import {ToastUtil} from '@/shared/toasts/ToastUtil';
import {abrirDisciplina} from './abrirDisciplina';

interface Opcoes {
  flExigeTemplate?: boolean;
  toastRef?: ToastRef;
  /**
   * Asked only after the answer has arrived; false drops the result without a toast.
   */
  podeAbrir?: () => boolean;
}

export function useAbrirDisciplina({flExigeTemplate, toastRef, podeAbrir}: Opcoes = {}) {
  const {getDisciplinasByShortname} = mainApi();
  // Not `useOnTop`, which is false once the tapped row has gone together with its sheet.
  const navigation = useContext(NavigationContext);
  // Identifies the newest request by object identity: two `{}` are never equal, even if the same
  // subject is tapped twice.
  const ultimoPedido = useRef({});
  const [cdShortnameBuscando, setCdShortnameBuscando] = useState<string>();

  const buscar = useCallback(
    async (cdShortname: string | null | undefined) => {
      if (!cdShortname) return undefined;
      const answer = await getDisciplinasByShortname(cdShortname);
      if (!RequestUtil().isResponseSuccess(answer)) return undefined;
      return flExigeTemplate && !answer.data.idDisciplinaTemplate ? undefined : answer.data;
    },
    [getDisciplinasByShortname, flExigeTemplate],
  );

  // Resolves with true if the page has opened.
  const abrirPorShortname = useCallback(
    async (cdShortname: string | null | undefined, porCima?: object) => {
      const pedido = (ultimoPedido.current = {});
      const isCurrent = captureSession();
      setCdShortnameBuscando(cdShortname || undefined);
      const disciplina = await buscar(cdShortname);
      if (pedido !== ultimoPedido.current) return false;
      // Comes after the check for a newer request, whose mark must stay, and before the checks
      // that may end without opening.
      setCdShortnameBuscando(undefined);
      // Outside a navigation context `isFocused()` is skipped and gives undefined, which is not
      // false, so the page may still open. The same holds for a missing `podeAbrir`.
      if (!isCurrent() || navigation?.isFocused() === false || podeAbrir?.() === false) return false;
      if (disciplina) abrirDisciplina(disciplina, porCima);
      else ToastUtil.mostrar({...FALHA, config: ToastUtil.getErrorConfig, ref: toastRef ?? toast});
      return Boolean(disciplina);
    },
    [buscar, navigation, podeAbrir, toastRef],
  );

  return {abrirPorShortname, cdShortnameBuscando};
}

const FALHA = {
  dsTitulo: 'Ocorreu um erro!',
  dsSubtitulo: 'Não foi possível buscar informações da disciplina',
};
