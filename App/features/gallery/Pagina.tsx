import type {ReactNode} from 'react';
import {ScrollView} from 'react-native';

/** A gallery page that can be scrolled. Pages that need the full height don't use it. */
export function Pagina({children}: {children: ReactNode}) {
  return <ScrollView contentContainerStyle={{padding: 16, gap: 24}}>{children}</ScrollView>;
}
