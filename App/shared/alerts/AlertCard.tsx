import type {ReactNode} from 'react';
import type {StyleProp, TextStyle, ViewStyle} from 'react-native';
import {ScrollView, StyleSheet, View} from 'react-native';
import {Text} from 'react-native-paper';

import {useSafeareaService} from '@/core/device/useSafeareaService';
import {Colors} from '@/theme/Colors';
import {Fonts} from '@/theme/Fonts';
import {Images} from '@/theme/Images';
import {Metrics} from '@/theme/Metrics';
import {moderateScale} from '@/theme/moderateScale';
import {smallTextColor} from '@/theme/smallTextColor';
import {useTemaService} from '@/theme/useTemaService';
import {overlayBackdrop, OverlayWindow} from '../sheets/OverlayWindow';

interface AlertCardProps {
  titulo: string;
  mensagem?: string;
  titleStyle: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Neither the phone's back button nor a tap beside the card closes it. */
export function AlertCard({titulo, mensagem, titleStyle, style, children}: AlertCardProps) {
  const {colors} = useTemaService();
  const {top, bottom} = useSafeareaService();
  return (
    <OverlayWindow>
      <View style={[styles.window, {paddingTop: 10 + top, paddingBottom: 10 + bottom}]}>
        <View role="alertdialog" style={[styles.card, {backgroundColor: colors.surface}, style]}>
          <ScrollView style={styles.texts} contentContainerStyle={styles.content}>
            <Images.logo_simples height={Metrics.images.medium} />
            <Text role="heading" style={[styles.title, {color: colors.onSurface}, titleStyle]}>
              {titulo.toLocaleUpperCase('pt-BR')}
            </Text>
            <Text style={[styles.message, {color: smallTextColor(Colors.hoki, colors)}]}>{mensagem}</Text>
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
  title: {textAlign: 'center', fontSize: moderateScale(Fonts.size.small)},
  message: {
    textAlign: 'center',
    fontFamily: Fonts.type.robotoLight,
    fontWeight: '100',
    fontSize: moderateScale(Fonts.size.small),
  },
});
