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
    // Android would otherwise remove this view from the layout, because it has a label but draws nothing itself.
    collapsable={false}
    accessibilityRole="image"
    accessibilityLabel="Bloqueada">
    <SharedIconComponent name="lock" size={20} color={color} />
  </View>
);
