import {useEffect, useEffectEvent} from 'react';

import {screenEvents} from '@/core/log/screenEvents';
import {analytics} from '@/core/platform/services/analytics';
import {useDisciplinaService} from '../public/useDisciplinaService';

const {logEvent} = screenEvents('DisciplinaScreen');

/**
 * Reports to analytics that the student has opened a part of a subject's page, such as the calendar. The navigation
 * doesn't report it, because such a part has no route of its own.
 */
export const verConteudo = (nome: string) =>
  analytics.screenView(`DisciplinaScreen - ${nome}`, 'DisciplinaScreen');

/** Reports once that the student has opened this subject. The page doesn't wait for these requests. */
export function useDisciplinaLogState(shortname: string | undefined) {
  const {criarLogUsuarioDisciplina} = useDisciplinaService();
  const acessoTela = useEffectEvent(() => {
    if (!shortname) return;
    void logEvent('ACESSO A TELA', {shortname});
    void criarLogUsuarioDisciplina(shortname);
    verConteudo(shortname);
  });
  useEffect(() => acessoTela(), []);
}
