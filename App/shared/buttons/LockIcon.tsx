import {View} from 'react-native';

import {SharedIconComponent} from './SharedIconComponent';

interface Props {
  color: string;
  /** Within a button it is no stop of its own, and names the button. */
  isInButton?: boolean;
}

/** The small lock of a step or section that can't be used yet. */
export const LockIcon = ({color, isInButton = false}: Props) => (
  <View
    accessible={!isInButton}
    // Android would leave out a view that only bears a name.
    collapsable={false}
    accessibilityRole="image"
    accessibilityLabel="Bloqueada">
    <SharedIconComponent name="lock" size={20} color={color} />
  </View>
);
