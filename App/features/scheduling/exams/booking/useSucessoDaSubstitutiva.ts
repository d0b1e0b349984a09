import {operations} from '@/core/hooks/operations';
import {useWhenOnTop} from '@/core/hooks/useWhenOnTop';
import {navigateFromFirst} from '@/core/navigation/navigate';
import {dialog} from '@/core/platform/dialog';
import {captureSession} from '@/core/session/captureSession';
import {darTempoDeLerAviso} from '../../esperas';
import {abrirListagem} from '../abrirListagem';
import {getMensagemProvaSubSucesso} from './provaSubstitutiva';

export function useSucessoDaSubstitutiva(operation: string) {
  const voltarParaListagem = useWhenOnTop(abrirListagem);

  return (exemptionType: string | null | undefined) => {
    // The session may end while the dialog is open.
    const isAtual = captureSession();
    dialog.alert('Prova substitutiva agendada com sucesso.', getMensagemProvaSubSucesso(exemptionType), [
      {
        text: 'Depois',
        // As an operation, so that the exam can't be booked again before the list has opened.
        onPress: () => void operations.once(operation, darTempoDeLerAviso).then(voltarParaListagem),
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
