import {type ReactNode, useMemo} from 'react';
import {PaperProvider} from 'react-native-paper';

import {kitTheme} from './kitTheme';
import {useTemaService} from './useTemaService';

/**
 * Gives the UI library's components the app's colours. The app's root is wrapped in a `ContainerTema`. A window that
 * is rendered outside the root must be wrapped as well.
 */
export function ContainerTema({children}: {children: ReactNode}) {
  const {colors} = useTemaService();
  const theme = useMemo(() => kitTheme(colors), [colors]);
  return <PaperProvider theme={theme}>{children}</PaperProvider>;
}
