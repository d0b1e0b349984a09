/*
 * Draws the icon button that posts and toolbars of the forum share, bound to an operation by name
 * alone. While `useOperation` reports that operation as running, the button is disabled and a
 * spinner takes the icon's place, so the code doing the work needs no reference to the button.
 * Anything passed as `children`, such as a count, stands to the left of the icon.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {useOperation} from '@/core/hooks/operations';
import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {TouchableDebounce} from '@/shared/buttons/TouchableDebounce';
import {SharedActivityIndicatorComponent} from '@/shared/lists/SharedActivityIndicatorComponent';
import {Colors} from '@/theme/Colors';
import {readableColor} from '@/theme/readableColor';
import {useTemaService} from '@/theme/useTemaService';

interface Props {
  icone: string;
  rotulo: string;
  onPress?: () => void;
  flAtivo?: boolean;
  disabled?: boolean;
  /**
   * Has to equal the name the work runs under, or the button neither shows the spinner nor turns
   * disabled.
   */
  operacao?: string;
  children?: ReactNode;
}

export function BotaoIcone({
  icone,
  rotulo,
  onPress,
  flAtivo = false,
  disabled = false,
  operacao = '',
  children,
}: Props) {
  const {colors} = useTemaService();
  const {isRunning: flOcupado} = useOperation(operacao);
  return (
    <TouchableDebounce
      accessibilityLabel={rotulo}
      disabled={disabled || flOcupado}
      onPress={onPress}
      style={styles.botao}>
      <View style={styles.linha}>
        {children}
        <View style={styles.icone}>
          {flOcupado ? (
            <SharedActivityIndicatorComponent />
          ) : (
            <SharedIconComponent
              name={icone}
              size={20}
              color={flAtivo ? Colors.pictonBlue : readableColor(Colors.hoki, colors)}
            />
          )}
        </View>
      </View>
    </TouchableDebounce>
  );
}

/**
 * The icon's box has a fixed width, so the swap between icon and spinner doesn't move `children`.
 */
const styles = StyleSheet.create({
  botao: {minWidth: 40, alignItems: 'center'},
  linha: {flexDirection: 'row', alignItems: 'center', gap: 4},
  icone: {width: 24, alignItems: 'center'},
});
