import type {DadosRenegociacao, PropostaRenegociacao, RespostaProposta} from '@/api/ead/acordoOnlineTypes';
import type {Codigo} from '@/api/types';
import {announceSave} from '@/core/hooks/useReloadAfterSave';
import {dataOf} from '@/core/http/dataOf';
import {replace} from '@/core/navigation/navigate';
import {dialog} from '@/core/platform/dialog';
import type {RenegociacaoService} from '../renegotiation/createRenegociacaoService';
import {ACORDO_GERADO, useEnvioDeProposta} from '../renegotiation/useEnvioDeProposta';
import {acordoOnlineLog} from './acordoOnlineLog';

const FALHA = 'Ocorreu um erro!';

interface Opcoes {
  service: RenegociacaoService;
  divida?: DadosRenegociacao;
  /** The code of an agreement that awaits payment, for the usage log. */
  codInscrito?: Codigo | null;
}

/**
 * Sends the student's proposal, which makes the agreement. While one proposal is being sent, further ones are
 * ignored, no matter on which sheet the student confirms them.
 */
export function useGerarProposta({service, divida, codInscrito}: Opcoes) {
  const {enviar, flGerando, tellIfAway} = useEnvioDeProposta(service);

  async function gerarProposta(proposta: PropostaRenegociacao): Promise<void> {
    const {end, answer} = await enviar(proposta, divida);
    if (end === 'incerto') return;
    if (end === 'falhou') {
      const {problem, data} = answer ?? {};
      acordoOnlineLog.erroGerarProposta(codInscrito, problem ?? '');
      const falha =
        (data as RespostaProposta | undefined)?.errors?.[0]?.message || 'Não foi possível gerar o acordo';
      if (!tellIfAway(FALHA, falha)) dialog.alert(FALHA, falha);
      return;
    }
    acordoOnlineLog.gerouProposta(codInscrito);
    announceSave();
    const mensagem = String((answer && dataOf(answer)?.msg) ?? ACORDO_GERADO);
    if (tellIfAway('Sucesso!', mensagem)) return;
    dialog.alert('Sucesso!', mensagem);
    replace('FinanceiroScreen');
  }
  return {gerarProposta, flGerando};
}
