import {colorOn} from '@/theme/colorOn';
import {Colors} from '@/theme/Colors';
import type {TemaCores} from '@/theme/colorScheme';
import {smallTextColor} from '@/theme/smallTextColor';

export type ButtonMode = 'contained' | 'outlined' | 'text';

export interface ButtonLook {
  mode: ButtonMode;
  disabled?: boolean;
  buttonColor?: string;
  textColor?: string;
  /**
   * The wanted colour of the text, for a button without a filled background. If the text would be hard to read, it
   * gets a lighter or darker shade of this colour.
   */
  cor?: string;
  /** Whether the button lies on a background that is dark blue in both appearances. */
  isOnBlue?: boolean;
}

/**
 * Returns the colours of a button. `buttonColor`, `textColor` and `cor` have no effect while the button is disabled.
 */
export function buttonColors(look: ButtonLook, colors: TemaCores) {
  const {mode, disabled, buttonColor, textColor, cor, isOnBlue} = look;
  if (isOnBlue) return colorsOnBlue(look);
  const isFilled = mode === 'contained';
  // The theme's `surfaceDisabled` isn't used in the dark appearance. It is white there, and would make a disabled
  // button the most striking one.
  const disabledColor = colors.isDarkMode ? colors.surfaceVariant : colors.surfaceDisabled;
  if (disabled)
    return {
      background: isFilled ? disabledColor : Colors.transparent,
      text: colors.onSurfaceDisabled,
      border: disabledColor,
    };
  if (isFilled) {
    const background = buttonColor ?? colors.primary;
    return {background, text: textColor ?? colorOn(background), border: colors.outline};
  }
  const text = textColor ?? (cor ? smallTextColor(cor, colors) : colors.onSurface);
  return {background: buttonColor ?? Colors.transparent, text, border: colors.outline};
}

function colorsOnBlue({mode, disabled, buttonColor, textColor}: ButtonLook) {
  const isFilled = mode === 'contained';
  if (disabled)
    return {
      background: isFilled ? '#FFFFFF33' : Colors.transparent,
      text: Colors.lightGray,
      border: Colors.gray,
    };
  const text = textColor ?? (isFilled ? Colors.cello : Colors.white);
  return {background: buttonColor ?? (isFilled ? Colors.white : Colors.transparent), text, border: text};
}
