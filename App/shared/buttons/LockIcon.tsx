import {View} from 'react-native';

import {SharedIconComponent} from './SharedIconComponent';

interface Props {
  color: string;
  /**
   * Whether the icon stands in a button. Screen readers then don't stop at the icon, but read "Bloqueada" as part of
   * the button's name.
   */
  isInButton?: boolean;
}

/** A small lock for a step or section that the student can't use yet. */
export const LockIcon = ({color, isInButton = false}: Props) => (
  <View
    accessible={!isInButton}
    // Keeps this view in the layout. Android would otherwise remove it, because it draws nothing itself, and its
    // label would be lost.
    collapsable={false}
    accessibilityRole="image"
    accessibilityLabel="Bloqueada">
    <SharedIconComponent name="lock" size={20} color={color} />
  </View>
);
