import type {ReactNode} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import type {StyleProp, TextStyle, ViewStyle} from 'react-native';
import {Text} from 'react-native-paper';

import {useSafeareaService} from '../../core/device/useSafeareaService';
import {Colors} from '../../theme/Colors';
import {corDeTexto} from '../../theme/corDeTexto';
import {Fonts} from '../../theme/Fonts';
import {Images} from '../../theme/Images';
import {Metrics} from '../../theme/Metrics';
import {moderateScale} from '../../theme/moderateScale';
import {useTemaService} from '../../theme/useTemaService';
import {OverlayWindow, overlayBackdrop} from '../sheets/OverlayWindow';

interface AlertCardProps {
  titulo: string;
  mensagem?: string;
  tituloStyle: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  /** The buttons, in reach also under a text that scrolls. */
  children: ReactNode;
}

/** A card over the screen and its open sheets. Only its buttons lead on: nothing else closes it. */
export function AlertCard({titulo, mensagem, tituloStyle, style, children}: AlertCardProps) {
  const {colors} = useTemaService();
  const {top, bottom} = useSafeareaService();
  return (
    <OverlayWindow>
      <View style={[styles.window, {paddingTop: 10 + top, paddingBottom: 10 + bottom}]}>
        <View role="alertdialog" style={[styles.card, {backgroundColor: colors.surface}, style]}>
          <ScrollView style={styles.texts} contentContainerStyle={styles.content}>
            <Images.logo_simples height={Metrics.images.medium} />
            <Text role="heading" style={[styles.titulo, {color: colors.onSurface}, tituloStyle]}>
              {titulo.toLocaleUpperCase('pt-BR')}
            </Text>
            <Text style={[styles.mensagem, {color: corDeTexto(Colors.hoki, colors)}]}>{mensagem}</Text>
          </ScrollView>
          {children}
        </View>
      </View>
    </OverlayWindow>
  );
}

const styles = StyleSheet.create({
  window: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 10,
    backgroundColor: overlayBackdrop,
  },
  card: {maxWidth: '100%', maxHeight: '100%', borderRadius: 5, overflow: 'hidden'},
  texts: {flexGrow: 0, flexShrink: 1},
  content: {alignItems: 'center', gap: 15, padding: 20},
  titulo: {textAlign: 'center', fontSize: moderateScale(Fonts.size.small)},
  mensagem: {
    textAlign: 'center',
    fontFamily: Fonts.type.robotoLight,
    fontWeight: '100',
    fontSize: moderateScale(Fonts.size.small),
  },
});
