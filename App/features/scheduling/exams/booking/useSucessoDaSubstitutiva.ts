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

/** Tells that a substitute exam is booked and what it costs, and leads to its charge or back to the list. */
export function useSucessoDaSubstitutiva(agendamento: AgendamentoAvaliacaoDigital) {
  const {once: umaPorVez} = useUmExamePorVez(agendamento);
  const voltarParaListagem = useVoltarParaListagem();
  const contar = useWhenOnTop((exemptionType: string | null | undefined) => {
    // The session may end under the dialog.
    const isAtual = naSessao();
    dialog.alert('Prova substitutiva agendada com sucesso.', getMensagemProvaSubSucesso(exemptionType), [
      {
        text: 'Depois',
        // Until the list is back nothing else can be booked.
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
