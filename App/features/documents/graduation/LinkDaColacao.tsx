/*
 * Draws a bold, underlined text that acts as a link, with presses going through TouchableDebounce.
 * The colour is added at render, not in the style sheet, because it depends on the theme.
 */
import {StyleSheet} from 'react-native';

import {TouchableDebounce} from '@/shared/buttons/TouchableDebounce';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {useTemaService} from '@/theme/useTemaService';

export function LinkDaColacao({texto, onPress}: {texto: string; onPress: () => void}) {
  const {colors} = useTemaService();
  return (
    <TouchableDebounce onPress={onPress}>
      <SharedTextoBody1Component style={[styles.link, {color: colors.onSurface}]}>
        {texto}
      </SharedTextoBody1Component>
    </TouchableDebounce>
  );
}

const styles = StyleSheet.create({link: {fontWeight: 'bold', textDecorationLine: 'underline'}});
