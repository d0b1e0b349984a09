/*
 * Supplies the exam step with its waiting state and the handler that opens the exam. A tap records
 * the analytics event, then the screen log, and then navigates with the enrolment and the refresh
 * callback, so the exam screen can report back to the timeline.
 */
import {quietly} from '@/core/basics/quietly';
import {useFirebaseService} from '@/core/firebase/useFirebaseService';
import {useOnTop} from '@/core/hooks/useOnTop';
import {navigate} from '@/core/navigation/navigate';
import {sentenceCase} from '@/core/texts/names';
import type {PropsDaEtapa} from '../../timeline/EtapaTimelineCaptacao';
import {useCaptacaoAcompanhamentoFinalizarMatriculaScreenLogState} from '../../timeline/useCaptacaoAcompanhamentoFinalizarMatriculaScreenLogState';
import {useLeituraDoVestibular, useOperacaoDaInscricao} from '../../useOperacaoDaInscricao';
import {eventoDoVestibular} from './eventoDoVestibular';

export function useEtapaRealizarVestibularComponentState({
  inscricao,
  onAtualizarDadosVestibular,
}: Pick<PropsDaEtapa, 'inscricao' | 'onAtualizarDadosVestibular'>) {
  const isOnTop = useOnTop();
  const {logEvent} = useFirebaseService();
  const {abriuVestibular} = useCaptacaoAcompanhamentoFinalizarMatriculaScreenLogState();

  // Both operations are looked up by enrolment: one covers the answers to the exam, the other the
  // reading of its result. Either one is enough to make the button wait.
  const {isRunning: flRespondendo} = useOperacaoDaInscricao('vestibular', inscricao);
  const {isRunning: flLendo} = useLeituraDoVestibular(inscricao);

  return {
    /** Keeps the exam closed, because the applicant may just have passed it. */
    flAguardando: flRespondendo || flLendo,
    onAbrirVestibular: () => {
      // A second tap, while the exam is already opening.
      if (!isOnTop()) return;
      quietly(() => logEvent('entrance_examination', eventoDoVestibular(inscricao)));
      abriuVestibular();
      // The name in the first `concurso` entry is preferred; `||` also falls back to the
      // enrolment's own name when that one is empty.
      navigate('CaptacaoVestibularScreen', {
        inscricao,
        onAtualizarDadosVestibular,
        nmCandidato: sentenceCase(inscricao.concurso?.[0]?.nmCandidato || inscricao.nmCandidato),
      });
    },
  };
}
