import {NavigationContext} from '@react-navigation/native';
import {useCallback, useContext, useRef, useState} from 'react';

import {useMainApi} from '../../../api/main/MainApi';
import {naSessao} from '../../../core/session/naSessao';
import {RequestUtil} from '../../../shared/access/RequestUtil';
import {toast, type ToastRef} from '../../../shared/toasts/toast';
import {ToastUtil} from '../../../shared/toasts/ToastUtil';
import {abrirDisciplina} from './abrirDisciplina';

interface Opcoes {
  /** A subject without a template counts as not found. */
  flExigeTemplate?: boolean;
  /** Where a failure is told; by default over the whole app. */
  toastRef?: ToastRef;
  /** Whether a late answer may still open something, beside the screen's being on top. */
  podeAbrir?: () => boolean;
}

/**
 * Looks a subject up by its short name and opens its page. Of several look-ups the latest counts. The component that
 * asked may have gone when the answer comes, such as a row of a sheet that closes at the tap: what counts is its screen.
 */
export function useAbrirDisciplina({flExigeTemplate, toastRef, podeAbrir}: Opcoes = {}) {
  const {getDisciplinasByShortname} = useMainApi();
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

  /** Resolves with whether the page has opened. The fields of `porCima` win over those that the look-up gives. */
  const abrirPorShortname = useCallback(
    async (cdShortname: string | null | undefined, porCima?: object) => {
      const pedido = (ultimoPedido.current = {});
      const isCurrent = naSessao();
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
