import {useEffect} from 'react';

import {captureSession} from '@/core/session/captureSession';
import {useAcessoAoPlayer} from '@/features/player/public/WrapperAssistirAulaContext';
import {LACUNAS, temTemplate, useAulasConceituaisService} from '../public/useAulasConceituaisService';

/**
 * When a subject's page opens, loads the template for the addresses of its class videos and hands it to the class
 * player.
 */
export function useTemplateAulasConceituais() {
  const {buscarTemplateLinksAulasConceituais} = useAulasConceituaisService();
  const {setEstadoPlayer} = useAcessoAoPlayer();

  useEffect(() => {
    const isCurrent = captureSession();
    void buscarTemplateLinksAulasConceituais(...LACUNAS).then(({ok, data}) => {
      // If no template could be loaded, nothing is stored. The lists of classes then load the templates themselves.
      if (!isCurrent() || !ok || !temTemplate(data)) return;
      setEstadoPlayer(estado => ({...estado, templateUrlAulasConceituais: data}));
    });
  }, [buscarTemplateLinksAulasConceituais, setEstadoPlayer]);
}
