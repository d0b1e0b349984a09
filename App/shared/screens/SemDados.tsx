import {Dimensions, StyleSheet, View} from 'react-native';
import {Text} from 'react-native-paper';

import {Fonts} from '../../theme/Fonts';
import {SvgComponent} from './SvgComponent';

const {width, height} = Dimensions.get('window');
const desenho = <SvgComponent width={width * 0.25} height={height * 0.25} />;

/** A whole screen's "nothing here". */
export function SemDados({texto}: {texto: string}) {
  return (
    <View>
      <View style={styles.desenho}>{desenho}</View>
      <Text style={styles.texto}>{texto}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  desenho: {flexDirection: 'row', justifyContent: 'center'},
  texto: {fontFamily: Fonts.type.roboto, fontSize: 16, textAlign: 'center', color: '#BBBFC1'},
});
