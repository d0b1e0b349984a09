import {Pilha} from '../../../navigation/Pilha';
import type {RouteRow} from '../../../navigation/RouteRow';
import {AcordoOnlineContextProvider} from './AcordoOnlineContextProvider';
import {AcordoOnlinePagamentoScreen} from './AcordoOnlinePagamentoScreen';
import {AcordoOnlinePreScreen} from './AcordoOnlinePreScreen';
import {AcordoOnlineScreen} from './AcordoOnlineScreen';

const telas: Record<string, RouteRow> = {
  AcordoOnlinePreScreen: {screen: AcordoOnlinePreScreen, bar: 'none'},
  AcordoOnlineScreen: {screen: AcordoOnlineScreen, bar: 'none'},
  AcordoOnlinePagamentoScreen: {screen: AcordoOnlinePagamentoScreen, bar: 'none'},
};

/** The online agreement: a flow of its own, which opens on the screen that the parameter `screen` names. */
export default function AcordoOnlineWrapperScreen() {
  return (
    <AcordoOnlineContextProvider>
      <Pilha routes={telas} />
    </AcordoOnlineContextProvider>
  );
}
