/*
 * Wraps its children in the shared span text at font size 12, for small print.
 */
import type {ReactNode} from 'react';

import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Fonts} from '@/theme/Fonts';

export const TextoPequeno = ({children}: {children: ReactNode}) => (
  <SharedTextoSpanComponent style={Fonts.size.set(12)}>{children}</SharedTextoSpanComponent>
);
