/*
 * Handles the student's like or dislike of the current class. The mark changes at once, before any
 * request. A like is sent immediately, while a dislike first opens a sheet for the reason and is
 * sent only when that is given; cancelling restores the earlier mark.
 */
import {useRef} from 'react';

import {captureSession} from '@/core/session/captureSession';
import {useDisciplinaService} from '@/features/subjects/public/useDisciplinaService';
import type {BottomSheetRef} from '@/shared/sheets/BottomSheetModal';
import {useRateReviewService} from '../sheets/useRateReviewService';
import type {AulaEmVigor} from './criarAulaEmVigor';
import {idPrincipal} from './dadosDaAula';
import {eventosDoPlayer} from './eventosDoPlayer';

/**
 * The choice that stands for no reason; it is sent to the server as null, but the event keeps the
 * word.
 */
const SEM_MOTIVO = 'nenhum';

export function useOpiniao(aula: AulaEmVigor) {
  const {gravarCurtirNaoCurtir} = useDisciplinaService();
  const {avaliar} = useRateReviewService();
  const motivosRef = useRef<BottomSheetRef>(null);
  // Kept in a ref, because it must outlast renders while the sheet is open but is never shown.
  const curtiuAnterior = useRef(false);

  const marcar = (curtiu: boolean) => {
    const {data} = aula.ler();
    // The list of classes has the same object, so the mark is still there when the class opens again.
    if (data) data.aula.curtiu = curtiu;
    aula.mudar({curtiu});
  };
  const naAula = () => {
    const {data} = aula.ler();
    const idAula = data && idPrincipal(data);
    return idAula === undefined ? undefined : {data: data!, idAula};
  };

  return {
    motivosRef,
    onCurtir: async () => {
      marcar(true);
      const atual = naAula();
      if (!atual) return;
      const {data, idAula} = atual;
      // The request takes a while; if the session changes meanwhile, the next user must not be
      // asked for a rating.
      const isCurrent = captureSession();
      eventosDoPlayer(data).like(idAula);
      await gravarCurtirNaoCurtir(idAula, {
        flGostouVideo: true,
        cdTipoAula: data.cdTipo,
        dsObservacao: null,
      });
      if (isCurrent()) void avaliar();
    },
    onNaoCurtir: () => {
      // Has to be read before `marcar(false)` overwrites it. An unset mark becomes false here.
      curtiuAnterior.current = aula.ler().curtiu === true;
      marcar(false);
      motivosRef.current?.open();
    },
    onInformarFeedbackNaoCurtir: (motivo: string) => {
      motivosRef.current?.close();
      const atual = naAula();
      if (!atual) return;
      const {data, idAula} = atual;
      void gravarCurtirNaoCurtir(idAula, {
        cdTipoAula: data.cdTipo,
        idAula,
        flGostouVideo: false,
        dsObservacao: motivo === SEM_MOTIVO ? null : motivo,
      });
      eventosDoPlayer(data).dislike(idAula, motivo);
    },
    onCancelarInformarFeedbackNaoCurtir: () => {
      marcar(curtiuAnterior.current);
      motivosRef.current?.close();
    },
  };
}
