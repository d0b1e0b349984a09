import type {ReactNode} from 'react';

import {SharedTextoSpanComponent} from '../../shared/texts/SharedTextoSpanComponent';
import {Fonts} from '../../theme/Fonts';

/** What is said besides the main thing, and has to be read all the same. */
export const TextoPequeno = ({children}: {children: ReactNode}) => (
  <SharedTextoSpanComponent style={Fonts.size.set(12)}>{children}</SharedTextoSpanComponent>
);
