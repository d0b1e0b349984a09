import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';

/** In a disabled text field the student couldn't scroll a long text. */
export const TextoGuardado = ({children}: {children: string}) => (
  <SharedTextoBody1Component selectable style={{paddingVertical: 12}}>
    {children}
  </SharedTextoBody1Component>
);
