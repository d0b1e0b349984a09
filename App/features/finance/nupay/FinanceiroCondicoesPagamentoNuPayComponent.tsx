/*
 * Lets the student choose a NuPay condition and its instalment plan, then confirm the payment in a
 * further sheet. The hook reads the conditions from the server's answer and holds the choice,
 * which the radio buttons and plan menus change through `escolherCondicao` and `escolherPlano`.
 * Continuing opens the detail sheet, whose pay button returns to the hook's `onPagar`. The same
 * hook also handles the removal of NuPay.
 */
import {Fragment} from 'react';
import {StyleSheet, View} from 'react-native';

import type {Codigo} from '@/api/types';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SemConteudoComponentRefresh} from '@/shared/lists/SemConteudoComponentRefresh';
import {SharedBottomSheetComponent} from '@/shared/sheets/SharedBottomSheetComponent';
import {SharedSeparatorComponent} from '@/shared/texts/SharedSeparatorComponent';
import {Metrics} from '@/theme/Metrics';
import {CabecalhoNuPay} from './CabecalhoNuPay';
import {CondicaoNuPay} from './CondicaoNuPay';
import {escolherCondicao, escolherPlano} from './condicoes';
import {FinanceiroDetalhePagamentoNuPayComponent} from './FinanceiroDetalhePagamentoNuPayComponent';
import type {CobrancaNuPay} from './nupay';
import {useCondicoesPagamentoNuPayState} from './useCondicoesPagamentoNuPayState';

export interface CondicoesNuPayProps {
  /** The server's answer, which `condicoesDe` reads. */
  dadosPaymentConditions: unknown;
  /**
   * The charge that the chosen condition will pay.
   */
  item: CobrancaNuPay;
  /** The code of the university's unit to which the student belongs. */
  faculdade?: Codigo | null;
  /** Closes this sheet and the one below. */
  onClose: () => void;
}

export function FinanceiroCondicoesPagamentoNuPayComponent(props: CondicoesNuPayProps) {
  // The hook gets all the props, since it needs more of them than this component uses; here just
  // `onClose` is read directly.
  const {detalheRef, ...estado} = useCondicoesPagamentoNuPayState(props);
  // `tipo` names the chosen condition, and `escolha.planos` holds plans by condition type. The
  // type is also the list key, so a type must not occur twice: both entries would appear chosen
  // together and share one plan. Without a `plano` the student can't continue. Changes go through
  // the updater form of `setEscolha`, so each builds on the latest choice.
  const {condicoes, escolha, setEscolha, tipo, plano, flPagando, flExcluindo} = estado;
  return (
    <View style={styles.folha}>
      <CabecalhoNuPay descricao="Pague com segurança,s em compartilhar os dados do cartão." />
      <View accessibilityRole="radiogroup">
        {condicoes.map((condicao, posicao) => (
          <Fragment key={condicao.type}>
            {posicao > 0 && <SharedSeparatorComponent />}
            <CondicaoNuPay
              condicao={condicao}
              flEscolhida={condicao.type === tipo}
              plano={escolha.planos[condicao.type]}
              onEscolher={() => setEscolha(antes => escolherCondicao(antes, condicao))}
              onEscolherPlano={novo => setEscolha(antes => escolherPlano(antes, condicao.type, novo))}
            />
          </Fragment>
        ))}
      </View>
      {condicoes.length === 0 && (
        <SemConteudoComponentRefresh
          texto="Nenhuma condição de pagamento disponível"
          textButton="Voltar"
          onRefresh={props.onClose}
        />
      )}
      <SharedButtonComponent
        mode="text"
        style={styles.excluir}
        labelStyle={styles.link}
        onPress={estado.onExcluirNuPayPress}>
        {flExcluindo ? 'Excluindo' : 'Excluir'} NuPay
      </SharedButtonComponent>
      <SharedButtonComponent
        loading={flPagando || flExcluindo}
        disabled={!plano}
        onPress={() => detalheRef.current?.open()}>
        Continuar
      </SharedButtonComponent>

      <SharedBottomSheetComponent
        ref={detalheRef}
        maxHeight={0.9}
        component={FinanceiroDetalhePagamentoNuPayComponent}
        componentProps={{
          formaSelecionada: tipo,
          quantidadeParcelaSelecionada: escolha.planos,
          // Called without arguments, because the hook already holds the choice that the detail
          // sheet displays.
          onPagar: () => void estado.onPagar(),
        }}
      />
    </View>
  );
}

/**
 * The removal link keeps to the right and is underlined, which sets it apart from the main button
 * below it.
 */
const styles = StyleSheet.create({
  folha: {gap: 16, padding: Metrics.marginMaxima, paddingTop: 0},
  excluir: {alignSelf: 'flex-end'},
  link: {textDecorationLine: 'underline'},
});
