import {type ReactNode, useState, useSyncExternalStore} from 'react';
import {StyleSheet, View} from 'react-native';

import {useFlExibirMenu} from '../../core/navigation/menuVisivel';
import {useFlTelaSegurada} from '../../core/navigation/telaSegurada';
import {keyboard} from '../../core/platform/phone/keyboard';
import {Appeared} from '../../core/touch/Appeared';
import {LimiteDeErro} from '../../shared/screens/LimiteDeErro';
import {lazyScreen} from '../../navigation/lazyScreen';
import {SharedAnimatedBottomSheet} from '../../shared/sheets/SharedAnimatedBottomSheet';
import {BotaoMenu} from './BotaoMenu';
import {Camada} from './frame/Camada';
import {MenuSheet} from './MenuSheet';
import {useWrapperAssistirAula} from './public/WrapperAssistirAulaContext';
import {fechar, minimizar} from './state/transicoes';

// Comes with the first class, not with the app.
const PaginaDoPlayer = lazyScreen(() => import('./frame/PaginaDoPlayer'));

/** What lies above every screen: the class player, and the menu with its button. `children` are the screens. */
export function WrapperAssistirAulaComponent({children}: {children: ReactNode}) {
  const flMenuDaTela = useFlExibirMenu();
  const flTelaSegurada = useFlTelaSegurada();
  const flExibirMenu = flMenuDaTela && !flTelaSegurada;
  const [{flPlayerPrimeiroPlano, flMinimizado, flFullScreen}, setEstadoPlayer] = useWrapperAssistirAula();
  const [flMenuAberto, setFlMenuAberto] = useState(false);
  // The button would lie on what is being typed. The open menu, which has a field itself, needs it to be closed.
  const flTecladoNaTela = useSyncExternalStore(keyboard.listen, keyboard.isUp) && !flMenuAberto;
  // An open menu would lead from the login screen back into the app.
  if (flMenuAberto && !flExibirMenu) setFlMenuAberto(false);
  const fecharMenu = () => setFlMenuAberto(false);
  // The screen that the entry opens would lie unseen beneath the player.
  const onEscolher = () => {
    fecharMenu();
    setEstadoPlayer(antes => (antes.flExpandirPlayer ? minimizar(antes) : antes));
  };
  const flPlayerCobre = flPlayerPrimeiroPlano && !flMinimizado;

  return (
    <View style={styles.fill}>
      <Camada flCoberta={flMenuAberto || flPlayerCobre}>{children}</Camada>
      {flPlayerPrimeiroPlano && (
        <Camada flCoberta={flMenuAberto} flSobreposta>
          <LimiteDeErro flTela onRecarregar={() => setEstadoPlayer(fechar)}>
            <PaginaDoPlayer />
          </LimiteDeErro>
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
