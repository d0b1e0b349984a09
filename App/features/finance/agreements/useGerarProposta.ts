import {useRef} from 'react';

import type {
  DadosRenegociacao,
  PropostaRenegociacao,
  RespostaProposta,
} from '../../../api/ead/acordoOnlineTypes';
import type {Codigo} from '../../../api/types';
import {useOnTop} from '../../../core/hooks/useOnTop';
import {gravou} from '../../../core/hooks/useRelerAposGravar';
import {useSegurarVoltar} from '../../../core/hooks/useSegurarVoltar';
import {useSend} from '../../../core/hooks/useSend';
import {replace} from '../../../core/navigation/navigate';
import {dialog} from '../../../core/platform/dialog';
import {acordoOnlineLog} from './acordoOnlineLog';
import {createAcordoOnlineService} from './createAcordoOnlineService';

interface Opcoes {
  flApp: boolean;
  /** Of an agreement that awaits payment. */
  codInscrito?: Codigo | null;
  recarregar: () => Promise<DadosRenegociacao | undefined>;
}

interface Resultado {
  ok: boolean;
  data?: unknown;
  problem?: string | null;
}

const isRecusa = (status = 0) => status >= 400 && status < 500;

/** Makes an agreement: one at a time, whichever sheet asks for it. */
export function useGerarProposta({flApp, codInscrito, recarregar}: Opcoes) {
  const isOnTop = useOnTop();

  /** An answer got lost, and nothing has told since whether the agreement stands. */
  const flIncerto = useRef(false);
  async function conferir(): Promise<boolean | undefined> {
    const dados = await recarregar();
    flIncerto.current = !dados;
    return dados && Boolean(dados.atendimento_boleto_a_pagar?.has);
  }

  const {send, flEnviando} = useSend(async (proposta: PropostaRenegociacao): Promise<Resultado> => {
    const flFeito = flIncerto.current ? await conferir() : false;
    if (flFeito !== false) return {ok: flFeito === true, problem: 'UNKNOWN_OUTCOME'};
    const answer = await createAcordoOnlineService(flApp).gerarProposta(proposta);
    if (answer.ok || isRecusa(answer.status)) return answer;
    return (await conferir()) ? {ok: true} : answer;
  });
  // The screen beneath still offers the old debt, and would lead to a second agreement.
  useSegurarVoltar(() => flEnviando);

  async function gerarProposta(proposta: PropostaRenegociacao): Promise<void> {
    const resultado = await send(proposta);
    if (!resultado) return;
    const {msg, errors} = (resultado.data ?? {}) as RespostaProposta;
    if (!resultado.ok) {
      acordoOnlineLog.erroGerarProposta(codInscrito, resultado.problem ?? '');
      const mensagem = errors?.[0]?.message || 'Não foi possível gerar o acordo';
      if (isOnTop()) dialog.alert('Ocorreu um erro!', mensagem);
      return;
    }
    acordoOnlineLog.gerouProposta(codInscrito);
    gravou();
    void recarregar();
    if (!isOnTop()) return;
    dialog.alert('Sucesso!', String(msg ?? ''));
    replace('FinanceiroScreen');
  }
  return {gerarProposta, flGerando: flEnviando};
}
