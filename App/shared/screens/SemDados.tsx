/*
 * Shows a centred drawing with a text below it, for a screen without content.
 */
import {Dimensions, StyleSheet, View} from 'react-native';

import {SharedTextoSpanComponent} from '../texts/SharedTextoSpanComponent';
import {SvgComponent} from './SvgComponent';

/**
 * Measured once, when the module loads, so a later rotation doesn't resize the drawing. A window
 * of 400 by 800 gives it 100 by 200.
 */
const {width, height} = Dimensions.get('window');
const desenho = <SvgComponent width={width * 0.25} height={height * 0.25} />;

/** A whole screen's "nothing here". */
export function SemDados({texto}: {texto: string}) {
  return (
    <View>
      <View style={styles.desenho}>{desenho}</View>
      <SharedTextoSpanComponent flLegenda textAlign="center" style={styles.texto}>
        {texto}
      </SharedTextoSpanComponent>
    </View>
  );
}

const styles = StyleSheet.create({
  desenho: {flexDirection: 'row', justifyContent: 'center'},
  texto: {fontSize: 16},
});
