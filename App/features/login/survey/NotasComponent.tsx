/*
 * Shows the scores of a survey as a row of colored tiles that act as radio buttons. The choice is
 * kept by the caller, who gets the tapped score and passes it back as `selecionada`.
 */
import {StyleSheet, TouchableOpacity, useWindowDimensions, View} from 'react-native';

import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {Colors} from '@/theme/Colors';
import {corDaNota, type Nota} from './lerPesquisa';

interface Props {
  notas: Nota[];
  selecionada: Nota | undefined;
  onSelecionar: (nota: Nota) => void;
}

export function NotasComponent({notas, selecionada, onSelecionar}: Props) {
  // At a window width of 360 a tile is 30 wide, so the eleven scores from 0 to 10 take 330. Tiles
  // that don't fit wrap.
  const lado = useWindowDimensions().width / 12;
  return (
    <View style={styles.notas} accessibilityRole="radiogroup">
      {notas.map((nota, posicao) => {
        // Compared without conversion: the number 10 and the text '10' are different scores, and 0
        // is not mistaken for no choice.
        const flSelecionada = nota === selecionada;
        return (
          <TouchableOpacity
            key={posicao}
            accessibilityRole="radio"
            aria-checked={flSelecionada}
            accessibilityLabel={`Nota ${nota}`}
            style={styles.toque}
            onPress={() => onSelecionar(nota)}>
            <View
              style={[
                styles.nota,
                {
                  width: lado,
                  height: lado,
                  backgroundColor: flSelecionada ? Colors.cello : corDaNota(nota),
                },
              ]}>
              <SharedTextoBody1Component
                maxFontSizeMultiplier={1.2}
                style={{color: flSelecionada ? Colors.white : Colors.black}}>
                {nota}
              </SharedTextoBody1Component>
            </View>
          </TouchableOpacity>
        );
      })}
    </View>
  );
}

/**
 * `toque` is higher than a small tile, which leaves enough room for a finger.
 */
const styles = StyleSheet.create({
  notas: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between'},
  toque: {minHeight: 48, justifyContent: 'center'},
  nota: {alignItems: 'center', justifyContent: 'center', marginTop: 5, borderRadius: 8},
});
