import {useEffect, useEffectEvent} from 'react';

import {eventosDaTela} from '../../../core/log/eventosDaTela';
import {analytics} from '../../../core/platform/services/analytics';
import {useDisciplinaService} from '../public/useDisciplinaService';

const {registrar} = eventosDaTela('DisciplinaScreen');

/** The screen view of a page's content, which has no route of its own. */
export const verConteudo = (nome: string) =>
  analytics.screenView(`DisciplinaScreen - ${nome}`, 'DisciplinaScreen');

/** Tells once that this subject was opened. Nothing waits for it. */
export function useDisciplinaLogState(shortname: string | undefined) {
  const {criarLogUsuarioDisciplina} = useDisciplinaService();
  const acessoTela = useEffectEvent(() => {
    if (!shortname) return;
    void registrar('ACESSO A TELA', {shortname});
    void criarLogUsuarioDisciplina(shortname);
    verConteudo(shortname);
  });
  useEffect(() => acessoTela(), []);
}
