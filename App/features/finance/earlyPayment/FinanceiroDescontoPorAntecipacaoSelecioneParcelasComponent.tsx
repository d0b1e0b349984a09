/*
 * Lists the instalment plans of one way to pay and lets the student pick one. The choice stays in
 * this component until the student answers the question with "Confirmar", and then the whole plan
 * goes to `confirmar`. Cancelling keeps the choice, so the student can go on or pick another plan.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {useQuestion} from '@/core/hooks/useQuestion';
import {formatCurrency} from '@/core/texts/formatCurrency';
import {percentage} from '@/core/texts/percentage';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SharedRadioGroupComponent} from '@/shared/buttons/SharedRadioGroupComponent';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import type {ParcelaAntecipacao} from './antecipacao';
import type {ConfirmacaoProps} from './ConfirmacaoDaForma';
import {SeloDeDesconto} from './SeloDeDesconto';

/**
 * `valorTotal` is among the props but isn't needed here, because each plan shows its own total.
 */
export function FinanceiroDescontoPorAntecipacaoSelecioneParcelasComponent({
  forma,
  flEnviando,
  confirmar,
}: ConfirmacaoProps) {
  const perguntar = useQuestion();
  // Nothing is chosen at first, which keeps the button disabled until the student picks a plan.
  // The state holds the plan itself and not its position, so it can be passed on as it is.
  const [escolhida, setEscolhida] = useState<ParcelaAntecipacao>();
  return (
    <>
      <SharedRadioGroupComponent
        opcoes={forma.parcelas}
        renderItem={parcela => <Parcela {...parcela} />}
        onValueChange={setEscolhida}
        flRenderizarSeparador
      />
      <SharedButtonComponent
        disabled={!escolhida}
        loading={flEnviando}
        onPress={() =>
          perguntar('Confirmar pagamento', 'Deseja realmente continuar?', [
            {text: 'Cancelar', style: 'cancel'},
            {text: 'Confirmar', onPress: () => escolhida && confirmar(escolhida)},
          ])
        }>
        Continuar
      </SharedButtonComponent>
    </>
  );
}

/**
 * With a `parcelNumber` of 3, a `valorParcela` of 100 and a `finalAmount` of 300, the row offers 3
 * instalments of 100 and a total of 300. The total is taken from the plan and not multiplied here,
 * so rounding in the instalments can't alter it. A discount of 0 shows no badge.
 */
const Parcela = ({parcelNumber, valorParcela, finalAmount, desconto}: ParcelaAntecipacao) => (
  <View style={styles.parcela}>
    <View style={styles.texto}>
      <SharedTextoBody1Component style={styles.negrito}>
        {`${parcelNumber}x de ${formatCurrency(valorParcela)}`}
      </SharedTextoBody1Component>
      <SharedTextoCaptionComponent>{`Total: ${formatCurrency(finalAmount)}`}</SharedTextoCaptionComponent>
    </View>
    {desconto !== 0 && (
      <View>
        <SeloDeDesconto>{`${percentage(desconto)} desc.`}</SeloDeDesconto>
      </View>
    )}
  </View>
);

/**
 * The text grows to fill the row, which moves the badge to the right edge. On a narrow screen or
 * with large letters the badge can wrap below the text.
 */
const styles = StyleSheet.create({
  parcela: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8},
  texto: {flexGrow: 1, flexShrink: 1},
  negrito: {fontWeight: 'bold'},
});
