import {Pressable, type StyleProp, View, type ViewStyle} from 'react-native';

import {CustomTextInput, type CustomTextInputProps} from './CustomTextInput';

interface Props extends Omit<CustomTextInputProps, 'value' | 'label' | 'style'> {
  label?: string;
  value: string;
  onPress: () => void;
  expanded: boolean;
  touchStyle?: StyleProp<ViewStyle>;
  style?: CustomTextInputProps['style'];
}

/** Looks like a text field and acts like a button: it opens what its value is chosen from. */
export function TouchableField({label, value, onPress, expanded, disabled, touchStyle, ...props}: Props) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={[label, value].filter(Boolean).join(', ')}
      accessibilityState={{expanded, disabled}}
      disabled={disabled}
      onPress={onPress}
      style={touchStyle}>
      <View pointerEvents="none" aria-hidden importantForAccessibility="no-hide-descendants">
        <CustomTextInput
          {...props}
          label={label}
          value={value}
          disabled={disabled}
          editable={false}
          tabIndex={-1}
        />
      </View>
    </Pressable>
  );
}
