import type {ComponentProps} from 'react';

import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {Colors} from '@/theme/Colors';

/** White, because the steps have a dark blue background in the light appearance, too. */
export const TextoDaEtapa = ({style, ...props}: ComponentProps<typeof SharedTextoBody1Component>) => (
  <SharedTextoBody1Component {...props} style={[{color: Colors.white}, style]} />
);
