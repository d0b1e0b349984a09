import {useEffect} from 'react';

import {useAvaApi} from '../../../api/ava/AvaApi';
import {naSessao} from '../../../core/session/naSessao';
import {useWrapperAssistirAula} from '../../player/public/WrapperAssistirAulaContext';
import {useDisciplina} from '../public/DisciplinaContext';

/** Gives the page its subject, and the player the address template of the subject's conceptual classes. */
export function useTemplateEadHibridoComponentState() {
  const {getTemplateLinksAulasConceituais} = useAvaApi();
  const [, setEstadoPlayer] = useWrapperAssistirAula();

  useEffect(() => {
    const isCurrent = naSessao();
    void getTemplateLinksAulasConceituais('[ID_AULA]', '[NM_ARQUIVO]').then(({ok, data}) => {
      // The class lists ask for the template themselves when there is none.
      if (!isCurrent() || !ok || !data?.[0]?.dsLink) return;
      setEstadoPlayer(estado => ({...estado, templateUrlAulasConceituais: data}));
    });
  }, [getTemplateLinksAulasConceituais, setEstadoPlayer]);

  return {disciplina: useDisciplina()};
}
