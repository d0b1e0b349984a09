import {useAoVoltarAoTopo} from '../../../core/hooks/useAoVoltarAoTopo';
import {gravou} from '../../../core/hooks/useRelerAposGravar';
import {navigateDoInicio} from '../../../core/navigation/navigate';

/** Opens a fresh exam list, which loads. */
export const abrirListagem = () =>
  navigateDoInicio('AgendamentoAvaliacaoDigitalScreen', {refreshListagem: true});

/** What stays between the success and the list, so that the toast can be read. */
export const esperarAviso = () => new Promise(resolve => setTimeout(resolve, 1000));

/**
 * Leads from the slots back to the list: at once, or when the student is back on them. When the slots have gone the
 * list that lies open loads again.
 */
export function useVoltarParaListagem(): () => void {
  const voltar = useAoVoltarAoTopo(abrirListagem);
  return () => {
    gravou();
    voltar();
  };
}
