import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type {ComponentProps} from 'react';
import type {StyleProp, TextStyle} from 'react-native';

import {useTemaService} from '@/theme/useTemaService';

interface Props {
  name: string;
  type?: string;
  size?: number;
  color?: string;
  style?: StyleProp<TextStyle>;
}

export function SharedIconComponent({name, type = 'MaterialIcons', size = 24, color, style}: Props) {
  const {colors} = useTemaService();
  // Screen readers would read the font's character aloud.
  const props = {size, color: color ?? colors.onSurface, style, 'aria-hidden': true};
  // Cast, because some names come from the server. The font shows an unknown one as a question mark.
  return type === 'MaterialCommunityIcons' ? (
    <MaterialCommunityIcons {...props} name={name as ComponentProps<typeof MaterialCommunityIcons>['name']} />
  ) : (
    <MaterialIcons {...props} name={name as ComponentProps<typeof MaterialIcons>['name']} />
  );
}
