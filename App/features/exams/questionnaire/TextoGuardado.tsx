import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';

/**
 * Shows an answer that can't be changed any more. A disabled text field isn't used for this, because the student
 * couldn't scroll a long text in such a field.
 */
export const TextoGuardado = ({children}: {children: string}) => (
  <SharedTextoBody1Component selectable style={{paddingVertical: 12}}>
    {children}
  </SharedTextoBody1Component>
);
