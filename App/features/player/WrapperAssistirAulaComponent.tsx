/*
 * Stacks the app's layers: the screens, the player above them, the menu sheet and the menu button.
 * Whether the menu is open is local state, while the player's state comes from its context and is
 * changed through transitions such as `minimizar` and `fechar`. Each layer is told whether
 * something covers it, and the button depends on the screen, the keyboard and full screen
 * together.
 */
import {type ReactNode, useState, useSyncExternalStore} from 'react';
import {StyleSheet, View} from 'react-native';

import {useIsScreenHeld} from '@/core/navigation/heldScreen';
import {useIsMenuShown} from '@/core/navigation/menuVisibility';
import {keyboard} from '@/core/platform/phone/keyboard';
import {Appeared} from '@/core/touch/Appeared';
import {lazyScreen} from '@/navigation/lazyScreen';
import {ErrorBoundary} from '@/shared/screens/ErrorBoundary';
import {SharedAnimatedBottomSheet} from '@/shared/sheets/SharedAnimatedBottomSheet';
import {BotaoMenu} from './BotaoMenu';
import {Camada} from './frame/Camada';
import {MenuSheet} from './MenuSheet';
import {useWrapperAssistirAula} from './public/WrapperAssistirAulaContext';
import {fechar, minimizar} from './state/transicoes';

const PaginaDoPlayer = lazyScreen(() => import('./frame/PaginaDoPlayer'));

export function WrapperAssistirAulaComponent({children}: {children: ReactNode}) {
  const flMenuDaTela = useIsMenuShown();
  const flTelaSegurada = useIsScreenHeld();
  // A held screen hides the menu even if the screen itself would show it, and the check below then
  // also closes a menu that is open.
  const flExibirMenu = flMenuDaTela && !flTelaSegurada;
  const [{flPlayerPrimeiroPlano, flMinimizado, flFullScreen}, setEstadoPlayer] = useWrapperAssistirAula();
  const [flMenuAberto, setFlMenuAberto] = useState(false);
  // The menu button would cover the text that the student types, but stays in an open menu, which it closes.
  const flTecladoNaTela = useSyncExternalStore(keyboard.listen, keyboard.isUp) && !flMenuAberto;
  // The entries of an open menu would lead from the login back into the app.
  if (flMenuAberto && !flExibirMenu) setFlMenuAberto(false);
  const fecharMenu = () => setFlMenuAberto(false);
  // The expanded player would cover the screen that the menu has opened.
  const onEscolher = () => {
    fecharMenu();
    // The updater works on the latest state and returns it unchanged if the player isn't expanded,
    // so a minimized player stays as it is.
    setEstadoPlayer(antes => (antes.flExpandirPlayer ? minimizar(antes) : antes));
  };
  // A minimized player leaves the screens uncovered. They then count as covered only while the
  // menu is open.
  const flPlayerCobre = flPlayerPrimeiroPlano && !flMinimizado;

  return (
    <View style={styles.fill}>
      <Camada flCoberta={flMenuAberto || flPlayerCobre}>{children}</Camada>
      {flPlayerPrimeiroPlano && (
        <Camada flCoberta={flMenuAberto} flSobreposta>
          <ErrorBoundary isScreen onReload={() => setEstadoPlayer(fechar)}>
            <PaginaDoPlayer />
          </ErrorBoundary>
          {flPlayerCobre && <Appeared />}
        </Camada>
      )}
      <SharedAnimatedBottomSheet isOpen={flMenuAberto} backdropOnPress={fecharMenu}>
        <MenuSheet fecharMenu={fecharMenu} onEscolher={onEscolher} />
      </SharedAnimatedBottomSheet>
      {flExibirMenu && !flFullScreen && !flTecladoNaTela && (
        <BotaoMenu flAberto={flMenuAberto} onPress={() => setFlMenuAberto(!flMenuAberto)} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({fill: {flex: 1}});
