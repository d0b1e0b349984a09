/*
 * Holds the state behind the list of mock exams: two loads, for active and closed exams, and the
 * tab that picks between them. Both loads exist whichever tab is showing, because temGabarito
 * looks into the closed list even for an exam in the other one.
 */
import {useState} from 'react';

import type {AgendamentoSimuladoEnade} from '@/api/main/agendamentoTypes';
import {mainApi} from '@/api/main/MainApi';
import {useLoad} from '@/core/hooks/useLoad';
import {useOnTop} from '@/core/hooks/useOnTop';
import {useReloadAfterSave} from '@/core/hooks/useReloadAfterSave';
import {screenEvents} from '@/core/log/screenEvents';
import {navigate} from '@/core/navigation/navigate';
import {isSameId} from '@/core/texts/isSameId';
import type {BottomSheetRef} from '@/shared/sheets/SharedBottomSheetComponent';

const {logEvent} = screenEvents('SimuladoEnadeComponent');

export function useSimuladoEnadeComponentState(sheet: BottomSheetRef) {
  const api = mainApi();
  const ativos = useLoad(api.getAgendamentosAvaliacaoEnadeAtivas);
  const encerrados = useLoad(api.getAgendamentosAvaliacaoEncerradasEnade);
  useReloadAfterSave(ativos);
  useReloadAfterSave(encerrados);
  // Tab 0 shows the active exams; any other value shows the closed ones.
  const [abaAtiva, setAbaAtiva] = useState(0);
  const isOnTop = useOnTop();

  return {
    agendamentos: abaAtiva === 0 ? ativos : encerrados,
    dsAba: abaAtiva === 0 ? 'ativos' : 'encerrados',
    onToogleChange: setAbaAtiva,
    // A closed exam can't be started, even if its flags would allow it. On the active tab, one of
    // the two flags is enough.
    podeIniciar: ({flPodeResponder, flPodeIniciar}: AgendamentoSimuladoEnade) =>
      abaAtiva === 0 && Boolean(flPodeResponder || flPodeIniciar),
    /** Only the list of closed mock exams tells this. */
    temGabarito: ({idQuestionarioAluno}: AgendamentoSimuladoEnade) =>
      Boolean(
        encerrados.data?.some(
          outro => outro.flCopiaProva && isSameId(outro.idQuestionarioAluno, idQuestionarioAluno),
        ),
      ),
    // The sheet is closed before navigating, so that it doesn't stay open behind the exam. Logging
    // isn't awaited and doesn't delay the way there.
    iniciar: (item: AgendamentoSimuladoEnade) => {
      // The second of two quick taps still reaches the closing sheet.
      if (!isOnTop()) return;
      void logEvent('ACESSAR', {itemTela: 'ACESSAR A AVALIACAO', conteudo: item.idQuestionarioAluno});
      sheet.close();
      navigate('AvaliacaoDigitalScreen', {item});
    },
  };
}
