import {Platform} from 'react-native';

/** On Android `aria-busy` would add a word to the button's name and never remove it. */
export function busyState(isBusy: boolean, accessibilityLabel?: string) {
  if (Platform.OS === 'web') return {'aria-busy': isBusy, accessibilityLabel};
  // Without a label of its own, the button is read with the label of its loading indicator.
  const isInName = isBusy && Boolean(accessibilityLabel);
  return {accessibilityLabel: isInName ? `${accessibilityLabel}, Carregando` : accessibilityLabel};
}
