import {type ReactNode, useMemo} from 'react';
import {PaperProvider} from 'react-native-paper';

import {kitTheme} from './kitTheme';
import {useTemaService} from './useTemaService';

/** Needed again around a window that is rendered outside the app's root. */
export function ContainerTema({children}: {children: ReactNode}) {
  const {colors} = useTemaService();
  const theme = useMemo(() => kitTheme(colors), [colors]);
  return <PaperProvider theme={theme}>{children}</PaperProvider>;
}
