import {SharedTextoBody1Component} from '../../../shared/texts/SharedTextoBody1Component';

/**
 * Shows an answer that can't be changed any more. It isn't a disabled text field, because the student couldn't scroll
 * a long text in one.
 */
export const TextoGuardado = ({children}: {children: string}) => (
  <SharedTextoBody1Component selectable style={{paddingVertical: 12}}>
    {children}
  </SharedTextoBody1Component>
);
