/*
 * Shows a centred drawing with a text below it, for places without data.
 */
import {Dimensions, StyleSheet, View} from 'react-native';

import {SharedTextoSpanComponent} from '../texts/SharedTextoSpanComponent';
import {SvgComponent} from './SvgComponent';

/**
 * Measured once when the module loads, so rotation doesn't resize the drawing: a 400 by 800 window
 * gives 100 by 200.
 */
const {width, height} = Dimensions.get('window');
const drawing = <SvgComponent width={width * 0.25} height={height * 0.25} />;

export function NoData({texto}: {texto: string}) {
  return (
    <View>
      <View style={styles.drawing}>{drawing}</View>
      <SharedTextoSpanComponent isCaption textAlign="center" style={styles.text}>
        {texto}
      </SharedTextoSpanComponent>
    </View>
  );
}

const styles = StyleSheet.create({
  drawing: {flexDirection: 'row', justifyContent: 'center'},
  text: {fontSize: 16},
});
