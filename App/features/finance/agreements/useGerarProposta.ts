import type {PropostaRenegociacao, RespostaProposta} from '../../../api/ead/acordoOnlineTypes';
import type {Codigo} from '../../../api/types';
import {useOnTop} from '../../../core/hooks/useOnTop';
import {announceSave} from '../../../core/hooks/useReloadAfterSave';
import {useHoldScreen} from '../../../core/hooks/useHoldScreen';
import {useSend} from '../../../core/hooks/useSend';
import {replace} from '../../../core/navigation/navigate';
import {dialog} from '../../../core/platform/dialog';
import type {RenegociacaoService} from '../renegotiation/createRenegociacaoService';
import {useEnvioDeProposta} from '../renegotiation/useEnvioDeProposta';
import {acordoOnlineLog} from './acordoOnlineLog';

interface Opcoes {
  service: RenegociacaoService;
  /** Of an agreement that awaits payment. */
  codInscrito?: Codigo | null;
}

/** Makes an agreement: one at a time, whichever sheet asks for it. */
export function useGerarProposta({service, codInscrito}: Opcoes) {
  const isOnTop = useOnTop();
  const {enviar, flGerando} = useEnvioDeProposta(service);
  const {send, flEnviando} = useSend(enviar);
  // Whoever made the agreement is to see what became of it.
  useHoldScreen(flEnviando);

  async function gerarProposta(proposta: PropostaRenegociacao): Promise<void> {
    const desfecho = await send(proposta);
    if (!desfecho) return;
    if (!desfecho.flAceita) {
      const {problem, data} = desfecho.answer ?? {};
      acordoOnlineLog.erroGerarProposta(codInscrito, problem ?? '');
      const mensagem = (data as RespostaProposta | undefined)?.errors?.[0]?.message;
      if (isOnTop()) dialog.alert('Ocorreu um erro!', mensagem || 'Não foi possível gerar o acordo');
      return;
    }
    acordoOnlineLog.gerouProposta(codInscrito);
    announceSave();
    if (!isOnTop()) return;
    dialog.alert('Sucesso!', String(desfecho.resposta?.msg ?? ''));
    replace('FinanceiroScreen');
  }
  return {gerarProposta, flGerando};
}
