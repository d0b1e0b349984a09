import {View} from 'react-native';

import {SharedIconComponent} from './SharedIconComponent';

interface Props {
  color: string;
  /** Screen readers then read "Bloqueada" as part of the button's name, instead of stopping at the icon. */
  isInButton?: boolean;
}

export const LockIcon = ({color, isInButton = false}: Props) => (
  <View
    accessible={!isInButton}
    // Android would otherwise remove this view, which draws nothing itself, and its label would be lost.
    collapsable={false}
    accessibilityRole="image"
    accessibilityLabel="Bloqueada">
    <SharedIconComponent name="lock" size={20} color={color} />
  </View>
);
