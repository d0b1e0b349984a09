/*
 * Sends the applicant's interest in a course and tells the screen which course is being sent.
 * `send` runs the request, `useHoldScreen` gets its running state, and the answer counts only
 * while the screen is on top.
 */
import {useState} from 'react';

import {useHoldScreen} from '@/core/hooks/useHoldScreen';
import {useOnTop} from '@/core/hooks/useOnTop';
import {useSend} from '@/core/hooks/useSend';
import {useCaptacaoInscricaoContextService} from '../flow/CaptacaoInscricaoContext';
import type {CursoDeInteresse} from '../flow/criarFluxo';

/** `escolher` gives undefined if another choice is being sent or the applicant has left the screen. */
export function useEscolhaDeCurso() {
  const {informarInteresseCurso, flInformandoDadosQuandoInteressado} = useCaptacaoInscricaoContextService();
  const isOnTop = useOnTop();
  const [tocado, setTocado] = useState<string>();
  const {send, flEnviando} = useSend((curso: CursoDeInteresse & {idCurso: string}) => {
    // Set before the request starts, so that the spinner shows on the tapped card.
    setTocado(curso.idCurso);
    return informarInteresseCurso(curso, isOnTop);
  });
  useHoldScreen(flEnviando);
  return {
    escolher: async (curso: CursoDeInteresse & {idCurso: string}): Promise<boolean | undefined> => {
      const resposta = await send(curso);
      // Checked again after the wait, because the applicant may have left in the meantime and must
      // not be moved on by a late answer.
      return resposta && isOnTop() ? resposta.ok : undefined;
    },
    idOcupado: flEnviando ? tocado : undefined,
    flOcupado: Boolean(flEnviando || flInformandoDadosQuandoInteressado),
  };
}
