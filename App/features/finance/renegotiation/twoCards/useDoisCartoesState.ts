/*
 * Runs the payment with two cards: it keeps the split, sends the proposal and opens the form of
 * the first card. The total comes from the option with letter `C`, and the amounts stay in
 * centavos until they are written as text for the back end. A successful answer with the charge
 * numbers is stored in `cartoes`, and from then on `gerarProposta` only reopens the card forms.
 */
import {useState} from 'react';

import type {DadosRenegociacao} from '@/api/ead/acordoOnlineTypes';
import type {Message} from '@/core/hooks/useSendAndTell';
import {dataOf} from '@/core/http/dataOf';
import {screenEvents} from '@/core/log/screenEvents';
import {navigate, reset} from '@/core/navigation/navigate';
import {dialog} from '@/core/platform/dialog';
import {centavos} from '../../sums/centavos';
import type {ParametrosDosDoisCartoes} from '../cardSteps/parametros';
import {createRenegociacaoService} from '../createRenegociacaoService';
import {definirItensDaListagem} from '../opcoes';
import {montarProposta} from '../proposta';
import {ACORDO_GERADO, falhaDaProposta, useEnvioDeProposta, usePropostaDeAntes} from '../useEnvioDeProposta';
import {dividir, type Divisao, emTexto} from './doisCartoes';

const {logEvent, useLogOpening} = screenEvents('FinanceiroRenegociacaoPagamentoDoisCartoesScreen');
const irParaFinanceiro = () => reset('FinanceiroScreen');
const botao = {conteudo: 'BOTÃO', itemTela: 'GERAR PROPOSTA'};

export function useDoisCartoesState(dadosCobrancas: DadosRenegociacao) {
  useLogOpening();
  const opcao = definirItensDaListagem(dadosCobrancas).find(({letra}) => letra === 'C');
  const [divisao, setDivisao] = useState<Divisao>({
    total: centavos(opcao?.valorNegociado),
    flAcimaDoTotal: false,
  });
  // Without a first amount the split counts it as 0, which puts the whole total on the second
  // card.
  const {total, primeiro = 0} = divisao;

  /** Set once the agreement is made: another one about the same debt mustn't follow. */
  const [cartoes, setCartoes] = useState<ParametrosDosDoisCartoes>();
  const [valorCartao1, valorCartao2] = [primeiro, total - primeiro].map(emTexto);

  const abrirCartoes = (parametros: ParametrosDosDoisCartoes) =>
    navigate('FinanceiroRenegociacaoPagamentoDoisCartoesCartao1Screen', parametros);
  // Logs the failure and returns the message for the caller to show, so that no error shown
  // through it goes unlogged.
  const falhar = (mensagem: string): Message => {
    void logEvent('ERRO', {...botao, retorno: mensagem});
    return ['Erro', mensagem];
  };

  usePropostaDeAntes(irParaFinanceiro);
  const {send, flEnviando} = useEnvioDeProposta(createRenegociacaoService(), {
    ifSent({answer}) {
      const atendimento = answer && dataOf(answer);
      // The proposal went through but its details didn't come back, so the student hears that the
      // agreement is made and leaves for the list of charges.
      if (!atendimento) return {message: ['Sucesso!', ACORDO_GERADO], next: irParaFinanceiro};
      // The card forms need the number of each charge.
      if (!atendimento.boleto?.[0] || !atendimento.marelva || !(total === primeiro || atendimento.marelva2))
        return {message: falhar(falhaDaProposta()), next: irParaFinanceiro};
      // Keeps the amounts as they were sent, so the card forms don't depend on the field any more.
      // When the first card takes the whole total, `valorCartao2` is "0.00" and the second number
      // isn't required above.
      const parametros = {
        dadosCobrancas,
        atendimento,
        valorCartao1,
        valorCartao2,
        qtParcelaConfig: opcao?.qtParcelaConfig,
      };
      setCartoes(parametros);
      return {messageIfAway: ['Sucesso!', ACORDO_GERADO], next: () => abrirCartoes(parametros)};
    },
    // No `next` here: the student stays on the screen, and as `cartoes` is still unset, another
    // press sends a new proposal.
    ifFailed: ({answer}) => ({message: falhar(falhaDaProposta(answer))}),
  });

  const gerarProposta = (enviarEmail: boolean) => {
    // Must come before the proposal is built, or a student coming back from the card forms would
    // make a second agreement.
    if (cartoes) return abrirCartoes(cartoes);
    void logEvent('CLICOU', botao);
    const proposta = montarProposta(dadosCobrancas, {
      forma: 'CARTAO_CREDITO',
      entrada: valorCartao1,
      entrada2: valorCartao2,
      parcelas: opcao?.qtParcelaConfig ?? 1,
      enviarEmail,
    });
    if (proposta) void send(proposta, dadosCobrancas);
    else dialog.alert(...falhar('Carteira não encontrada'));
  };

  return {
    divisao,
    // The field's mask always writes two decimals, so the digits alone are centavos.
    onValorPrimeiroCartaoChange: (texto: string) =>
      setDivisao(antes => dividir(antes, Number(texto.replace(/\D/g, '')))),
    gerarProposta,
    flEnviando,
    flGerada: cartoes !== undefined,
  };
}
