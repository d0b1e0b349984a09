import type {ComponentProps} from 'react';
import {ActivityIndicator, Platform, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {type ButtonProps, Icon, Text, TouchableRipple} from 'react-native-paper';

import {useTemaService} from '../../theme/useTemaService';
import {type AspectoBotao, coresDoBotao} from './coresDoBotao';
import {ocupacao} from './ocupacao';

type TouchableProps = Omit<ComponentProps<typeof TouchableRipple>, 'children' | 'disabled' | 'style'>;
type KitProps = Pick<ButtonProps, 'children' | 'icon' | 'loading' | 'labelStyle' | 'maxFontSizeMultiplier'>;

interface Props extends TouchableProps, KitProps, Partial<AspectoBotao> {
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
}

const ICON = 18;

/**
 * Looks and is used like the kit's button, whose label is cut after one line. While `loading` it can't be pressed.
 */
export function SharedButtonComponent({
  mode = 'contained',
  disabled = false,
  buttonColor,
  textColor,
  cor,
  flSobreAzul,
  children,
  icon,
  loading = false,
  style,
  contentStyle,
  labelStyle,
  maxFontSizeMultiplier,
  ...props
}: Props) {
  const {colors} = useTemaService();
  const {fundo, texto, borda} = coresDoBotao(
    {mode, disabled, buttonColor, textColor, cor, flSobreAzul},
    colors,
  );
  return (
    <TouchableRipple
      {...props}
      borderless
      accessibilityRole="button"
      {...ocupacao(loading, props.accessibilityLabel)}
      disabled={disabled || loading}
      style={[
        styles.botao,
        {backgroundColor: fundo, borderColor: borda},
        mode === 'outlined' && styles.contorno,
        style,
      ]}>
      <View style={[styles.conteudo, mode === 'text' && styles.estreito, contentStyle]}>
        {loading ? (
          <ActivityIndicator
            // In the browser the button itself tells it.
            accessibilityLabel={Platform.OS === 'web' ? undefined : 'Carregando'}
            size={ICON}
            color={texto}
          />
        ) : (
          icon && <Icon source={icon} size={ICON} color={texto} />
        )}
        <Text
          variant="labelLarge"
          maxFontSizeMultiplier={maxFontSizeMultiplier}
          style={[styles.rotulo, {color: texto}, labelStyle]}>
          {children}
        </Text>
      </View>
    </TouchableRipple>
  );
}

const styles = StyleSheet.create({
  botao: {minWidth: 64, borderRadius: 10},
  contorno: {borderWidth: 1},
  conteudo: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 48,
    gap: 8,
    paddingHorizontal: 24,
    paddingVertical: 10,
  },
  estreito: {paddingHorizontal: 12},
  rotulo: {flexShrink: 1, textAlign: 'center'},
});
