/*
 * Shows one NuPay payment condition as a radio button, with a menu of instalment plans if there is
 * a choice among them. It holds no selection of its own: the parent passes in what is chosen and
 * learns of changes through the two callbacks. Titles, plans and notes come from the helpers in
 * `condicoes`, while the description under the title is picked here by the condition's type.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import type {CondicaoPagamentoNuPay, ParcelasNuPay} from '@/api/kestraboni/financeiroTypes';
import {formatCurrency} from '@/core/texts/formatCurrency';
import {SharedRadioComponent} from '@/shared/buttons/SharedRadioComponent';
import {CustomSelectMenu} from '@/shared/fields/CustomSelectMenu';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Colors} from '@/theme/Colors';
import {readableColor} from '@/theme/readableColor';
import {useTemaService} from '@/theme/useTemaService';
import {notaDoLimiteAdicional, parcelamentoDoCredito, planosDe, tituloDaCondicao} from './condicoes';

interface Props {
  condicao: CondicaoPagamentoNuPay;
  flEscolhida: boolean;
  /**
   * May be missing while the condition has no chosen plan.
   */
  plano?: ParcelasNuPay;
  onEscolher: () => void;
  /**
   * Receives the whole plan, not just its quantity, because the menu's `valueExtractor` returns
   * the option itself.
   */
  onEscolherPlano: (plano: ParcelasNuPay) => void;
}

/**
 * A plan with quantity 3 reads "3x" followed by its amount as currency.
 */
const rotuloDoPlano = ({quantity, amount}: ParcelasNuPay) => `${quantity}x ${formatCurrency(amount)}`;

/** The menu lies outside the radio button, so that opening the menu doesn't press it. */
export function CondicaoNuPay({condicao, flEscolhida, plano, onEscolher, onEscolherPlano}: Props) {
  // The menu needs at least two plans. With a single one there is nothing to choose, so the parent
  // must get that plan selected without the menu.
  const planos = planosDe(condicao);
  return (
    <View style={styles.condicao}>
      <SharedRadioComponent status={flEscolhida} onPress={onEscolher}>
        <View style={styles.texto}>
          <SharedTextoSpanComponent style={styles.negrito}>
            {tituloDaCondicao(condicao)}
          </SharedTextoSpanComponent>
          <Descricao condicao={condicao} />
        </View>
      </SharedRadioComponent>
      {planos.length > 1 && (
        <CustomSelectMenu
          placeholder="Selecionar parcelas"
          data={planos}
          value={plano}
          labelExtractor={rotuloDoPlano}
          valueExtractor={opcao => opcao}
          onChangeText={onEscolherPlano}
        />
      )}
      {condicao.type === 'credit_with_additional_limit' && (
        <SharedTextoCaptionComponent>{notaDoLimiteAdicional(condicao)}</SharedTextoCaptionComponent>
      )}
    </View>
  );
}

function Descricao({condicao}: Pick<Props, 'condicao'>): ReactNode {
  const {colors} = useTemaService();
  // The additional limit is described by a message in place of an amount. The `||` makes an empty
  // message fall back to the fixed sentence, just as a missing one does.
  if (condicao.type === 'credit_with_additional_limit')
    return (
      <SharedTextoSpanComponent style={{color: readableColor(Colors.platinatePurple, colors)}}>
        {condicao.additionalLimitMessage || 'Não consome o limite do cartão'}
      </SharedTextoSpanComponent>
    );
  // The amount comes first in bold. Debit is then described as paid at once from the account's
  // balance, and what remains gets its instalment wording from `parcelamentoDoCredito`.
  return (
    <SharedTextoSpanComponent>
      <SharedTextoSpanComponent style={styles.negrito}>
        {formatCurrency(condicao.amount)}
      </SharedTextoSpanComponent>
      {condicao.type === 'debit' ? ' à vista no saldo da conta' : parcelamentoDoCredito(condicao)}
    </SharedTextoSpanComponent>
  );
}

const styles = StyleSheet.create({
  condicao: {gap: 8},
  texto: {flex: 1},
  negrito: {fontWeight: 'bold'},
});
