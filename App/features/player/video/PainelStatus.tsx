import {StyleSheet, View} from 'react-native';

import {SharedButtonComponent} from '../../../shared/buttons/SharedButtonComponent';
import {SharedTextoSpanComponent} from '../../../shared/texts/SharedTextoSpanComponent';
import {Colors} from '../../../theme/Colors';
import {Fonts} from '../../../theme/Fonts';
import {moderateScale} from '../../../theme/moderateScale';

interface Props {
  titulo: string;
  subtitulo?: string;
  /** The texts leave room for the button in the middle of the controls. */
  flControles: boolean;
  onTentar: () => void;
}

/** Tells in the place of the video why there is none. Its button lies above the controls, whose tap area covers all. */
export const PainelStatus = ({titulo, subtitulo, flControles, onTentar}: Props) => (
  <View pointerEvents="box-none" style={StyleSheet.absoluteFill}>
    <View aria-live="polite" pointerEvents="none" style={flControles ? styles.acimaDoBotao : styles.textos}>
      <SharedTextoSpanComponent textAlign="center" style={styles.titulo}>
        {titulo}
      </SharedTextoSpanComponent>
      {subtitulo ? (
        <SharedTextoSpanComponent textAlign="center" style={styles.subtitulo}>
          {subtitulo}
        </SharedTextoSpanComponent>
      ) : null}
    </View>
    <View pointerEvents="box-none" style={styles.baixo}>
      <SharedButtonComponent
        mode="text"
        textColor={Colors.white}
        labelStyle={styles.tentar}
        onPress={onTentar}>
        clique para tentar novamente
      </SharedButtonComponent>
    </View>
  </View>
);

const styles = StyleSheet.create({
  textos: {height: '55%', justifyContent: 'center', paddingHorizontal: 48},
  acimaDoBotao: {height: '33%', justifyContent: 'center', paddingHorizontal: 44},
  titulo: {fontWeight: 'bold', color: Colors.white},
  subtitulo: {fontSize: moderateScale(Fonts.size.small), color: Colors.white},
  tentar: {fontSize: moderateScale(Fonts.size.small)},
  baixo: {position: 'absolute', top: '53%', right: 0, left: 0, alignItems: 'center'},
});
