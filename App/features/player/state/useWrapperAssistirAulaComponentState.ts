import {useLayoutEffect, useRef, useState} from 'react';

import type {ToastHostRef} from '../../../shared/toasts/toast';
import {useWrapperAssistirAula} from '../public/WrapperAssistirAulaContext';
import {criarAulaEmVigor} from './criarAulaEmVigor';
import {expandir, fechar, minimizar} from './transicoes';

/** The open player: how it is shown, which class plays, and what the student can do with it. */
export function useWrapperAssistirAulaComponentState() {
  const [estado, setEstado] = useWrapperAssistirAula();
  const [aula] = useState(criarAulaEmVigor);
  const toastRef = useRef<ToastHostRef>(null);

  const {data} = estado;
  useLayoutEffect(() => {
    if (data) aula.mudar({data});
  }, [aula, data]);

  return {
    estado,
    aula,
    toastRef,
    onMaximizar: () => setEstado(expandir),
    onMinimizar: () => setEstado(minimizar),
    fecharPlayer: () => setEstado(fechar),
    onCurtir: () => {},
    onNaoCurtir: () => {},
    onCopiarLink: () => {},
    onAbrirLinkNavegador: () => {},
    onRefresh: () => {},
  };
}
