/*
 * Draws the grades 1 to 10 as a row of boxes and fills the one that was given. For a screen reader
 * the row is a single element that says the grade, or that there is none.
 */
import {StyleSheet, View} from 'react-native';

import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Colors} from '@/theme/Colors';
import {readableColor} from '@/theme/readableColor';
import {useTemaService} from '@/theme/useTemaService';

const NOTAS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10];

export function NotaDoItem({vlNota}: {vlNota?: number | null}) {
  const {colors} = useTemaService();
  const cor = readableColor(Colors.cello, colors);
  // `Number` also accepts a grade that arrives as text, such as "7". Null becomes 0 and undefined
  // becomes NaN, so neither matches, nor does 7.5 or 11: no box is filled then.
  const dada = NOTAS.find(nota => nota === Number(vlNota));
  return (
    <View style={styles.notas} accessible accessibilityLabel={dada ? `Nota ${dada}` : 'Sem nota'}>
      {NOTAS.map(nota => {
        const flDada = nota === dada;
        return (
          <View key={nota} style={[styles.nota, {borderColor: cor}, flDada && styles.dada]}>
            <SharedTextoSpanComponent
              maxFontSizeMultiplier={1}
              style={[styles.numero, {color: flDada ? Colors.white : cor}]}>
              {nota}
            </SharedTextoSpanComponent>
          </View>
        );
      })}
    </View>
  );
}

/**
 * Ten boxes of 8.5% take 85% of the row, and the other 15% becomes the gaps.
 */
const styles = StyleSheet.create({
  notas: {flexDirection: 'row', justifyContent: 'space-evenly', marginTop: 10},
  nota: {
    width: '8.5%',
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: StyleSheet.hairlineWidth,
  },
  dada: {backgroundColor: Colors.cello, borderColor: Colors.cello},
  numero: {fontWeight: 'bold', letterSpacing: 0},
});
