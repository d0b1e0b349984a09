import {colorOn} from '@/theme/colorOn';
import {Colors} from '@/theme/Colors';
import type {TemaCores} from '@/theme/colorScheme';
import {smallTextColor} from '@/theme/smallTextColor';

type ButtonMode = 'contained' | 'outlined' | 'text';

export interface ButtonLook {
  mode: ButtonMode;
  disabled?: boolean;
  buttonColor?: string;
  textColor?: string;
  /** Like `textColor`, but made readable. A filled button ignores it. */
  cor?: string;
  /** On a background that is dark blue in both appearances. */
  isOnBlue?: boolean;
}

export function buttonColors(look: ButtonLook, colors: TemaCores) {
  const {mode, disabled, buttonColor, textColor, cor, isOnBlue} = look;
  if (isOnBlue) return colorsOnBlue(look);
  const isFilled = mode === 'contained';
  // The dark theme's `surfaceDisabled` is white: a disabled button would be the most striking one.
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
