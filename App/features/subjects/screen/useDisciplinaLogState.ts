import {useEffect, useEffectEvent} from 'react';

import {screenEvents} from '@/core/log/screenEvents';
import {analytics} from '@/core/platform/services/analytics';
import {useDisciplinaService} from '../public/useDisciplinaService';

const {logEvent} = screenEvents('DisciplinaScreen');

/** The navigation reports only the route, not which subject or which part of its page is open. */
export const verConteudo = (nome: string) =>
  analytics.screenView(`DisciplinaScreen - ${nome}`, 'DisciplinaScreen');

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
