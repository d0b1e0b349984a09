/*
 * Draws the row of three tabs above the steps and highlights the active one. It doesn't remember
 * the choice: a tap reports the tab through `onAbaPress`, and the highlight moves once the owner
 * passes a new `abaAtiva`.
 */
import {StyleSheet, View} from 'react-native';

import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {TouchableDebounce} from '@/shared/buttons/TouchableDebounce';
import {readableWidth} from '@/shared/screens/readableWidth';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Colors} from '@/theme/Colors';
import {useTemaService} from '@/theme/useTemaService';
import type {Aba} from './useMenuDaInscricao';

/**
 * The order here is the order on the screen, and each tab's name also serves as its key.
 */
const botoes: [aba: Aba, label: string, icon: string][] = [
  ['inscricao', 'Inscrição', 'calendar-check-outline'],
  ['meuCurso', 'Meu curso', 'format-list-bulleted'],
  ['bonus', 'Bônus', 'gift-outline'],
];

interface Props {
  abaAtiva: Aba;
  onAbaPress: (aba: Aba) => void;
}

export function MenuCaptacaoComponent({abaAtiva, onAbaPress}: Props) {
  const {colors} = useTemaService();
  return (
    <View style={styles.menu}>
      <View style={[readableWidth, styles.botoes]}>
        {botoes.map(([aba, label, icon]) => {
          // Background and text colour are chosen as a pair to stay readable: black on amber is
          // fixed, the other pair follows the theme.
          const [fundo, cor] =
            aba === abaAtiva ? [Colors.amber, Colors.black] : [colors.surface, colors.onSurface];
          return (
            <TouchableDebounce
              key={aba}
              onPress={() => onAbaPress(aba)}
              style={[styles.botao, {backgroundColor: fundo}]}>
              <SharedIconComponent type="MaterialCommunityIcons" name={icon} size={28} color={cor} />
              <SharedTextoSpanComponent maxFontSizeMultiplier={1.3} textAlign="center" style={{color: cor}}>
                {label}
              </SharedTextoSpanComponent>
            </TouchableDebounce>
          );
        })}
      </View>
    </View>
  );
}

/**
 * The negative margin pulls the panel 56 up under the menu: 16 of padding and 40 of the buttons.
 * Without `zIndex` the panel, drawn later, would cover them.
 */
const styles = StyleSheet.create({
  menu: {padding: 16, marginBottom: -56, zIndex: 1},
  botoes: {flexDirection: 'row', gap: 10},
  botao: {
    flex: 1,
    alignItems: 'center',
    gap: 4,
    paddingVertical: 12,
    paddingHorizontal: 4,
    borderRadius: 10,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.25)',
  },
});
