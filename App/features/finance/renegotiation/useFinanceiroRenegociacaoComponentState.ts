import {useEffect, useState} from 'react';

import type {Cobranca} from '../../../api/main/lyceum/financeiroTypes';
import {useLoad} from '../../../core/hooks/useLoad';
import {useOnTop} from '../../../core/hooks/useOnTop';
import {useReloadAfterSave} from '../../../core/hooks/useReloadAfterSave';
import {useSend} from '../../../core/hooks/useSend';
import {dataOf} from '../../../core/http/dataOf';
import {lookTwice} from '../../../core/http/lookTwice';
import {navigate} from '../../../core/navigation/navigate';
import {dialog} from '../../../core/platform/dialog';
import {useGlobalContextService} from '../../../core/session/GlobalContextProvider';
import {ControleServicoFlags} from '../../../shared/access/ControleServicoFlags';
import {useServicos} from '../../../shared/access/useServicos';
import {comStatus} from '../charges/cobranca';
import {emReais} from '../sums/centavos';
import {cobrancaDaProposta, formaDaCobranca, isNumerada} from './cobrancaDoAcordo';
import {createRenegociacaoService} from './createRenegociacaoService';
import {type FormaDePagamento, formaDaSigla} from './formasDePagamento';
import {definirItensDaListagem, type OpcaoRenegociacao} from './opcoes';
import {escolhaDaOpcao, montarProposta} from './proposta';
import {renegociacaoLog} from './renegociacaoLog';
import {useAcessoNuPay} from './useAcessoNuPay';
import {useAcordoAPagar} from './useAcordoAPagar';
import {useEnvioDeProposta} from './useEnvioDeProposta';
import {useSimulacao} from './useSimulacao';

/** From what the student owes to an agreement over it. */
export function useFinanceiroRenegociacaoComponentState() {
  const {cdUsuario} = useGlobalContextService();
  const {isAtivo} = useServicos();
  const isOnTop = useOnTop();
  const service = createRenegociacaoService(isAtivo(ControleServicoFlags.acordoOnline));
  const {data: dados, flFetching, flFalhou, ...releitura} = useLoad(service.buscarDadosRenegociacao);
  // An agreement over two cards is made on a screen above this one.
  useReloadAfterSave(releitura);
  const nuPay = useAcessoNuPay();
  const aPagar = useAcordoAPagar(service);
  const simulacao = useSimulacao(dados);
  const {enviar, flGerando: flEmCurso} = useEnvioDeProposta(service);
  useEffect(() => renegociacaoLog.acessoTela(), [cdUsuario]);

  const [confirmando, setConfirmando] = useState<FormaDePagamento>();
  const [flConfirmada, setConfirmada] = useState(false);
  const [acordo, setAcordo] = useState<{forma: FormaDePagamento; cobranca: Cobranca}>();

  const opcoes = dados
    ? definirItensDaListagem(dados, {
        flNuPay: isAtivo(ControleServicoFlags.financeiroNuPay) && nuPay.flValido,
        flDoisCartoes: isAtivo(ControleServicoFlags.renegociacaoPagamentoDoisCartoes),
      }).filter(({letra}) => !/[CD]/.test(letra) || !isAtivo(ControleServicoFlags.financeiroAdyen))
    : [];

  const onCardPress = ({letra, flDoisCartoes}: OpcaoRenegociacao) => {
    if (flDoisCartoes) {
      navigate('FinanceiroRenegociacaoPagamentoDoisCartoesScreen', {dadosCobrancas: dados ?? {}});
      return;
    }
    const forma = formaDaSigla(letra);
    renegociacaoLog.clicouFormaPagamento(forma);
    if (forma === 'BOLETO_PARCELADO') simulacao.abrir();
    else setConfirmando(forma);
  };

  /** The amount and the instalments of the way to pay that is being confirmed. */
  function escolha(forma: FormaDePagamento) {
    const {entrada = 0, parcelas = 1} = simulacao.simulacao ?? {};
    if (forma === 'BOLETO_PARCELADO') return {entrada: emReais(entrada), parcelas};
    const opcao = opcoes.find(({letra}) => formaDaSigla(letra) === forma);
    return opcao ? escolhaDaOpcao(opcao) : {entrada: 0, parcelas: 1};
  }

  const {send: gerarProposta, flEnviando} = useSend(async (enviarEmail: boolean) => {
    if (!dados || !confirmando) return;
    const forma = confirmando;
    const proposta = montarProposta(dados, {forma, enviarEmail, ...escolha(forma)});
    if (!proposta) return dialog.alert('Erro', 'Carteira não encontrada');
    const desfecho = await enviar(proposta);
    if (!desfecho) return;
    if (!desfecho.flAceita) {
      if (isOnTop()) dialog.alert('Erro', desfecho.mensagem);
      return;
    }
    setConfirmando(undefined);
    setConfirmada(true);
    const {resposta} = desfecho;
    // Another system has the charges: at first it may know only an older agreement, which nobody wants to pay instead.
    const daProposta = await lookTwice(
      async () =>
        resposta && cobrancaDaProposta(dataOf(await service.buscarDadosCartaoPagamento()) ?? [], resposta),
    );
    const cobranca = daProposta ?? (isNumerada(resposta) ? undefined : (await aPagar.localizar()).cobranca);
    if (!cobranca) return;
    // Without an answer it may be an agreement of before, over another way to pay.
    const daCobranca = resposta ? undefined : formaDaCobranca(cobranca);
    setAcordo({forma: daCobranca ?? forma, cobranca: comStatus(cobranca)});
  });
  const flGerando = flEnviando || flEmCurso;

  return {
    dados,
    flCarregando: flFetching || nuPay.flFetching,
    flFalhou,
    flConfirmada,
    opcoes,
    onCardPress,
    simulacao,
    aPagar,
    acordo,
    // An agreement may have been made on another screen meanwhile.
    confirmando: dados?.atendimento_boleto_a_pagar?.has ? undefined : confirmando,
    confirmarParcelado: () => setConfirmando('BOLETO_PARCELADO'),
    /** Not while the agreement is being made: the next choice would meet its payment. */
    desistir: () => {
      if (!flGerando) setConfirmando(undefined);
    },
    gerarProposta,
    flGerando,
  };
}
