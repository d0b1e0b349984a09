import {SharedTextoBody1Component} from '../../../shared/texts/SharedTextoBody1Component';

/** An answer that is closed. In a field that can't be edited the phone wouldn't scroll a long one. */
export const TextoGuardado = ({children}: {children: string}) => (
  <SharedTextoBody1Component selectable style={{paddingVertical: 12}}>
    {children}
  </SharedTextoBody1Component>
);
