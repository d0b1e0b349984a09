/*
 * Builds the page object of one topic and connects it to React. `criarPagina` opens the shared
 * state and passes it through the loading, sending, marking and deleting parts, whose functions
 * end up in one object. The hook keeps that object, starts the loading after mounting and renders
 * again when the state changes.
 */
import {useEffect, useState, useSyncExternalStore} from 'react';

import type {Topico} from '@/api/main/forumTypes';
import {useHoldScreen} from '@/core/hooks/useHoldScreen';
import {useTellIfAway} from '@/core/hooks/useTellIfAway';
import {useWhenOnTop} from '@/core/hooks/useWhenOnTop';
import {useBaseComponent} from '@/shared/screens/useBaseComponent';
import {isPrazoAberto} from '../posts/regrasDoPost';
import {buscas} from './buscas';
import {envios} from './envios';
import {exclusoes} from './exclusoes';
import {marcas} from './marcas';
import {abrirTopico, type Avisos} from './TopicoAberto';

/**
 * The order follows the dependencies: sending needs the reload functions, and deleting needs both
 * the page correction and `soltarEdicao`. In the spread a later part would override an equal name
 * from an earlier one.
 */
function criarPagina(topico: Topico, cdShortname: string, cdUsuario: string | undefined, avisos: Avisos) {
  const aberto = abrirTopico(topico, cdShortname, cdUsuario, avisos);
  const carga = buscas(aberto);
  const envio = envios(aberto, carga);
  return {
    ...aberto,
    ...carga,
    ...envio,
    ...marcas(aberto, carga),
    ...exclusoes(aberto, carga, envio),
    /** As it was when the screen opened. */
    flPrazoAberto: isPrazoAberto(topico),
  };
}

export type Pagina = ReturnType<typeof criarPagina>;

export function useTopicoState(topico: Topico, cdShortname: string, cdUsuario: string | undefined) {
  const {appAlert, appConfirmation, dialogs} = useBaseComponent();
  const alertar = useWhenOnTop(appAlert);
  const [flEnviando, segurar] = useState(false);
  useHoldScreen(flEnviando);
  const tellIfAway = useTellIfAway();
  // The initializer runs only for the first render, so the page keeps the topic and callbacks it
  // was created with. Another topic needs a new mount.
  const [pagina] = useState(() =>
    criarPagina(topico, cdShortname, cdUsuario, {
      alertar,
      perguntar: appConfirmation,
      segurar,
      // The alert is shown only if `tellIfAway` gives a falsy result, so one failure isn't
      // reported twice.
      falhou: msg => tellIfAway('Atenção', msg) || alertar(msg),
      tellIfAway,
    }),
  );
  const {estado, abrir, aguardarResposta} = pagina;
  useEffect(() => {
    abrir();
    void aguardarResposta();
  }, [abrir, aguardarResposta]);
  return {pagina, estado: useSyncExternalStore(estado.listen, estado.get), dialogs};
}
