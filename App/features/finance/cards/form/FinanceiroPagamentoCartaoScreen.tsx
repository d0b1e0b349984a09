/*
 * Puts together the screen for paying a charge by card. One hook holds the whole state, and the
 * parts get it as `estado` and call its actions, so they share the card, the address and the
 * errors. The charge's data is shown at once; below it comes a placeholder, an error with a retry,
 * or the form. A saved card and a new one exclude each other: selecting a saved card hides the
 * fields, options and button for the new one.
 */
import {StyleSheet} from 'react-native';

import type {Cobranca} from '@/api/main/lyceum/financeiroTypes';
import type {ScreenProps} from '@/core/navigation/routeTypes';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SharedCheckboxComponent} from '@/shared/buttons/SharedCheckboxComponent';
import {SemConteudoComponentRefresh} from '@/shared/lists/SemConteudoComponentRefresh';
import {SharedFormularioPlaceholderComponent} from '@/shared/lists/SharedFormularioPlaceholderComponent';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {nomeDoTipo} from '../../charges/cobranca';
import {autorizacoesOferecidas} from './autorizacoes';
import {CartaoNovo} from './CartaoNovo';
import {CartoesSalvos} from './CartoesSalvos';
import {EnderecoDoCartao} from './EnderecoDoCartao';
import {FinanceiroPagamentoCartaoCheckboxAutorizacaoComponent} from './FinanceiroPagamentoCartaoCheckboxAutorizacaoComponent';
import {FinanceiroPagamentoCartaoDadosFaturaComponent} from './FinanceiroPagamentoCartaoDadosFaturaComponent';
import {financeiroPagamentoCartaoLog} from './financeiroPagamentoCartaoLog';
import {isCartaoPreenchido} from './pagamento';
import {
  type EstadoDoPagamento,
  useFinanceiroPagamentoCartaoScreenState,
} from './useFinanceiroPagamentoCartaoScreenState';

/** The app's own form sends the card to the academic-management system, not to the payment provider. */
export default function FinanceiroPagamentoCartaoScreen({
  route,
}: ScreenProps<'FinanceiroPagamentoCartaoScreen'>) {
  // A hook, so it must stay above any conditional return.
  financeiroPagamentoCartaoLog.useAcessoTela();
  // The empty default lets the title and the charge's data render even if the route brings no
  // charge.
  const {cobranca = {}} = route.params;
  // `flFetching` is checked before `flPossuiErro`, so a retry through `buscarDados` shows the
  // placeholder and not the old error. Both payment buttons, the one here and the one in
  // `CartoesSalvos`, call the same `processarPagamento`, which has to tell the two cases apart by
  // the state. Only one of them is on the screen at a time.
  const estado = useFinanceiroPagamentoCartaoScreenState(cobranca);
  return (
    <ScreenFrame style={styles.pagina}>
      <SharedTituloTelaComponent
        dsTitulo={`Pagamento com cartão de crédito - ${nomeDoTipo(cobranca)}`}
        flAdicionarPadding={false}
      />
      <FinanceiroPagamentoCartaoDadosFaturaComponent
        calculoValoresTotaisPagamento={estado.totais}
        cobranca={cobranca}
      />
      {estado.flFetching ? (
        <SharedFormularioPlaceholderComponent />
      ) : estado.flPossuiErro ? (
        <SemConteudoComponentRefresh texto={estado.mensagemErro} onRefresh={estado.buscarDados} />
      ) : (
        <>
          {estado.salvos.length > 0 && <CartoesSalvos estado={estado} />}
          {!estado.cartaoSelecionado && (
            <>
              <CartaoNovo estado={estado} />
              <EnderecoDoCartao estado={estado} />
              <OpcoesDoCartao estado={estado} cobranca={cobranca} />
              <SharedButtonComponent
                disabled={!isCartaoPreenchido(estado.cartao)}
                loading={estado.flEnviando}
                onPress={estado.processarPagamento}>
                Cadastrar
              </SharedButtonComponent>
            </>
          )}
        </>
      )}
    </ScreenFrame>
  );
}

/**
 * Options for a new card only; a selected saved card hides them. Saving is offered only if the
 * configuration says 'S', while the authorisations are decided apart from that by
 * `autorizacoesOferecidas`.
 */
function OpcoesDoCartao({estado, cobranca}: {estado: EstadoDoPagamento; cobranca: Cobranca}) {
  // With `autorizaDebAutMensalidade` ticked, the box for saving is locked, because the automatic
  // payment needs the saved card. Ticking an authorisation sets `salvarCartao` in the same
  // `cartao`, so the box above shows the tick at once.
  const {cartao, preencherCartao, configuracao} = estado;
  return (
    <>
      {configuracao.permiteSalvarCartao === 'S' && (
        <SharedCheckboxComponent
          flUsarContainer
          dsCheckbox="Salvar cartão para pagamentos futuros?"
          status={cartao.salvarCartao}
          disabled={cartao.autorizaDebAutMensalidade}
          onPress={() => preencherCartao({salvarCartao: !cartao.salvarCartao})}
        />
      )}
      {autorizacoesOferecidas({...estado, cobranca}).map(autorizacao => (
        <FinanceiroPagamentoCartaoCheckboxAutorizacaoComponent
          key={autorizacao.atributo}
          {...autorizacao}
          body={cartao}
          setDadosNovoCartao={preencherCartao}
        />
      ))}
    </>
  );
}

/**
 * Sets the space between the parts, since the title is told to add no padding.
 */
const styles = StyleSheet.create({pagina: {gap: 12}});
