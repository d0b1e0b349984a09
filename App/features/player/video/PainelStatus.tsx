import {StyleSheet, View} from 'react-native';

import {SharedButtonComponent} from '../../../shared/buttons/SharedButtonComponent';
import {SharedTextoSpanComponent} from '../../../shared/texts/SharedTextoSpanComponent';
import {Colors} from '../../../theme/Colors';
import {Fonts} from '../../../theme/Fonts';
import {moderateScale} from '../../../theme/moderateScale';

/** Tells in the place of the video why there is none. */
export function PainelStatus({titulo, subtitulo}: {titulo: string; subtitulo?: string}) {
  return (
    <View aria-live="polite" style={styles.painel}>
      <SharedTextoSpanComponent textAlign="center" style={styles.titulo}>
        {titulo}
      </SharedTextoSpanComponent>
      {subtitulo ? (
        <SharedTextoSpanComponent textAlign="center" style={styles.subtitulo}>
          {subtitulo}
        </SharedTextoSpanComponent>
      ) : null}
    </View>
  );
}

/** Lies above the media controls, whose tap area covers the panel. */
export const BotaoTentar = ({onPress}: {onPress: () => void}) => (
  <View pointerEvents="box-none" style={styles.baixo}>
    <SharedButtonComponent mode="text" textColor={Colors.white} onPress={onPress}>
      clique para tentar novamente
    </SharedButtonComponent>
  </View>
);

const styles = StyleSheet.create({
  painel: {height: '55%', justifyContent: 'center', paddingHorizontal: 48},
  titulo: {fontWeight: 'bold', color: Colors.white},
  subtitulo: {fontSize: moderateScale(Fonts.size.small), color: Colors.white},
  baixo: {position: 'absolute', top: '55%', right: 0, left: 0, alignItems: 'center'},
});
