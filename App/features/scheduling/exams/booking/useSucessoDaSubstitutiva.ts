import {operations} from '@/core/hooks/operations';
import {useWhenOnTop} from '@/core/hooks/useWhenOnTop';
import {navigateFromFirst} from '@/core/navigation/navigate';
import {dialog} from '@/core/platform/dialog';
import {captureSession} from '@/core/session/captureSession';
import {esperarAviso} from '../../esperas';
import {abrirListagem} from '../abrirListagem';
import {getMensagemProvaSubSucesso} from './provaSubstitutiva';

/**
 * Tells the student that the substitute exam is booked and what it costs. Leads to the student's charges or back to
 * the list of exams.
 */
export function useSucessoDaSubstitutiva(operation: string) {
  const voltarParaListagem = useWhenOnTop(abrirListagem);

  return (exemptionType: string | null | undefined) => {
    // If the session ends while the dialog is open, "Ir para Financeiro" must no longer open a screen.
    const isAtual = captureSession();
    dialog.alert('Prova substitutiva agendada com sucesso.', getMensagemProvaSubSucesso(exemptionType), [
      {
        text: 'Depois',
        // As an operation, so that the exam can't be booked again before the list has opened.
        onPress: () => void operations.once(operation, esperarAviso).then(voltarParaListagem),
      },
      {
        text: 'Ir para Financeiro',
        onPress: () => {
          if (isAtual()) navigateFromFirst('FinanceiroScreen');
        },
      },
    ]);
  };
}
