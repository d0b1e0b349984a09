/*
 * Lays a message and a retry button over the video area. The layers let touches through except on
 * the button itself, so controls underneath stay usable. The message is announced by screen
 * readers when it changes, and its place depends on whether the controls are visible.
 */
import {StyleSheet, View} from 'react-native';

import {useAppArea} from '@/core/device/useAppArea';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Colors} from '@/theme/Colors';
import {Fonts} from '@/theme/Fonts';
import {moderateScale} from '@/theme/moderateScale';

interface Props {
  titulo: string;
  subtitulo?: string;
  flControles: boolean;
  onTentar: () => void;
}

/** In points. Only on wider screens the texts have room to grow with the student's text size. */
const LARGURA_DO_CELULAR = 400;

export function PainelStatus({titulo, subtitulo, flControles, onTentar}: Props) {
  const {width, height} = useAppArea();
  // The shorter side is used, so turning the device doesn't change the limit. A phone of 360 by
  // 800 gives 0.9, raised to 1, so the text doesn't grow; a tablet of 800 by 1280 gives 2, so it
  // may double.
  const maxFontSizeMultiplier = Math.max(1, Math.min(width, height) / LARGURA_DO_CELULAR);
  return (
    <View pointerEvents="box-none" style={StyleSheet.absoluteFill}>
      <View aria-live="polite" pointerEvents="none" style={flControles ? styles.acimaDoBotao : styles.textos}>
        <SharedTextoSpanComponent
          maxFontSizeMultiplier={maxFontSizeMultiplier}
          textAlign="center"
          style={styles.titulo}>
          {titulo}
        </SharedTextoSpanComponent>
        {subtitulo ? (
          <SharedTextoSpanComponent
            maxFontSizeMultiplier={maxFontSizeMultiplier}
            textAlign="center"
            style={styles.subtitulo}>
            {subtitulo}
          </SharedTextoSpanComponent>
        ) : null}
      </View>
      <View pointerEvents="box-none" style={styles.baixo}>
        <SharedButtonComponent
          mode="text"
          maxFontSizeMultiplier={maxFontSizeMultiplier}
          textColor={Colors.white}
          labelStyle={styles.tentar}
          onPress={onTentar}>
          clique para tentar novamente
        </SharedButtonComponent>
      </View>
    </View>
  );
}

/**
 * With the controls visible the message stays in the upper third and leaves the middle free;
 * otherwise it is centred in the upper 55%. The button starts at 53% in both cases, just below the
 * middle.
 */
const styles = StyleSheet.create({
  textos: {height: '55%', justifyContent: 'center', paddingHorizontal: 48},
  acimaDoBotao: {height: '33%', justifyContent: 'center', paddingHorizontal: 32},
  titulo: {fontWeight: 'bold', color: Colors.white},
  subtitulo: {fontSize: moderateScale(Fonts.size.small), letterSpacing: 0, color: Colors.white},
  tentar: {fontSize: moderateScale(Fonts.size.small), letterSpacing: 0},
  baixo: {position: 'absolute', top: '53%', right: 0, left: 0, alignItems: 'center'},
});
