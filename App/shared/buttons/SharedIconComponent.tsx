import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type {ComponentProps} from 'react';
import type {StyleProp, TextStyle} from 'react-native';

import {useTemaService} from '@/theme/useTemaService';

interface Props {
  name: string;
  /** The icon font: "MaterialCommunityIcons", or the Material Icons for any other value. */
  type?: string;
  size?: number;
  color?: string;
  style?: StyleProp<TextStyle>;
}

export function SharedIconComponent({name, type = 'MaterialIcons', size = 24, color, style}: Props) {
  const {colors} = useTemaService();
  // Hidden from screen readers, because they would read the font's character aloud.
  const props = {size, color: color ?? colors.onSurface, style, 'aria-hidden': true};
  // The types are cast because some names come from the server. If the font lacks a name, it shows a question mark.
  return type === 'MaterialCommunityIcons' ? (
    <MaterialCommunityIcons {...props} name={name as ComponentProps<typeof MaterialCommunityIcons>['name']} />
  ) : (
    <MaterialIcons {...props} name={name as ComponentProps<typeof MaterialIcons>['name']} />
  );
}
