import {View} from 'react-native';

import {SharedIconComponent} from './SharedIconComponent';

interface Props {
  color: string;
  /** Within a button it is no stop of its own, and names the button. */
  flNoBotao?: boolean;
}

/** The small lock of a step or section that can't be used yet. */
export const Cadeado = ({color, flNoBotao = false}: Props) => (
  <View
    accessible={!flNoBotao}
    // Android would leave out a view that only bears a name.
    collapsable={false}
    accessibilityRole="image"
    accessibilityLabel="Bloqueada">
    <SharedIconComponent name="lock" size={20} color={color} />
  </View>
);
