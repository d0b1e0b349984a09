import type {ComponentProps} from 'react';

import {SharedTextoBody1Component} from '../../../shared/texts/SharedTextoBody1Component';
import {Colors} from '../../../theme/Colors';

/** Text on the dark blue ground of the steps, which is the same in both appearances. */
export const TextoDaEtapa = ({style, ...props}: ComponentProps<typeof SharedTextoBody1Component>) => (
  <SharedTextoBody1Component {...props} style={[{color: Colors.white}, style]} />
);
