import type {AgendamentoAvaliacaoDigital} from '@/api/main/agendamentoTypes';
import {announceSave} from '@/core/hooks/useReloadAfterSave';
import {useWhenOnTop} from '@/core/hooks/useWhenOnTop';
import {navigateFromFirst} from '@/core/navigation/navigate';
import {dialog} from '@/core/platform/dialog';
import {captureSession} from '@/core/session/captureSession';
import {esperarAviso} from '../../esperas';
import {useUmExamePorVez} from '../useUmExamePorVez';
import {useVoltarParaListagem} from '../voltarParaListagem';
import {getMensagemProvaSubSucesso} from './provaSubstitutiva';

/**
 * Tells the student that the substitute exam is booked and what it costs. Leads to the student's charges or back to
 * the list of exams.
 */
export function useSucessoDaSubstitutiva(agendamento: AgendamentoAvaliacaoDigital) {
  const {once: umaPorVez} = useUmExamePorVez(agendamento);
  const voltarParaListagem = useVoltarParaListagem();
  const contar = useWhenOnTop((exemptionType: string | null | undefined) => {
    // If the session ends while the dialog is open, "Ir para Financeiro" must no longer open a screen.
    const isAtual = captureSession();
    dialog.alert('Prova substitutiva agendada com sucesso.', getMensagemProvaSubSucesso(exemptionType), [
      {
        text: 'Depois',
        // `umaPorVez` keeps the student from booking this exam again before the list has opened.
        onPress: () => void umaPorVez(() => esperarAviso().then(voltarParaListagem)),
      },
      {
        text: 'Ir para Financeiro',
        onPress: () => {
          if (isAtual()) navigateFromFirst('FinanceiroScreen');
        },
      },
    ]);
  });
  return (exemptionType: string | null | undefined) => {
    announceSave();
    contar(exemptionType);
  };
}
