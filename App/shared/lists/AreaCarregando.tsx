import type {ReactNode} from 'react';
import {type StyleProp, View, type ViewStyle} from 'react-native';

/** The ground of a placeholder. A screen reader says that something loads, not how many blocks there are. */
export function AreaCarregando({style, children}: {style?: StyleProp<ViewStyle>; children: ReactNode}) {
  return (
    <View accessible accessibilityRole="progressbar" accessibilityLabel="Carregando" style={style}>
      {children}
    </View>
  );
}
