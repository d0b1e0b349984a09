import {useEffect} from 'react';

import {naSessao} from '../../../core/session/naSessao';
import {useAcessoAoPlayer} from '../../player/public/WrapperAssistirAulaContext';
import {useDisciplina} from '../public/DisciplinaContext';
import {LACUNAS, temTemplate, useAulasConceituaisService} from '../public/useAulasConceituaisService';

/** Gives the page its subject, and the player the address template of the subject's conceptual classes. */
export function useTemplateEadHibridoComponentState() {
  const {buscarTemplateLinksAulasConceituais} = useAulasConceituaisService();
  const {setEstadoPlayer} = useAcessoAoPlayer();

  useEffect(() => {
    const isCurrent = naSessao();
    void buscarTemplateLinksAulasConceituais(...LACUNAS).then(({ok, data}) => {
      // The class lists ask for the template themselves when there is none.
      if (!isCurrent() || !ok || !temTemplate(data)) return;
      setEstadoPlayer(estado => ({...estado, templateUrlAulasConceituais: data}));
    });
  }, [buscarTemplateLinksAulasConceituais, setEstadoPlayer]);

  return {disciplina: useDisciplina()};
}
