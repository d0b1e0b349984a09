/*
 * Introduces NuPay for a charge and lets the student ask for authorisation in the Nubank app. The
 * state hook supplies the button's text and condition, the action behind it and the payment
 * conditions. Those conditions are shown in a second sheet, which is rendered inside this one and
 * steered through `condicoesRef`. The charge passes unchanged from here to that second sheet.
 */
import {StyleSheet, View} from 'react-native';

import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SharedBottomSheetComponent} from '@/shared/sheets/SharedBottomSheetComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Colors} from '@/theme/Colors';
import {Metrics} from '@/theme/Metrics';
import {readableColor} from '@/theme/readableColor';
import {useTemaService} from '@/theme/useTemaService';
import {CabecalhoNuPay} from './CabecalhoNuPay';
import {FinanceiroCondicoesPagamentoNuPayComponent} from './FinanceiroCondicoesPagamentoNuPayComponent';
import type {CobrancaNuPay} from './nupay';
import {useAvisoInicialNuPayState} from './useAvisoInicialNuPayState';

/**
 * The charge to be paid, and the caller's way of closing this first sheet.
 */
interface AvisoInicialNuPayProps {
  item: CobrancaNuPay;
  onClose: () => void;
}

export function FinanceiroAvisoInicialNuPayComponent({item, onClose}: AvisoInicialNuPayProps) {
  const {colors} = useTemaService();
  // The ref is taken out because it must be attached to the inner sheet; the rest of the state
  // stays together in `estado`. One button serves the whole course: it turns green once
  // authorised, shows that it is loading while busy, and is disabled after a failure.
  const {condicoesRef, ...estado} = useAvisoInicialNuPayState(item);
  return (
    <View style={styles.folha}>
      <CabecalhoNuPay descricao="Para essa e futuras compras, pague com segurança, sem compartilhar os dados do cartão." />
      <SharedTextoSpanComponent>
        {'• '}
        <SharedTextoSpanComponent style={styles.negrito}>Autorize</SharedTextoSpanComponent>
        {' no app do Nubank.'}
      </SharedTextoSpanComponent>
      <SharedTextoSpanComponent>
        • Feito isso, você retorna para Drovenalia e escolhe pagar com saldo da conta, crédito ou
        <SharedTextoSpanComponent style={{color: readableColor(Colors.platinatePurple, colors)}}>
          {' limite adicional de NuPay em até 24x.'}
        </SharedTextoSpanComponent>
      </SharedTextoSpanComponent>
      <SharedTextoSpanComponent>Disponível para clientes Nubank.</SharedTextoSpanComponent>
      <SharedButtonComponent
        buttonColor={estado.flAutorizado ? Colors.green : undefined}
        loading={estado.flOcupado}
        disabled={estado.hasFailed}
        // The disabled button shows the error message, which keeps its full contrast.
        labelStyle={estado.hasFailed && {color: colors.onSurface}}
        accessibilityLiveRegion="polite"
        onPress={() => void estado.onSolicitarAutorizacao()}>
        {estado.texto}
      </SharedButtonComponent>

      <SharedBottomSheetComponent
        ref={condicoesRef}
        maxHeight={0.9}
        component={FinanceiroCondicoesPagamentoNuPayComponent}
        componentProps={{
          dadosPaymentConditions: estado.condicoes,
          item,
          faculdade: estado.faculdade,
          // The inner sheet gets one handler that closes both. Passing just the outer `onClose`
          // would leave out the explicit closing of the conditions sheet. The ref is read when the
          // handler runs, and the optional call covers a sheet that is no longer mounted.
          onClose: () => {
            onClose();
            condicoesRef.current?.close();
          },
        }}
      />
    </View>
  );
}

/**
 * `paddingTop` overrides `padding` for the top edge, so the content starts right at the top of the
 * sheet.
 */
const styles = StyleSheet.create({
  folha: {gap: 16, padding: Metrics.marginMaxima, paddingTop: 0},
  negrito: {fontWeight: 'bold'},
});
