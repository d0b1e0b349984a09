import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {Colors} from '@/theme/Colors';

/** An error message with a link that repeats a failed request, such as that for the address of a postal code. */
export const TentarNovamente = ({texto, onPress}: {texto: string; onPress: () => void}) => (
  <SharedTextoBody1Component accessibilityLiveRegion="polite" cor={Colors.redRibbon}>
    {texto}
    <SharedTextoBody1Component
      accessibilityRole="link"
      cor={Colors.scienceBlue}
      style={{fontWeight: '500'}}
      onPress={onPress}>
      {' tentar novamente?'}
    </SharedTextoBody1Component>
  </SharedTextoBody1Component>
);
