import {useFirebaseService} from '../../../../core/firebase/useFirebaseService';
import {useOnTop} from '../../../../core/hooks/useOnTop';
import {navigate} from '../../../../core/navigation/navigate';
import {quietly} from '../../../../core/platform/quietly';
import {emFrase} from '../../../../core/texts/names';
import type {PropsDaEtapa} from '../../timeline/EtapaTimelineCaptacao';
import {useCaptacaoAcompanhamentoFinalizarMatriculaScreenLogState} from '../../timeline/useCaptacaoAcompanhamentoFinalizarMatriculaScreenLogState';
import {useOperacaoDaInscricao} from '../../useOperacaoDaInscricao';
import {eventoDoVestibular} from './eventoDoVestibular';

export function useEtapaRealizarVestibularComponentState({
  inscricao,
  onAtualizarDadosVestibular,
}: Pick<PropsDaEtapa, 'inscricao' | 'onAtualizarDadosVestibular'>) {
  const isOnTop = useOnTop();
  const {logEvent} = useFirebaseService();
  const {abriuVestibular} = useCaptacaoAcompanhamentoFinalizarMatriculaScreenLogState();

  return {
    /** The last answer may have been the one that passes: a new attempt would discard it. */
    flRespondendo: useOperacaoDaInscricao('vestibular', inscricao).isRunning,
    onAbrirVestibular: () => {
      // The second of two taps.
      if (!isOnTop()) return;
      quietly(() => logEvent('entrance_examination', eventoDoVestibular(inscricao)));
      abriuVestibular();
      navigate('CaptacaoVestibularScreen', {
        inscricao,
        onAtualizarDadosVestibular,
        nmCandidato: emFrase(inscricao.concurso?.[0]?.nmCandidato || inscricao.nmCandidato),
      });
    },
  };
}
