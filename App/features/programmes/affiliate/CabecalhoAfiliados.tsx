import {StyleSheet, useWindowDimensions, View} from 'react-native';

import {AmigosIndicados} from '@/Assets/Graphics/Images/palvinco/AmigosIndicados';
import {useTemaService} from '@/theme/useTemaService';

export function CabecalhoAfiliados() {
  const {background} = useTemaService().colors;
  const janela = useWindowDimensions();
  // In its own proportions the picture would fill the screen of a tablet or of a phone held sideways.
  const height = Math.min((janela.width * 81) / 179, janela.height * 0.4);
  return (
    <View style={{height}}>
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
  sombra: {position: 'absolute', left: 0, right: 0, bottom: 0, height: 20},
});
