/*
 * Lays out the finance screen, with a toggle between the charges and the negotiation of debts. It
 * refreshes the services on opening, and on mounting and after each change of `servicos` it asks
 * for the debt data, to move to the negotiation if there is an offer. `flIntocada` guards that
 * move: a touch, a charge to open or the move itself turns it off, and nothing here turns it on
 * again.
 */
import {useEffect, useEffectEvent, useRef, useState} from 'react';

import {useLoad} from '@/core/hooks/useLoad';
import {useOnTop} from '@/core/hooks/useOnTop';
import type {ScreenProps} from '@/core/navigation/routeTypes';
import {ControleServicoFlags} from '@/shared/access/ControleServicoFlags';
import {usePermissoes} from '@/shared/access/usePermissoes';
import {useServicos} from '@/shared/access/useServicos';
import {SharedToggleComponent, type SharedToggleHandle} from '@/shared/buttons/SharedToggleComponent';
import {SemConteudoComponentRefresh} from '@/shared/lists/SemConteudoComponentRefresh';
import {SharedListagemPlaceHolderComponent} from '@/shared/lists/SharedListagemPlaceHolderComponent';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {SharedEspacoVerticalComponent} from '@/shared/texts/SharedEspacoVerticalComponent';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {FinanceiroPagamentoComponent} from '../charges/FinanceiroPagamentoComponent';
import {createRenegociacaoService} from '../renegotiation/createRenegociacaoService';
import {FinanceiroRenegociacaoComponent} from '../renegotiation/tab/FinanceiroRenegociacaoComponent';
import {AntecipacaoComponent} from './AntecipacaoComponent';
import {AtalhosFinanceiro} from './AtalhosFinanceiro';
import {temRenegociacao} from './temRenegociacao';

/**
 * These are the toggle's own indexes, as `onChange` reports them and `handleToggle` takes them, so
 * they must follow the order of its two labels.
 */
const COBRANCAS = 0;
const NEGOCIACAO = 1;

export default function FinanceiroScreen({route}: ScreenProps<'FinanceiroScreen'>) {
  const {cobrancaParaAbrir, flAtualizar} = route.params ?? {};
  const {isActive, refresh, servicos} = useServicos();
  const {isAllowed} = usePermissoes();
  const {flFetching: flCarregandoServicos, fetch: recarregarServicos} = useLoad(refresh);
  const toggleRef = useRef<SharedToggleHandle>(null);
  const [abaSelecionada, setAbaSelecionada] = useState(COBRANCAS);

  // The tab for negotiating opens by itself once, unless the student has already touched the screen.
  const isOnTop = useOnTop();
  // A ref, because the request must see a touch that happens during its `await`, where a state
  // value would still be the old one.
  const flIntocada = useRef(!cobrancaParaAbrir);
  const onToque = () => {
    flIntocada.current = false;
  };
  const buscarRenegociacao = useEffectEvent(async () => {
    const flApp = isActive(ControleServicoFlags.acordoOnline);
    const {ok, data} = await createRenegociacaoService(flApp).buscarDadosRenegociacao();
    // Tested after the answer, since the student may have tapped or left in the meantime. When two
    // requests overlap, the first to get through turns `flIntocada` off for the other.
    if (!ok || !data || !flIntocada.current || !isOnTop() || !temRenegociacao(data)) return;
    onToque();
    setAbaSelecionada(NEGOCIACAO);
    // The toggle isn't given the selected tab as a prop, so it has to be moved separately from the
    // content.
    toggleRef.current?.handleToggle(NEGOCIACAO);
  });
  // `buscarRenegociacao` is an effect event: it reads the current flags without being a
  // dependency.
  useEffect(() => void buscarRenegociacao(), [servicos]);
  // The ref's initial value covers only the first render; this covers a charge that arrives in the
  // params later.
  useEffect(() => {
    if (cobrancaParaAbrir) flIntocada.current = false;
  }, [cobrancaParaAbrir]);

  // Decides both the second tab's label and its content: without the flag, that tab shows the
  // maintenance text once the services have loaded.
  const flNegociacao = isActive(ControleServicoFlags.flagNovaRenegociacao);
  const flAntecipacao =
    isActive(ControleServicoFlags.financeiroEdContinuadaAdiantarPgto) &&
    isAllowed('COMPONENTE_ANTECIPACAO_PAGAMENTOS');

  return (
    <ScreenFrame>
      <SharedTituloTelaComponent dsTitulo="Financeiro" />
      <AtalhosFinanceiro flCarregandoServicos={flCarregandoServicos} />
      <SharedToggleComponent
        ref={toggleRef}
        dsLabelPrimario="Cobranças"
        dsLabelSecundario={flNegociacao ? 'Negociação' : 'Acordo Online'}
        onChange={index => {
          onToque();
          setAbaSelecionada(index);
        }}
      />
      <SharedEspacoVerticalComponent />
      {abaSelecionada === COBRANCAS ? (
        <>
          {flAntecipacao && <AntecipacaoComponent onToque={onToque} />}
          <FinanceiroPagamentoComponent
            cobrancaParaAbrir={cobrancaParaAbrir}
            flAtualizar={flAtualizar}
            onToque={onToque}
          />
        </>
      ) : flCarregandoServicos ? (
        <SharedListagemPlaceHolderComponent qtItens={5} />
      ) : flNegociacao ? (
        <FinanceiroRenegociacaoComponent />
      ) : (
        <SemConteudoComponentRefresh
          texto="No momento estamos em manutenção, por favor, volte novamente mais tarde."
          onRefresh={() => void recarregarServicos()}
        />
      )}
    </ScreenFrame>
  );
}
