/*
 * Shows the original amount, the discount and the total for a payment that isn't split into a
 * choice of instalments, and asks before going on. The amounts are displayed as they arrive and
 * nothing is calculated here. Only after the student confirms the question does `confirmar`
 * receive the instalment.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {useQuestion} from '@/core/hooks/useQuestion';
import {formatCurrency} from '@/core/texts/formatCurrency';
import {percentage} from '@/core/texts/percentage';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedSeparatorComponent} from '@/shared/texts/SharedSeparatorComponent';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTextoH6Component} from '@/shared/texts/SharedTextoH6Component';
import {Colors} from '@/theme/Colors';
import type {ConfirmacaoProps} from './ConfirmacaoDaForma';
import {SeloDeDesconto} from './SeloDeDesconto';

/**
 * `valorTotal` is the amount before the discount, while the total to pay comes from the
 * instalment. With a `valorTotal` of 1000 and a `finalAmount` of 900, the first row shows 1000 and
 * the last one 900. The badge between them depends on `discountAmount` but shows `desconto` as a
 * percentage.
 */
export function FinanceiroDescontoPorAntecipacaoDetalhamentoComponent({
  forma,
  valorTotal,
  flEnviando,
  confirmar,
}: ConfirmacaoProps) {
  const perguntar = useQuestion();
  // Only the first instalment counts here. With an empty list it is undefined: the breakdown is
  // left out and the button is disabled, so nothing can be confirmed.
  const parcela = forma.parcelas.at(0);
  return (
    <>
      {parcela && (
        <SharedContainerListagemComponent>
          <Linha rotulo="Valor original">
            <SharedTextoBody1Component>{formatCurrency(valorTotal)}</SharedTextoBody1Component>
          </Linha>
          {parcela.discountAmount > 0 && (
            <Linha rotulo="Desconto">
              <SeloDeDesconto>{`${percentage(parcela.desconto)} de desconto`}</SeloDeDesconto>
            </Linha>
          )}
          <SharedSeparatorComponent marginVertical={12} />
          <Linha rotulo="Total a pagar">
            <SharedTextoH6Component cor={Colors.green} style={styles.total}>
              {formatCurrency(parcela.finalAmount)}
            </SharedTextoH6Component>
          </Linha>
        </SharedContainerListagemComponent>
      )}
      <SharedButtonComponent
        disabled={!parcela}
        loading={flEnviando}
        onPress={() =>
          perguntar('Continuar com o pagamento', 'Deseja realmente continuar?', [
            {text: 'Cancelar', style: 'cancel'},
            {text: 'Confirmar', onPress: () => parcela && confirmar(parcela)},
          ])
        }>
        Continuar
      </SharedButtonComponent>
    </>
  );
}

/**
 * One row of the breakdown, with the label on the left and any element as its value on the right.
 * Where both don't fit side by side, the value wraps onto the next line.
 */
const Linha = ({rotulo, children}: {rotulo: string; children: ReactNode}) => (
  <View style={styles.linha}>
    <SharedTextoBody1Component>{rotulo}</SharedTextoBody1Component>
    {children}
  </View>
);

const styles = StyleSheet.create({
  linha: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    paddingVertical: 4,
  },
  total: {fontWeight: 'bold'},
});
