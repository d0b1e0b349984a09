/*
 * Shows the amount to pay in a bordered box under a caption. The value goes through `centavos` and
 * back through `emReais` before it is formatted, so fractions of a centavo, as in 924.99075, are
 * gone by then.
 */
import {StyleSheet, View} from 'react-native';

import {formatCurrency} from '@/core/texts/formatCurrency';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {SharedTextoH5Component} from '@/shared/texts/SharedTextoH5Component';
import {useTemaService} from '@/theme/useTemaService';
import {centavos, emReais} from '../sums/centavos';

/**
 * `valor` is in reais, either a number or text such as "200.00".
 */
export function AcordoValorFinalComponent({valor}: {valor: number | string}) {
  const {colors} = useTemaService();
  return (
    <View style={styles.bloco}>
      <SharedTextoCaptionComponent>VOCÊ PAGA APENAS</SharedTextoCaptionComponent>
      <View style={[styles.caixa, {borderColor: colors.onSurface}]}>
        <SharedTextoH5Component>{formatCurrency(emReais(centavos(valor)))}</SharedTextoH5Component>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bloco: {alignItems: 'center', gap: 8},
  caixa: {borderWidth: 1, borderRadius: 8, paddingVertical: 10, paddingHorizontal: 24},
});
