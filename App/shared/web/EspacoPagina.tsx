import type {ReactNode} from 'react';
import {StyleSheet, useWindowDimensions, View} from 'react-native';

/** Room for a web page inside a scrolling screen or a sheet, which give it no height of their own. */
export function EspacoPagina({children}: {children: ReactNode}) {
  const {height} = useWindowDimensions();
  return <View style={{minHeight: height * 0.9}}>{children}</View>;
}

export const paginaStyles = StyleSheet.create({pagina: {flex: 1, marginTop: 20}});
