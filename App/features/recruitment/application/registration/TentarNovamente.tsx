/*
 * Announces a failure and ends it with a retry link in the same sentence, so `texto` should lead
 * into it: "não encontramos o CEP, tentar novamente?".
 */
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {Colors} from '@/theme/Colors';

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
