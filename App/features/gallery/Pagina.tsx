import type {ReactNode} from 'react';
import {ScrollView} from 'react-native';

/** Not for pages that need the full height. */
export function Pagina({children}: {children: ReactNode}) {
  return <ScrollView contentContainerStyle={{padding: 16, gap: 24}}>{children}</ScrollView>;
}
