import {Platform} from 'react-native';

/**
 * Returns the properties that tell screen readers that a button is busy.
 *
 * 1. In the browser `aria-busy` tells it.
 * 2. On Android `aria-busy` would add a word to the button's name and never remove it. So it isn't set there, and the
 *    screen reader reads the label of the loading indicator within the button.
 * 3. If the button has a label of its own, Android reads only that label and not the indicator's. So the word
 *    "Carregando" is added to the button's label.
 */
export function busyState(isBusy: boolean, accessibilityLabel?: string) {
  if (Platform.OS === 'web') return {'aria-busy': isBusy, accessibilityLabel};
  const isInName = isBusy && Boolean(accessibilityLabel);
  return {accessibilityLabel: isInName ? `${accessibilityLabel}, Carregando` : accessibilityLabel};
}
