/*
 * Fetches the address template of conceptual classes and puts it in the player's shared state.
 */
import {useEffect} from 'react';

import {captureSession} from '@/core/session/captureSession';
import {useAcessoAoPlayer} from '@/features/player/public/WrapperAssistirAulaContext';
import {LACUNAS, temTemplate, useAulasConceituaisService} from '../public/useAulasConceituaisService';

export function useTemplateAulasConceituais() {
  const {buscarTemplateLinksAulasConceituais} = useAulasConceituaisService();
  const {setEstadoPlayer} = useAcessoAoPlayer();

  useEffect(() => {
    // Captured before the request, so an answer that arrives after the session has changed is
    // dropped.
    const isCurrent = captureSession();
    void buscarTemplateLinksAulasConceituais(...LACUNAS).then(({ok, data}) => {
      // If this fails, the lists of classes load the templates themselves.
      if (!isCurrent() || !ok || !temTemplate(data)) return;
      // Updating from the previous state keeps the player's other fields.
      setEstadoPlayer(estado => ({...estado, templateUrlAulasConceituais: data}));
    });
  }, [buscarTemplateLinksAulasConceituais, setEstadoPlayer]);
}
