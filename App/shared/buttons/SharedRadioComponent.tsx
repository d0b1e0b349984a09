/*
 * Shows one radio option, with its content beside the button. `TouchableChoice` takes the press
 * and carries role and state, while the library's radio button only draws them. `onPress` and
 * `accessibilityLabel` reach it through the spread props.
 */
import type {ReactNode} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';
import {RadioButton} from 'react-native-paper';

import {useTemaService} from '@/theme/useTemaService';
import {TouchableChoice} from './TouchableChoice';

interface Props {
  /**
   * Any truthy value selects the option.
   */
  status?: unknown;
  value?: string;
  onPress?: () => void;
  containerItemStyle?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  children?: ReactNode;
}

export function SharedRadioComponent({status, value = '', containerItemStyle, children, ...props}: Props) {
  const {colors} = useTemaService();
  const checked = !!status;
  // The drawn button's `tabIndex` of -1 takes it out of the browser's tab order, so it is no
  // second stop within the row.
  return (
    <TouchableChoice
      {...props}
      accessibilityRole="radio"
      checked={checked}
      style={containerItemStyle}
      mark={
        <RadioButton.Android
          value={value}
          status={checked ? 'checked' : 'unchecked'}
          color={colors.onSurface}
          tabIndex={-1}
        />
      }>
      {children}
    </TouchableChoice>
  );
}
