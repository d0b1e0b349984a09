import type {PropostaRenegociacao, RespostaProposta} from '../../../api/ead/acordoOnlineTypes';
import type {Codigo} from '../../../api/types';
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
  const {enviar, flGerando} = useEnvioDeProposta(service);
  const {send, flEnviando} = useSend(enviar);
  // Whoever made the agreement is to see what became of it.
  const tellIfAway = useHoldScreen(flEnviando);

  async function gerarProposta(proposta: PropostaRenegociacao): Promise<void> {
    const desfecho = await send(proposta);
    if (!desfecho) return;
    if (!desfecho.flAceita) {
      const {problem, data} = desfecho.answer ?? {};
      acordoOnlineLog.erroGerarProposta(codInscrito, problem ?? '');
      const mensagem = (data as RespostaProposta | undefined)?.errors?.[0]?.message;
      const aviso = ['Ocorreu um erro!', mensagem || 'Não foi possível gerar o acordo'] as const;
      if (!tellIfAway(...aviso)) dialog.alert(...aviso);
      return;
    }
    acordoOnlineLog.gerouProposta(codInscrito);
    announceSave();
    const aviso = ['Sucesso!', String(desfecho.resposta?.msg ?? '')] as const;
    if (tellIfAway(...aviso)) return;
    dialog.alert(...aviso);
    replace('FinanceiroScreen');
  }
  return {gerarProposta, flGerando};
}
