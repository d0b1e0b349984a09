import {useFirebaseService} from '../../../../core/firebase/useFirebaseService';
import {useOnTop} from '../../../../core/hooks/useOnTop';
import {navigate} from '../../../../core/navigation/navigate';
import {quietly} from '../../../../core/platform/quietly';
import {capitalizeFirst} from '../../../../core/texts/names';
import type {PropsDaEtapa} from '../../timeline/EtapaTimelineCaptacao';
import {useCaptacaoAcompanhamentoFinalizarMatriculaScreenLogState} from '../../timeline/useCaptacaoAcompanhamentoFinalizarMatriculaScreenLogState';
import {eventoDoVestibular} from './eventoDoVestibular';
import {useUmaPorVez} from '../useUmaPorVez';

export function useEtapaRealizarVestibularComponentState({
  inscricao,
  onAtualizarDadosVestibular,
}: Pick<PropsDaEtapa, 'inscricao' | 'onAtualizarDadosVestibular'>) {
  const isOnTop = useOnTop();
  const {logEvent} = useFirebaseService();
  const {abriuVestibular} = useCaptacaoAcompanhamentoFinalizarMatriculaScreenLogState();

  return {
    /** The last answer may have been the one that passes: a new attempt would discard it. */
    flRespondendo: useUmaPorVez('vestibular', inscricao).flEmCurso,
    onAbrirVestibular: () => {
      // The second of two taps.
      if (!isOnTop()) return;
      quietly(() => logEvent('entrance_examination', eventoDoVestibular(inscricao)));
      abriuVestibular();
      const nmCandidato = inscricao.concurso?.[0]?.nmCandidato || inscricao.nmCandidato || '';
      navigate('CaptacaoVestibularScreen', {
        inscricao,
        onAtualizarDadosVestibular,
        nmCandidato: capitalizeFirst(nmCandidato.toLowerCase()),
      });
    },
  };
}
