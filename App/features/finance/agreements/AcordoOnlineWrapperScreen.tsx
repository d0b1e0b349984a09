/*
 * Gives the agreement screens a stack of their own inside one provider, so that they share the
 * same debt, tab and choices while moving between them.
 */
import type {RouteRow} from '@/navigation/RouteRow';
import {ScreenStack} from '@/navigation/ScreenStack';
import {AcordoOnlineContextProvider} from './AcordoOnlineContextProvider';
import {AcordoOnlinePagamentoScreen} from './AcordoOnlinePagamentoScreen';
import {AcordoOnlinePreScreen} from './AcordoOnlinePreScreen';
import {AcordoOnlineScreen} from './AcordoOnlineScreen';

/**
 * The keys are the names to navigate to, as `AcordoOnlinePreScreen` does with
 * `AcordoOnlineScreen`.
 */
const telas: Record<string, RouteRow> = {
  AcordoOnlinePreScreen: {screen: AcordoOnlinePreScreen, bar: 'none'},
  AcordoOnlineScreen: {screen: AcordoOnlineScreen, bar: 'none'},
  AcordoOnlinePagamentoScreen: {screen: AcordoOnlinePagamentoScreen, bar: 'none'},
};

export default function AcordoOnlineWrapperScreen() {
  return (
    <AcordoOnlineContextProvider>
      <ScreenStack routes={telas} />
    </AcordoOnlineContextProvider>
  );
}
