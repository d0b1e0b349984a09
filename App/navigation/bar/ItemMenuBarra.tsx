import {Menu} from 'react-native-paper';

import {useTemaService} from '../../theme/useTemaService';

interface Props {
  icon: string;
  title: string;
  onPress: () => void;
  disabled?: boolean;
}

export function ItemMenuBarra({icon, ...props}: Props) {
  const {colors} = useTemaService();
  // The kit draws the icon in `onSurfaceVariant`, which is too pale here.
  return <Menu.Item {...props} leadingIcon={icon} theme={{colors: {onSurfaceVariant: colors.onSurface}}} />;
}
