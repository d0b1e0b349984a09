/*
 * Sums up the chosen NuPay condition and plan before the student pays. The parent passes the
 * chosen type and the plans by type; from these the sheet picks one plan and has
 * `resumoDoPagamento` word the name, description and total. Pressing the button just calls
 * `onPagar`, so the payment itself stays with the parent.
 */
import {StyleSheet, View} from 'react-native';

import {LogoNu} from '@/Assets/Graphics/Images/financeiro/LogoNu';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Metrics} from '@/theme/Metrics';
import {type Escolha, resumoDoPagamento} from './condicoes';

interface Props {
  /**
   * Both types are taken from `Escolha`, so a change to the choice's shape is checked here too.
   */
  formaSelecionada: Escolha['tipo'];
  quantidadeParcelaSelecionada: Escolha['planos'];
  onPagar: () => void;
}

export function FinanceiroDetalhePagamentoNuPayComponent({
  formaSelecionada = '',
  quantidadeParcelaSelecionada,
  onPagar,
}: Props) {
  // The plans of all types arrive together, and the chosen type picks the one to show.
  const plano = quantidadeParcelaSelecionada[formaSelecionada];
  // Without a plan for the chosen type there is nothing to sum up, so the sheet stays empty and
  // offers no pay button.
  if (!plano) return null;
  const {nome, descricao, total} = resumoDoPagamento(formaSelecionada, plano);
  return (
    <View style={styles.folha}>
      <View style={styles.linha}>
        <LogoNu />
        <View style={styles.texto}>
          <SharedTextoSpanComponent style={styles.negrito}>Nubank com {nome}</SharedTextoSpanComponent>
          <SharedTextoSpanComponent>{descricao}</SharedTextoSpanComponent>
        </View>
      </View>
      <View style={[styles.linha, styles.total]}>
        <SharedTextoSpanComponent>Total a pagar</SharedTextoSpanComponent>
        <SharedTextoSpanComponent style={styles.negrito}>{total}</SharedTextoSpanComponent>
      </View>
      {formaSelecionada === 'credit_with_additional_limit' && (
        <SharedTextoCaptionComponent>
          Pagamentos com o limite adicional de NuPay começam a partir de 30 dias após a compra, na fatura do
          cartão Nubank.
        </SharedTextoCaptionComponent>
      )}
      <SharedButtonComponent onPress={onPagar}>Pagar</SharedButtonComponent>
    </View>
  );
}

/**
 * `total` is combined with `linha`: label and amount sit at opposite ends, and the amount wraps
 * onto a new line if large text leaves no room.
 */
const styles = StyleSheet.create({
  folha: {gap: 20, padding: Metrics.marginMaxima, paddingTop: 0},
  linha: {flexDirection: 'row', alignItems: 'center', gap: 12},
  total: {justifyContent: 'space-between', flexWrap: 'wrap'},
  texto: {flex: 1},
  negrito: {fontWeight: 'bold'},
});
