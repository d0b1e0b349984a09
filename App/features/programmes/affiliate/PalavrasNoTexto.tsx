import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';

import {SharedTextoSpanComponent} from '../../../shared/texts/SharedTextoSpanComponent';
import {corDeTexto} from '../../../theme/corDeTexto';
import {useTemaService} from '../../../theme/useTemaService';

export const Negrito = ({children}: {children: string}) => (
  <SharedTextoSpanComponent style={styles.negrito}>{children}</SharedTextoSpanComponent>
);

/** Words within a text that open something. The text around them may be pressed for something else. */
export function Link({children, onPress}: {children: ReactNode; onPress: () => void}) {
  const {colors} = useTemaService();
  return (
    <SharedTextoSpanComponent
      accessibilityRole="link"
      style={[styles.negrito, {color: corDeTexto(colors.secondary, colors)}]}
      onPress={event => {
        event.stopPropagation();
        onPress();
      }}>
      {children}
    </SharedTextoSpanComponent>
  );
}

const styles = StyleSheet.create({negrito: {fontWeight: 'bold'}});
