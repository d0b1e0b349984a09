import {useState} from 'react';

import {useHoldScreen} from '../../../core/hooks/useHoldScreen';
import {useOnTop} from '../../../core/hooks/useOnTop';
import {useSend} from '../../../core/hooks/useSend';
import {useCaptacaoInscricaoContextService} from '../flow/CaptacaoInscricaoContext';
import type {CursoDeInteresse} from '../flow/criarFluxo';

/**
 * Makes a course of the catalogue the chosen one. `escolher` tells whether the university has taken the interest, and
 * nothing when there is nothing to do about it: another tap is at work, or the screen isn't on top any more.
 */
export function useEscolhaDeCurso() {
  const {informarInteresseCurso, flInformandoDadosQuandoInteressado} = useCaptacaoInscricaoContextService();
  const isOnTop = useOnTop();
  const [tocado, setTocado] = useState<string>();
  const {send, flEnviando} = useSend((curso: CursoDeInteresse & {idCurso: string}) => {
    setTocado(curso.idCurso);
    return informarInteresseCurso(curso, isOnTop);
  });
  useHoldScreen(flEnviando);
  return {
    escolher: async (curso: CursoDeInteresse & {idCurso: string}): Promise<boolean | undefined> => {
      const resposta = await send(curso);
      return resposta && isOnTop() ? resposta.ok : undefined;
    },
    /** The code of the course that waits for the university. */
    idOcupado: flEnviando ? tocado : undefined,
    flOcupado: Boolean(flEnviando || flInformandoDadosQuandoInteressado),
  };
}
