/*
 * Nests one screen stack inside another to show navigation across both. The outer stack holds a
 * start screen and a wrapper, and the wrapper renders the inner stack. Each button calls navigate
 * with the wrapper's route and the inner screen to show.
 */
import {View} from 'react-native';

import {navigate} from '@/core/navigation/navigate';
import {DefaultNavigationContainer} from '@/navigation/DefaultNavigationContainer';
import {ScreenStack} from '@/navigation/ScreenStack';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SharedTextoH6Component} from '@/shared/texts/SharedTextoH6Component';

/**
 * Returns a new component type on each call, so call it at module level. Calling it during a
 * render would give React a different type every time and remount the screen.
 */
const tela = (titulo: string, acao: string, abrir: () => void) =>
  function Tela() {
    return (
      <View style={{padding: 16, gap: 16}}>
        <SharedTextoH6Component accessibilityRole="header">{titulo}</SharedTextoH6Component>
        <SharedButtonComponent onPress={abrir}>{acao}</SharedButtonComponent>
      </View>
    );
  };

/**
 * Returns the press handler, so nothing navigates while the module loads. The wrapper is the
 * route, and the inner screen travels in its params.
 */
const abrirAcordo = (screen: string) => () => navigate('AcordoOnlineWrapperScreen', {screen});
const Inicio = tela('Início', 'Acordo', abrirAcordo('AcordoOnlinePreScreen'));
const Dividas = tela('Dívidas', 'Negociar', abrirAcordo('AcordoOnlineScreen'));
/**
 * Leads back to the inner screen that shows Dividas, so the two inner screens can open each other
 * in turn.
 */
const Proposta = tela('Proposta', 'Dívidas', abrirAcordo('AcordoOnlinePreScreen'));

/** A second navigation stack. Its screens have no app bar, because the one around them stays visible. */
const Acordo = () => (
  <ScreenStack
    routes={{
      AcordoOnlinePreScreen: {screen: Dividas, bar: 'none'},
      AcordoOnlineScreen: {screen: Proposta, bar: 'none'},
    }}
  />
);

export default function NavigationPage() {
  return (
    <DefaultNavigationContainer>
      <ScreenStack
        routes={{
          HomeScreen: {screen: Inicio, bar: 'none'},
          AcordoOnlineWrapperScreen: {screen: Acordo, bar: 'standard'},
        }}
      />
    </DefaultNavigationContainer>
  );
}
