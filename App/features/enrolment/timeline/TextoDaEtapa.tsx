import type {ComponentProps} from 'react';

import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {Colors} from '@/theme/Colors';

/** White text for the dark blue background of the steps, which is the same in light and dark appearance. */
export const TextoDaEtapa = ({style, ...props}: ComponentProps<typeof SharedTextoBody1Component>) => (
  <SharedTextoBody1Component {...props} style={[{color: Colors.white}, style]} />
);
