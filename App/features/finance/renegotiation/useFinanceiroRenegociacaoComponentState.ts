/*
 * Drives the negotiation of a debt, from the ways to pay that the debt data allow to an agreement
 * that is paid. A tapped card leaves for the two-card screen, opens the simulation of instalments,
 * or fills `confirmando`, and `gerarProposta` then sends a proposal built from it and the loaded
 * debt. A sent proposal clears `confirmando`, fills `feito` and, once its charge is located,
 * `acordo`. `conferir` looks for that charge among the open ones, and when it is paid, `concluir`
 * clears both and loads the debt again.
 */
import {useEffect, useState} from 'react';

import type {Cobranca} from '@/api/main/lyceum/financeiroTypes';
import {useLoad} from '@/core/hooks/useLoad';
import {expectNews, useReloadAfterSave} from '@/core/hooks/useReloadAfterSave';
import {dataOf} from '@/core/http/dataOf';
import {navigate} from '@/core/navigation/navigate';
import {dialog} from '@/core/platform/dialog';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {ControleServicoFlags} from '@/shared/access/ControleServicoFlags';
import {useServicos} from '@/shared/access/useServicos';
import {comStatus} from '../charges/cobranca';
import {podeAcordar} from '../charges/regrasDePagamento';
import {useCondicoesDePagamento} from '../charges/useCondicoesDePagamento';
import {emReais} from '../sums/centavos';
import {type AcordoFeito, formaDaCobranca} from './cobrancaDoAcordo';
import {createRenegociacaoService} from './createRenegociacaoService';
import {formaDaSigla, type FormaDePagamento, FORMAS_PAGAMENTO} from './formasDePagamento';
import {definirItensDaListagem, type OpcaoRenegociacao} from './opcoes';
import {escolhaDaOpcao, montarProposta} from './proposta';
import {renegociacaoLog} from './renegociacaoLog';
import {useAcordoAPagar} from './useAcordoAPagar';
import {useConferenciaDoAcordo} from './useConferenciaDoAcordo';
import {ACORDO_GERADO, falhaDaProposta, useEnvioDeProposta} from './useEnvioDeProposta';
import {useSimulacao} from './useSimulacao';

export function useFinanceiroRenegociacaoComponentState() {
  const {cdUsuario} = useGlobalContextService();
  const {isActive} = useServicos();
  const service = createRenegociacaoService(isActive(ControleServicoFlags.acordoOnline));
  const {data, flFetching, hasFailed, ...releitura} = useLoad(service.buscarDadosRenegociacao);
  useReloadAfterSave(releitura);
  const condicoes = useCondicoesDePagamento();
  const {localizar, abrir, flAbrindo} = useAcordoAPagar(service);
  const simulacao = useSimulacao(data);
  // Logs the visit on mounting, and again if the user changes while the hook stays mounted.
  useEffect(() => renegociacaoLog.acessoTela(), [cdUsuario]);

  /** Keeps the amount that the student reads, even if the debt is loaded again meanwhile. */
  const [confirmando, setConfirmando] = useState<{forma: FormaDePagamento} & ReturnType<typeof escolha>>();
  /** The debt that is loaded again may not contain this agreement yet. */
  const [feito, setFeito] = useState<AcordoFeito>();
  // Stays undefined when the charge, or its way to pay, couldn't be found; `feito` alone then
  // marks the agreement as made.
  const [acordo, setAcordo] = useState<{forma: FormaDePagamento; cobranca: Cobranca}>();

  const opcoes = data
    ? definirItensDaListagem(data, {
        flNuPay: true,
        flDoisCartoes: isActive(ControleServicoFlags.renegociacaoPagamentoDoisCartoes),
      }).filter(({letra}) => podeAcordar(FORMAS_PAGAMENTO[formaDaSigla(letra)], condicoes))
    : [];

  const onCardPress = ({letra, flDoisCartoes}: OpcaoRenegociacao) => {
    if (flDoisCartoes) {
      navigate('FinanceiroRenegociacaoPagamentoDoisCartoesScreen', {dadosCobrancas: data ?? {}});
      return;
    }
    // The two-card option has already returned, so it isn't logged as a chosen way to pay.
    const forma = formaDaSigla(letra);
    renegociacaoLog.clicouFormaPagamento(forma);
    if (forma === 'BOLETO_PARCELADO') simulacao.abrir();
    else confirmar(forma);
  };

  // Gives the down payment in reais and the number of instalments. The simulation counts in
  // centavos, hence `emReais`; the other ways to pay take their values from the first listed
  // option of the same kind, or 0 and 1 if there is none.
  function escolha(forma: FormaDePagamento) {
    const {entrada = 0, parcelas = 1} = simulacao.simulacao ?? {};
    if (forma === 'BOLETO_PARCELADO') return {entrada: emReais(entrada), parcelas};
    const opcao = opcoes.find(({letra}) => formaDaSigla(letra) === forma);
    return opcao ? escolhaDaOpcao(opcao) : {entrada: 0, parcelas: 1};
  }

  const confirmar = (forma: FormaDePagamento) => setConfirmando({forma, ...escolha(forma)});

  const {send: enviar, flEnviando: flGerando} = useEnvioDeProposta(service, {
    // `answer` may be missing after a lost answer; `record` then carries the agreement's number,
    // so `novo` can identify it either way.
    ifSent({answer, record: atendimento}) {
      const novo = {resposta: answer && dataOf(answer), atendimento, flNovo: true};
      setConfirmando(undefined);
      setFeito(novo);
      return {
        messageIfAway: ['Sucesso!', ACORDO_GERADO],
        // Works with `novo` and the captured `confirmando`: the setters above change neither
        // within this closure, where `feito` still has its earlier value.
        async next() {
          const {cobranca} = await localizar(novo);
          // After a lost answer the charge may belong to an earlier agreement with another way to pay.
          const forma = cobranca && (formaDaCobranca(cobranca) ?? confirmando?.forma);
          if (forma) setAcordo({forma, cobranca: comStatus(cobranca)});
        },
      };
    },
    ifFailed: ({answer}) => ({message: ['Erro', falhaDaProposta(answer)]}),
  });
  // `data` goes along with the proposal because `useEnvioDeProposta` reads from it which agreement
  // already awaited payment before the sending.
  const gerarProposta = (enviarEmail: boolean) => {
    if (!data || !confirmando) return;
    const proposta = montarProposta(data, {...confirmando, enviarEmail});
    if (proposta) void enviar(proposta, data);
    else dialog.alert('Erro', 'Carteira não encontrada');
  };

  /** The student can now negotiate what is left of the debt. */
  const concluir = () => {
    // If `feito` stayed, `flConfirmada` would remain true and `abrirAcordo` would go on opening
    // the agreement that is already paid.
    setFeito(undefined);
    setAcordo(undefined);
    void releitura.fetch();
    expectNews();
  };
  const aPagar = data?.atendimento_boleto_a_pagar;
  const conferir = useConferenciaDoAcordo(service, {
    cobranca: acordo?.cobranca,
    onPago: concluir,
    reler: () => {
      // Without an agreement there is nothing that the student could have paid meanwhile.
      if (!feito && !aPagar?.has) return;
      void releitura.refresh();
      expectNews();
    },
  });

  return {
    dados: data,
    flCarregando: flFetching || condicoes.flCarregando,
    hasFailed,
    flConfirmada: feito !== undefined,
    opcoes,
    onCardPress,
    simulacao,
    // The agreement made here goes first; otherwise the number in the debt data is used.
    abrirAcordo: () => void abrir(feito ?? {atendimento: aPagar?.id}, conferir),
    flAbrindo,
    acordo,
    conferir,
    // The student may have made an agreement on another screen.
    confirmando: aPagar?.has ? undefined : confirmando,
    confirmarParcelado: () => confirmar('BOLETO_PARCELADO'),
    desistir: () => setConfirmando(undefined),
    gerarProposta,
    flGerando,
  };
}
