import {type ReactNode, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {useFlExibirMenu} from '../../core/navigation/menuVisivel';
import {lazyScreen} from '../../navigation/lazyScreen';
import {SharedAnimatedBottomSheet} from '../../shared/sheets/SharedAnimatedBottomSheet';
import {BotaoMenu} from './BotaoMenu';
import {MenuSheet} from './MenuSheet';
import {useWrapperAssistirAula} from './public/WrapperAssistirAulaContext';

// Comes with the first class, not with the app.
const PaginaDoPlayer = lazyScreen(() => import('./frame/PaginaDoPlayer'));

/** What lies above every screen: the class player, and the menu with its button. `children` are the screens. */
export function WrapperAssistirAulaComponent({children}: {children: ReactNode}) {
  const flExibirMenu = useFlExibirMenu();
  const [{flPlayerPrimeiroPlano, flFullScreen}] = useWrapperAssistirAula();
  const [flMenuAberto, setFlMenuAberto] = useState(false);
  // An open menu would lead from the login screen back into the app.
  if (flMenuAberto && !flExibirMenu) setFlMenuAberto(false);
  const fecharMenu = () => setFlMenuAberto(false);

  return (
    <View style={styles.fill}>
      <View aria-hidden={flMenuAberto} style={styles.fill}>
        {children}
      </View>
      {flPlayerPrimeiroPlano && <PaginaDoPlayer />}
      <SharedAnimatedBottomSheet isOpen={flMenuAberto} backdropOnPress={fecharMenu}>
        <MenuSheet fecharMenu={fecharMenu} />
      </SharedAnimatedBottomSheet>
      {flExibirMenu && !flFullScreen && (
        <BotaoMenu flAberto={flMenuAberto} onPress={() => setFlMenuAberto(!flMenuAberto)} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({fill: {flex: 1}});
