import {type ReactNode, useMemo} from 'react';
import {PaperProvider} from 'react-native-paper';

import {kitTheme} from './kitTheme';
import {useTemaService} from './useTemaService';

/**
 * Gives the UI library's components the app's colours. The app's root contains one. A window that is rendered outside
 * the root needs one of its own.
 */
export function ContainerTema({children}: {children: ReactNode}) {
  const {colors} = useTemaService();
  const theme = useMemo(() => kitTheme(colors), [colors]);
  return <PaperProvider theme={theme}>{children}</PaperProvider>;
}
