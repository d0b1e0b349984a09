import type {AgendamentoAvaliacaoDigital} from '../../../../api/main/agendamentoTypes';
import {useWhenOnTop} from '../../../../core/hooks/useWhenOnTop';
import {announceSave} from '../../../../core/hooks/useReloadAfterSave';
import {navigateDoInicio} from '../../../../core/navigation/navigate';
import {dialog} from '../../../../core/platform/dialog';
import {naSessao} from '../../../../core/session/naSessao';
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
    // Remembers the session, because it may end while the dialog is open.
    const isAtual = naSessao();
    dialog.alert('Prova substitutiva agendada com sucesso.', getMensagemProvaSubSucesso(exemptionType), [
      {
        text: 'Depois',
        // Until the list has opened again, nothing else can be booked for this exam.
        onPress: () => void umaPorVez(() => esperarAviso().then(voltarParaListagem)),
      },
      {
        text: 'Ir para Financeiro',
        onPress: () => {
          if (isAtual()) navigateDoInicio('FinanceiroScreen');
        },
      },
    ]);
  });
  return (exemptionType: string | null | undefined) => {
    announceSave();
    contar(exemptionType);
  };
}
