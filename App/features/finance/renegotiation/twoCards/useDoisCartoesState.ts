import {useState} from 'react';

import type {DadosRenegociacao} from '../../../../api/ead/acordoOnlineTypes';
import {announceSave} from '../../../../core/hooks/useReloadAfterSave';
import {useOnTop} from '../../../../core/hooks/useOnTop';
import {useHoldScreen} from '../../../../core/hooks/useHoldScreen';
import {useSend} from '../../../../core/hooks/useSend';
import {useTellIfAway} from '../../../../core/hooks/useTellIfAway';
import {eventosDaTela} from '../../../../core/log/eventosDaTela';
import {navigate, reset} from '../../../../core/navigation/navigate';
import {dialog} from '../../../../core/platform/dialog';
import {centavos} from '../../sums/centavos';
import {createRenegociacaoService} from '../createRenegociacaoService';
import {definirItensDaListagem} from '../opcoes';
import {montarProposta} from '../proposta';
import {FALHA_DA_PROPOSTA, useEnvioDeProposta} from '../useEnvioDeProposta';
import {type Divisao, dividir, emTexto} from './doisCartoes';

const {registrar, useAcessoTela} = eventosDaTela('FinanceiroRenegociacaoPagamentoDoisCartoesScreen');
const ACORDO_GERADO = 'Seu acordo foi gerado. O pagamento está em Financeiro.';
const botao = {conteudo: 'BOTÃO', itemTela: 'GERAR PROPOSTA'};

/** Splits the amount of a payment by card over two cards, and proposes that to the university. */
export function useDoisCartoesState(dadosCobrancas: DadosRenegociacao) {
  useAcessoTela();
  const isOnTop = useOnTop();
  const {enviar, flGerando} = useEnvioDeProposta(createRenegociacaoService());
  const opcao = definirItensDaListagem(dadosCobrancas).find(({letra}) => letra === 'C');
  const [divisao, setDivisao] = useState<Divisao>({
    total: centavos(opcao?.valorNegociado),
    flAcimaDoTotal: false,
  });
  const {total, primeiro = 0} = divisao;

  const tellIfAway = useTellIfAway();
  const falhar = (mensagem: string) => {
    void registrar('ERRO', {...botao, retorno: mensagem});
    if (!tellIfAway('Erro', mensagem)) dialog.alert('Erro', mensagem);
  };

  const {send: gerarProposta, flEnviando} = useSend(async (enviarEmail: boolean) => {
    void registrar('CLICOU', botao);
    const [valorCartao1, valorCartao2] = [primeiro, total - primeiro].map(emTexto);
    const proposta = montarProposta(dadosCobrancas, {
      forma: 'CARTAO_CREDITO',
      entrada: valorCartao1,
      entrada2: valorCartao2,
      parcelas: opcao?.qtParcelaConfig ?? 1,
      enviarEmail,
    });
    if (!proposta) return falhar('Carteira não encontrada');
    const desfecho = await enviar(proposta);
    if (!desfecho) return;
    if (!desfecho.flAceita) return falhar(desfecho.mensagem);

    announceSave();
    const {resposta: atendimento} = desfecho;
    const flCompleta =
      atendimento?.boleto?.[0] && atendimento.marelva && (total === primeiro || atendimento.marelva2);
    if (!flCompleta) {
      // There is an agreement, whose charges wait among the others: a second press would make another one.
      falhar(FALHA_DA_PROPOSTA);
      if (isOnTop()) reset('FinanceiroScreen');
    } else if (!tellIfAway('Sucesso!', ACORDO_GERADO))
      navigate('FinanceiroRenegociacaoPagamentoDoisCartoesCartao1Screen', {
        dadosCobrancas,
        atendimento,
        valorCartao1,
        valorCartao2,
        qtParcelaConfig: opcao?.qtParcelaConfig,
      });
  });
  // The tab beneath still offers the old debt.
  useHoldScreen(flEnviando);

  return {
    divisao,
    // The field's mask always writes two decimals.
    onValorPrimeiroCartaoChange: (texto: string) =>
      setDivisao(antes => dividir(antes, Number(texto.replace(/\D/g, '')))),
    gerarProposta,
    flEnviando: flEnviando || flGerando,
  };
}
