import {type ReactNode, useMemo} from 'react';
import {PaperProvider} from 'react-native-paper';

import {temaKit} from './temaKit';
import {useTemaService} from './useTemaService';

/** Puts the component kit under the app's theme. What is drawn outside the root's one needs its own. */
export function ContainerTema({children}: {children: ReactNode}) {
  const {colors} = useTemaService();
  const theme = useMemo(() => temaKit(colors), [colors]);
  return <PaperProvider theme={theme}>{children}</PaperProvider>;
}
