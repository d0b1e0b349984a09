/*
 * Nests the app-wide providers around the children. Order matters, because a component can read
 * only the contexts mounted above it: the theme sits inside the global context, and StartGate sits
 * inside both but outside the safe area provider. Whatever StartGate renders by itself therefore
 * gets no insets or message modal from this tree.
 */
import {type ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {GestureHandlerRootView} from 'react-native-gesture-handler';
import {initialWindowMetrics, SafeAreaProvider} from 'react-native-safe-area-context';

import {GlobalContextProvider} from './core/session/GlobalContextProvider';
import {InternetPatrocinadaContextProvider} from './features/home/sponsored/InternetPatrocinadaContextProvider';
import {SharedMensagemModalProvider} from './shared/messages/SharedMensagemModalProvider';
import {StartGate} from './StartGate';
import {ContainerTema} from './theme/ContainerTema';
import {TemaProvider} from './theme/TemaProvider';

export function AppProviders({children}: {children: ReactNode}) {
  // initialWindowMetrics supplies insets for the first render, so the layout doesn't wait for a
  // native measurement and then jump.
  return (
    <GestureHandlerRootView style={styles.root}>
      <GlobalContextProvider>
        <TemaProvider>
          <StartGate>
            <SafeAreaProvider initialMetrics={initialWindowMetrics}>
              <SharedMensagemModalProvider>
                <ContainerTema>
                  <InternetPatrocinadaContextProvider>{children}</InternetPatrocinadaContextProvider>
                </ContainerTema>
              </SharedMensagemModalProvider>
            </SafeAreaProvider>
          </StartGate>
        </TemaProvider>
      </GlobalContextProvider>
    </GestureHandlerRootView>
  );
}

/**
 * The gesture root is an ordinary view, so without flex 1 it would not stretch to fill the screen.
 */
const styles = StyleSheet.create({root: {flex: 1}});
