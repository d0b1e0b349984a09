/*
 * Content of the bottom sheet that shows the student's referral link and copies it to the
 * clipboard. The link comes from the parent and can't be edited here. A press on the copy button
 * writes it, and the result of that write decides whether the confirmation appears. Fechar closes
 * the sheet through `rbSheetRef`.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {clipboard} from '@/core/platform/phone/clipboard';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {TouchableDebounce} from '@/shared/buttons/TouchableDebounce';
import {CustomTextInput} from '@/shared/fields/CustomTextInput';
import type {BottomSheetContentProps} from '@/shared/sheets/SharedBottomSheetComponent';
import {SharedTextoH5Component} from '@/shared/texts/SharedTextoH5Component';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Colors} from '@/theme/Colors';
import {readableColor} from '@/theme/readableColor';
import {smallTextColor} from '@/theme/smallTextColor';
import {useTemaService} from '@/theme/useTemaService';
import {Negrito} from './PalavrasNoTexto';

interface Props extends BottomSheetContentProps {
  /**
   * Optional because the sheet is rendered by the screen even before a link is known.
   */
  afiliadoLinkCheckout?: string;
}

/**
 * Without a link the field stays blank, and the copy button is both disabled and dimmed, so
 * nothing can be copied by mistake.
 */
export function LinkAfiliadoComponent({afiliadoLinkCheckout = '', rbSheetRef}: Props) {
  const {colors} = useTemaService();
  // Set from what `clipboard.write` resolves to and not from the press itself, so the confirmation
  // waits for the write and doesn't appear if that resolves to false. It then stays until a later
  // write changes it or the sheet unmounts. Its text is a polite live region, so that a screen
  // reader can announce it without interrupting.
  const [flCopiado, setCopiado] = useState(false);
  return (
    <View style={styles.folha}>
      <SharedTextoH5Component accessibilityRole="header" textAlign="center">
        Link de Afiliado
      </SharedTextoH5Component>
      <SharedTextoSpanComponent>
        Copie abaixo o seu link de afiliados e compartilhe com seus amigos.
      </SharedTextoSpanComponent>
      <SharedTextoSpanComponent>
        <Negrito>Atenção!</Negrito> Não serão consideradas as matrículas de candidatos que não tenham efetuado
        a inscrição pelo link de indicação.
      </SharedTextoSpanComponent>
      <View>
        <SharedTextoSpanComponent style={{color: readableColor(colors.primary, colors)}}>
          Link de Afiliado:
        </SharedTextoSpanComponent>
        <View style={styles.linha}>
          <View style={styles.campo}>
            <CustomTextInput
              mode="outlined"
              accessibilityLabel="Link de Afiliado"
              value={afiliadoLinkCheckout}
              editable={false}
            />
          </View>
          <TouchableDebounce
            accessibilityLabel="Copiar link"
            disabled={!afiliadoLinkCheckout}
            onPress={() => void clipboard.write(afiliadoLinkCheckout).then(setCopiado)}
            style={[
              styles.copiar,
              {backgroundColor: colors.primary},
              !afiliadoLinkCheckout && styles.desabilitado,
            ]}>
            <SharedIconComponent name="content-copy" color={colors.onPrimary} />
          </TouchableDebounce>
        </View>
      </View>
      {flCopiado && (
        <SharedTextoSpanComponent
          accessibilityLiveRegion="polite"
          style={{color: smallTextColor(Colors.green, colors)}}>
          Link copiado para a área de transferência.
        </SharedTextoSpanComponent>
      )}
      <SharedButtonComponent onPress={() => rbSheetRef.current?.close()}>Fechar</SharedButtonComponent>
    </View>
  );
}

/**
 * The field takes the width that the 55-wide button and the gap of 10 leave over. The row aligns
 * at the bottom, which keeps the two level at their lower edge if their heights differ.
 */
const styles = StyleSheet.create({
  folha: {padding: 20, gap: 16},
  linha: {flexDirection: 'row', alignItems: 'flex-end', gap: 10},
  campo: {flex: 1},
  copiar: {width: 55, height: 55, alignItems: 'center', borderRadius: 10},
  desabilitado: {opacity: 0.4},
});
