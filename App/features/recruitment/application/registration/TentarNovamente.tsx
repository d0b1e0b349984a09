import {SharedTextoBody1Component} from '../../../../shared/texts/SharedTextoBody1Component';
import {Colors} from '../../../../theme/Colors';

/** A look-up that failed, within a form that can be filled in by hand. */
export const TentarNovamente = ({texto, onPress}: {texto: string; onPress: () => void}) => (
  <SharedTextoBody1Component accessibilityLiveRegion="polite" style={{color: Colors.redRibbon}}>
    {texto}
    <SharedTextoBody1Component
      accessibilityRole="link"
      style={{color: Colors.scienceBlue, fontWeight: '500'}}
      onPress={onPress}>
      {' tentar novamente?'}
    </SharedTextoBody1Component>
  </SharedTextoBody1Component>
);
