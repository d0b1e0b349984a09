/*
 * Draws one action of the player as an icon above a short caption, both inside a single touchable.
 * The caller owns the on/off state and passes it as `flMarcado`; the button only turns it into a
 * colour and an accessibility state.
 */
import {StyleSheet, TouchableOpacity} from 'react-native';
import {Icon} from 'react-native-paper';

import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {Colors} from '@/theme/Colors';
import {Fonts} from '@/theme/Fonts';
import {moderateScale} from '@/theme/moderateScale';
import {useTemaService} from '@/theme/useTemaService';

interface Props {
  icone: string;
  label: string;
  /** Undefined for buttons that can't be switched on. */
  flMarcado?: boolean;
  onPress: () => void;
}

export function BotaoDeAcao({icone, label, flMarcado, onPress}: Props) {
  const {colors} = useTemaService();
  // Pairs the colour of a switched-on icon with the ordinary one. The caption keeps `comum` in
  // both states, so only the icon shows the change.
  const [marcado, comum] = colors.isDarkMode
    ? [colors.onSurface, colors.onSurfaceVariant]
    : [Colors.cello, Colors.tundora];
  return (
    <TouchableOpacity
      role="button"
      accessibilityLabel={label}
      aria-selected={flMarcado}
      onPress={onPress}
      style={styles.botao}>
      <Icon source={icone} size={30} color={flMarcado ? marcado : comum} />
      <SharedTextoCaptionComponent style={[styles.label, {color: comum}]}>
        {label}
      </SharedTextoCaptionComponent>
    </TouchableOpacity>
  );
}

/**
 * `flexShrink` lets several buttons share a narrow row, but none gets smaller than 56 by 48
 * points.
 */
const styles = StyleSheet.create({
  botao: {flexShrink: 1, minWidth: 56, minHeight: 48, alignItems: 'center', padding: 4},
  label: {textAlign: 'center', fontSize: moderateScale(Fonts.size.small)},
});
