import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type {ComponentProps} from 'react';
import type {StyleProp, TextStyle} from 'react-native';

import {useTemaService} from '../../theme/useTemaService';

interface Props {
  name: string;
  /** "MaterialCommunityIcons", else the Material Icons. */
  type?: string;
  size?: number;
  color?: string;
  style?: StyleProp<TextStyle>;
}

export function SharedIconComponent({name, type = 'MaterialIcons', size = 24, color, style}: Props) {
  const {colors} = useTemaService();
  // A screen reader would read the font's character aloud; what the icon means stands on the button.
  const props = {size, color: color ?? colors.onSurface, style, 'aria-hidden': true};
  // Names come from data too; one that the font lacks is drawn as a question mark.
  return type === 'MaterialCommunityIcons' ? (
    <MaterialCommunityIcons {...props} name={name as ComponentProps<typeof MaterialCommunityIcons>['name']} />
  ) : (
    <MaterialIcons {...props} name={name as ComponentProps<typeof MaterialIcons>['name']} />
  );
}
