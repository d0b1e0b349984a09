/*
 * Draws a text field that acts as a button, for values picked elsewhere, such as in a dialog or a
 * list. The inner `CustomTextInput` only supplies the looks: it can't be touched or edited and is
 * hidden from screen readers, so the `Pressable` around it speaks for both label and value.
 */
import {Pressable, type StyleProp, StyleSheet, TextInput, View, type ViewStyle} from 'react-native';

import {SharedIconComponent} from '../buttons/SharedIconComponent';
import {CustomTextInput, type CustomTextInputProps} from './CustomTextInput';

interface Props extends Omit<CustomTextInputProps, 'label'> {
  label?: string;
  value: string;
  icon: string;
  expanded: boolean;
  onPress: () => void;
  /**
   * For the pressable area; `style` goes on to the text field inside.
   */
  touchStyle?: StyleProp<ViewStyle>;
}

export function TouchableField({icon, expanded, onPress, touchStyle, ...props}: Props) {
  // The spoken name joins label and value: "Cidade" and "Recife" give "Cidade, Recife", and an
  // empty value leaves just "Cidade".
  const {label, accessibilityLabel = label, value, mode, disabled} = props;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={[accessibilityLabel, value].filter(Boolean).join(', ')}
      aria-expanded={expanded}
      disabled={disabled}
      onPress={onPress}
      style={touchStyle}>
      <View pointerEvents="none" aria-hidden importantForAccessibility="no-hide-descendants">
        <CustomTextInput
          {...props}
          // In the browser the component library's horizontal padding would override `styles.text`.
          render={input => (
            <TextInput
              {...input}
              editable={false}
              tabIndex={-1}
              style={[
                StyleSheet.flatten([input.style, {paddingHorizontal: undefined}]),
                styles.text,
                props.multiline && styles.lines,
              ]}
            />
          )}
        />
        <View style={[styles.icon, mode === 'outlined' && styles.belowLabel, disabled && styles.disabled]}>
          <SharedIconComponent type="MaterialCommunityIcons" name={icon} />
        </View>
      </View>
    </Pressable>
  );
}

/**
 * The right padding of 48 keeps long text from running under the icon, which lies over the field
 * 12 from its edge. `belowLabel` leaves out the top 6, moving the centred icon down by 3.
 */
const styles = StyleSheet.create({
  text: {paddingLeft: 16, paddingRight: 48},
  // `fieldSizing` makes the browser fit the field to its text.
  lines: {maxWidth: '100%', ...{fieldSizing: 'content'}},
  icon: {position: 'absolute', top: 0, right: 12, bottom: 0, justifyContent: 'center'},
  belowLabel: {top: 6},
  disabled: {opacity: 0.4},
});
