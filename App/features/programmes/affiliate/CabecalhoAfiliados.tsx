import {StyleSheet, View} from 'react-native';

import {AmigosIndicados} from '../../../Assets/Graphics/Images/palvinco/AmigosIndicados';
import {useTemaService} from '../../../theme/useTemaService';

/** The picture runs into the ground below it. */
export function CabecalhoAfiliados() {
  const {background} = useTemaService().colors;
  return (
    <View style={styles.imagem}>
      <AmigosIndicados />
      <View
        style={[
          styles.sombra,
          {backgroundImage: `linear-gradient(to bottom, ${background}00, ${background})`},
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // On a tablet it would fill most of the screen.
  imagem: {width: '100%', aspectRatio: 179 / 81, maxHeight: 300},
  sombra: {position: 'absolute', left: 0, right: 0, bottom: 0, height: 20},
});
