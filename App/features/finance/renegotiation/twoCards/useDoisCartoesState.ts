import {useState} from 'react';

import type {DadosRenegociacao, RespostaProposta} from '@/api/ead/acordoOnlineTypes';
import {useOnTop} from '@/core/hooks/useOnTop';
import {announceSave} from '@/core/hooks/useReloadAfterSave';
import {dataOf} from '@/core/http/dataOf';
import {screenEvents} from '@/core/log/screenEvents';
import {navigate, reset} from '@/core/navigation/navigate';
import {dialog} from '@/core/platform/dialog';
import {centavos} from '../../sums/centavos';
import type {ParametrosDosDoisCartoes} from '../cardSteps/parametros';
import {createRenegociacaoService} from '../createRenegociacaoService';
import {definirItensDaListagem} from '../opcoes';
import {montarProposta} from '../proposta';
import {ACORDO_GERADO, falhaDaProposta, useEnvioDeProposta} from '../useEnvioDeProposta';
import {dividir, type Divisao, emTexto} from './doisCartoes';

const {logEvent, useLogOpening} = screenEvents('FinanceiroRenegociacaoPagamentoDoisCartoesScreen');
const botao = {conteudo: 'BOTÃO', itemTela: 'GERAR PROPOSTA'};

/** Splits the negotiated amount between two credit cards and sends the proposal to the university. */
export function useDoisCartoesState(dadosCobrancas: DadosRenegociacao) {
  useLogOpening();
  const isOnTop = useOnTop();
  const {enviar, flGerando, tellIfAway} = useEnvioDeProposta(createRenegociacaoService());
  const opcao = definirItensDaListagem(dadosCobrancas).find(({letra}) => letra === 'C');
  const [divisao, setDivisao] = useState<Divisao>({
    total: centavos(opcao?.valorNegociado),
    flAcimaDoTotal: false,
  });
  const {total, primeiro = 0} = divisao;

  const falhar = (mensagem: string) => {
    void logEvent('ERRO', {...botao, retorno: mensagem});
    if (!tellIfAway('Erro', mensagem)) dialog.alert('Erro', mensagem);
  };

  /**
   * Opens the form for the first card. If the server's answer lacks the number of a charge, the form can't be used,
   * and the list of charges opens instead. The student can't stay here, because they could make a second agreement.
   */
  function seguir(
    atendimento: RespostaProposta | undefined,
    valores: Pick<ParametrosDosDoisCartoes, 'valorCartao1' | 'valorCartao2'>,
  ) {
    const flCompleta =
      atendimento?.boleto?.[0] && atendimento.marelva && (total === primeiro || atendimento.marelva2);
    if (atendimento && !flCompleta) falhar(falhaDaProposta());
    else if (tellIfAway('Sucesso!', ACORDO_GERADO)) return;
    else if (!atendimento) dialog.alert('Sucesso!', ACORDO_GERADO);
    if (!isOnTop()) return;
    if (atendimento && flCompleta)
      navigate('FinanceiroRenegociacaoPagamentoDoisCartoesCartao1Screen', {
        dadosCobrancas,
        atendimento,
        ...valores,
        qtParcelaConfig: opcao?.qtParcelaConfig,
      });
    else reset('FinanceiroScreen');
  }

  const gerarProposta = async (enviarEmail: boolean) => {
    void logEvent('CLICOU', botao);
    const [valorCartao1, valorCartao2] = [primeiro, total - primeiro].map(emTexto);
    const proposta = montarProposta(dadosCobrancas, {
      forma: 'CARTAO_CREDITO',
      entrada: valorCartao1,
      entrada2: valorCartao2,
      parcelas: opcao?.qtParcelaConfig ?? 1,
      enviarEmail,
    });
    if (!proposta) return falhar('Carteira não encontrada');
    const {end, answer} = await enviar(proposta, dadosCobrancas);
    if (end === 'incerto') return;
    if (end === 'falhou') return falhar(falhaDaProposta(answer));

    announceSave();
    seguir(answer && dataOf(answer), {valorCartao1, valorCartao2});
  };

  return {
    divisao,
    // The field's mask always writes two decimals, so the digits alone are the amount in centavos.
    onValorPrimeiroCartaoChange: (texto: string) =>
      setDivisao(antes => dividir(antes, Number(texto.replace(/\D/g, '')))),
    gerarProposta,
    flEnviando: flGerando,
  };
}
