/*
 * Lays out one row with an icon, free content and an optional chevron, used for both pressable and
 * purely informative entries.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {useTemaService} from '@/theme/useTemaService';

interface Props {
  icone: string;
  /**
   * Without a colour the icon takes the theme's onSurfaceVariant, so it follows the current theme.
   */
  cor?: string;
  children: ReactNode;
  /**
   * Also decides whether the chevron is drawn, so leave it out for rows that lead nowhere.
   */
  onPress?: () => void;
  /**
   * Handed to the container as isFetching, for a row whose action is still running.
   */
  flOcupado?: boolean;
}

export function LinhaDeDocumento({icone, cor, children, onPress, flOcupado = false}: Props) {
  const {colors} = useTemaService();
  return (
    <SharedContainerListagemComponent onPress={onPress} isFetching={flOcupado} containerStyle={styles.linha}>
      <SharedIconComponent name={icone} color={cor ?? colors.onSurfaceVariant} />
      <View style={styles.textos}>{children}</View>
      {onPress && <SharedIconComponent name="chevron-right" color={colors.onSurfaceVariant} />}
    </SharedContainerListagemComponent>
  );
}

const styles = StyleSheet.create({
  linha: {flexDirection: 'row', alignItems: 'center', gap: 12},
  textos: {flex: 1},
});
