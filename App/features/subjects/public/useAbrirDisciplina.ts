import {NavigationContext} from '@react-navigation/native';
import {useCallback, useContext, useRef, useState} from 'react';

import {mainApi} from '@/api/main/MainApi';
import {captureSession} from '@/core/session/captureSession';
import {RequestUtil} from '@/shared/access/RequestUtil';
import {toast, type ToastRef} from '@/shared/toasts/toast';
import {ToastUtil} from '@/shared/toasts/ToastUtil';
import {abrirDisciplina} from './abrirDisciplina';

interface Opcoes {
  /** Whether a subject counts as not found if it has no template, which is the layout of its page. */
  flExigeTemplate?: boolean;
  /**
   * The sheet on which the message appears if the subject can't be loaded. By default it appears over the whole app.
   */
  toastRef?: ToastRef;
  /** Called when the answer has arrived. If it gives false, the page doesn't open and no error is shown. */
  podeAbrir?: () => boolean;
}

/**
 * Loads a subject by its short name and opens its page. If the student taps several subjects, only the last one
 * opens. Nothing opens if the student has gone to another screen meanwhile.
 *
 * The component that uses this hook may disappear before the subject has loaded, such as a row in a sheet that closes
 * when the student taps it. The page opens all the same.
 */
export function useAbrirDisciplina({flExigeTemplate, toastRef, podeAbrir}: Opcoes = {}) {
  const {getDisciplinasByShortname} = mainApi();
  const navigation = useContext(NavigationContext);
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

  /**
   * Loads the subject with this short name and opens its page. Resolves with true if the page has opened. The fields
   * of `porCima` are used instead of those of the loaded record.
   */
  const abrirPorShortname = useCallback(
    async (cdShortname: string | null | undefined, porCima?: object) => {
      const pedido = (ultimoPedido.current = {});
      const isCurrent = captureSession();
      setCdShortnameBuscando(cdShortname || undefined);
      const disciplina = await buscar(cdShortname);
      if (pedido !== ultimoPedido.current) return false;
      setCdShortnameBuscando(undefined);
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
