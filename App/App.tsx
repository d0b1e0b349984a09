import {useEffect} from 'react';
import {StyleSheet} from 'react-native';
import {GestureHandlerRootView} from 'react-native-gesture-handler';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {enableScreens} from 'react-native-screens';

import {OrientationUtil} from './core/device/OrientationUtil';
import {GlobalContextProvider} from './core/session/GlobalContextProvider';
import {RootContainer} from './RootContainer';
import {SharedMensagemModalProvider} from './shared/messages/SharedMensagemModalProvider';
import {startPush} from './startPush';
import {ContainerTema} from './theme/ContainerTema';
import {TemaProvider} from './theme/TemaProvider';

enableScreens();

/** The root component: the tree of providers that every screen lives in. Each one needs those above it. */
export function App() {
  useEffect(() => {
    startPush();
    OrientationUtil.getInstance().lockPortraitIfIos();
  }, []);

  return (
    <GestureHandlerRootView style={styles.root}>
      <GlobalContextProvider>
        <TemaProvider>
          <SafeAreaProvider>
            <SharedMensagemModalProvider>
              <ContainerTema>
                <RootContainer />
              </ContainerTema>
            </SharedMensagemModalProvider>
          </SafeAreaProvider>
        </TemaProvider>
      </GlobalContextProvider>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({root: {flex: 1}});
