/*
 * Puts together the renegotiation tab from the state that
 * `useFinanceiroRenegociacaoComponentState` returns. `Conteudo` shows one thing at a time: a
 * notice, a spinner, an error, the list of options or the instalment simulation. The confirmation
 * and the payment of a finished agreement are mounted beside it, so they come and go without
 * unmounting what `Conteudo` shows. Closing a payment sheet calls `conferir`.
 */
import {useState} from 'react';

import {recordsOf} from '@/core/basics/recordsOf';
import {SemConteudoComponent} from '@/shared/lists/SemConteudoComponent';
import {SharedActivityIndicatorComponent} from '@/shared/lists/SharedActivityIndicatorComponent';
import {readableColor} from '@/theme/readableColor';
import {useTemaService} from '@/theme/useTemaService';
import {renegociacaoLog} from '../renegociacaoLog';
import {useFinanceiroRenegociacaoComponentState} from '../useFinanceiroRenegociacaoComponentState';
import {AlertaAtendimentoComponent} from './AlertaAtendimentoComponent';
import {ConfirmacaoDaNegociacao} from './ConfirmacaoDaNegociacao';
import {ListaDeOpcoes, useAbertos} from './ListaDeOpcoes';
import {PagamentoDoAcordo} from './PagamentoDoAcordo';
import {SimulacaoDoBoleto} from './SimulacaoDoBoleto';

export function FinanceiroRenegociacaoComponent() {
  renegociacaoLog.useAcessoTela();
  const estado = useFinanceiroRenegociacaoComponentState();
  // Held here because `ConfirmacaoDaNegociacao` is unmounted when the student goes back; both
  // answers are still there when it opens again.
  const [ciencia, setCiencia] = useState({isCiente: false, enviarEmail: false});
  return (
    <>
      <Conteudo {...estado} />
      {estado.confirmando && (
        <ConfirmacaoDaNegociacao
          ciencia={ciencia}
          onCienciaChange={setCiencia}
          flGerando={estado.flGerando}
          onConfirmar={() => void estado.gerarProposta(ciencia.enviarEmail)}
          onVoltar={estado.desistir}
        />
      )}
      {estado.acordo && <PagamentoDoAcordo {...estado.acordo} onFechado={() => void estado.conferir()} />}
    </>
  );
}

function Conteudo(estado: ReturnType<typeof useFinanceiroRenegociacaoComponentState>) {
  const {colors} = useTemaService();
  // Called before the early returns below, as hooks must run in the same order on each render.
  const abertos = useAbertos();
  const {
    dados,
    simulacao: {simulacao, ...simular},
  } = estado;
  const parcelas = recordsOf(dados?.boletos);
  const aviso = (
    <AlertaAtendimentoComponent
      apiData={dados}
      flAbrindo={estado.flAbrindo}
      onAbrirCentralPagamentos={estado.abrirAcordo}
    />
  );

  // Comes before the loading and failure checks, so a reload after confirmation can't replace the
  // notice with a spinner or an error.
  if (estado.flConfirmada) return aviso;
  if (estado.flCarregando)
    return <SharedActivityIndicatorComponent size="large" color={readableColor('#00796b', colors)} />;
  // Must precede the empty check: a failed load without `dados` would otherwise read as having
  // nothing to renegotiate.
  if (estado.hasFailed) return <SemConteudoComponent texto="Erro ao buscar dados de renegociação" />;
  // An agreement still to be paid hides the options even when there are charges to list.
  if (dados?.atendimento_boleto_a_pagar?.has) return aviso;
  if (!parcelas.length)
    return <SemConteudoComponent texto="Não há cobranças disponíveis para renegociação." />;
  if (!simulacao)
    return (
      <ListaDeOpcoes
        parcelas={parcelas}
        opcoes={estado.opcoes}
        abertos={abertos}
        onCardPress={estado.onCardPress}
      />
    );
  return (
    <SimulacaoDoBoleto
      simulacao={simulacao}
      onEntradaChange={simular.onEntradaChange}
      onParcelaChange={simular.onParcelaChange}
      onGerarAcordo={estado.confirmarParcelado}
      onVoltar={simular.fechar}
    />
  );
}
