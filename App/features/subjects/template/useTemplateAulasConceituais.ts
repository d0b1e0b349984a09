import {useEffect} from 'react';

import {captureSession} from '../../../core/session/captureSession';
import {useAcessoAoPlayer} from '../../player/public/WrapperAssistirAulaContext';
import {LACUNAS, temTemplate, useAulasConceituaisService} from '../public/useAulasConceituaisService';

/** Gives the class player the address template of conceptual classes when a subject's page opens. */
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
