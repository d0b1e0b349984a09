import type {ReactNode} from 'react';
import {ScrollView} from 'react-native';

/** A scrolling page of examples. Pages that need the whole height draw their own. */
export function Pagina({children}: {children: ReactNode}) {
  return <ScrollView contentContainerStyle={{padding: 16, gap: 24}}>{children}</ScrollView>;
}
