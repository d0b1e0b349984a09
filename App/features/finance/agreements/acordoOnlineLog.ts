/*
 * Logs whether a proposal was generated or failed, both as 'CLICOU' events told apart by
 * `itemTela`.
 */
import type {Codigo} from '@/api/types';
import {screenEvents} from '@/core/log/screenEvents';

const {logEvent} = screenEvents('AcordoOnlineScreen');
const tipoConteudo = 'acordo';

export const acordoOnlineLog = {
  gerouProposta: (codInscrito?: Codigo | null) =>
    void logEvent('CLICOU', {tipoConteudo, conteudo: codInscrito, itemTela: 'GEROU PROPOSTA'}),
  // `retorno` is the problem reported by the request, or empty if none was.
  erroGerarProposta: (codInscrito: Codigo | null | undefined, retorno: string) =>
    void logEvent('CLICOU', {
      tipoConteudo,
      conteudo: codInscrito,
      itemTela: 'FALHA GERAR PROPOSTA',
      retorno,
    }),
};
