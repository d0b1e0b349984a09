import {Platform} from 'react-native';

/**
 * Tells that a button is at work. On Android `aria-busy` would put its word into the button's name and leave it there:
 * the indicator in the button is read instead, or its word in the name where one is given, which hides the indicator.
 */
export function busyState(isBusy: boolean, accessibilityLabel?: string) {
  if (Platform.OS === 'web') return {'aria-busy': isBusy, accessibilityLabel};
  const isInName = isBusy && Boolean(accessibilityLabel);
  return {accessibilityLabel: isInName ? `${accessibilityLabel}, Carregando` : accessibilityLabel};
}
