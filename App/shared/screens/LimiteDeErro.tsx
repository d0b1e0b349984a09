/*
 * Confines a rendering error to the part of the screen it wraps: the children give way to a
 * notice, and the rest of the app stays usable. The error goes to the crash service, and the
 * notice's button lets the children try again from a fresh mount. Only errors from below are
 * caught, not those of the boundary itself.
 */
import {Component, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {navigationRef} from '../../core/navigation/navigate';
import {voltar} from '../../core/navigation/voltar';
import {crashes} from '../../core/platform/services/crashes';
import {SharedButtonComponent} from '../buttons/SharedButtonComponent';
import {SharedTextoBody1Component} from '../texts/SharedTextoBody1Component';
import {useTemaService} from '../../theme/useTemaService';

interface Props {
  children: ReactNode;
  /** Around a whole screen: the text stands in its middle and offers the way back. */
  flTela?: boolean;
  /** Runs before another try, which would otherwise meet the same answers again. */
  onRecarregar?: () => void;
}

/** Keeps what fails while it is drawn from taking everything around it along. */
export class LimiteDeErro extends Component<Props, {flErro: boolean}> {
  /**
   * True from the first error until the button is pressed; new children passed in meanwhile don't
   * reset it.
   */
  state = {flErro: false};

  static getDerivedStateFromError = () => ({flErro: true});

  /**
   * Runs after the notice is in place, which makes it the point for side effects such as
   * reporting.
   */
  componentDidCatch(error: unknown) {
    crashes.error(error);
  }

  render() {
    const {children, flTela = false, onRecarregar} = this.props;
    if (!this.state.flErro) return children;
    // The caller's cleanup runs first and isn't awaited; clearing the flag then draws the children
    // again.
    const recarregar = () => {
      onRecarregar?.();
      this.setState({flErro: false});
    };
    return <AvisoDeErro flTela={flTela} onRecarregar={recarregar} />;
  }
}

/**
 * Separate from the class so that it can use the theme hook. Inside a screen it stays a small
 * notice with a text button; with `flTela` it fills the space and offers "Voltar" if there is a
 * screen to return to.
 */
function AvisoDeErro({flTela, onRecarregar}: {flTela: boolean; onRecarregar: () => void}) {
  const {colors} = useTemaService();
  return (
    <View style={[styles.aviso, flTela && styles.tela, {backgroundColor: colors.background}]}>
      <SharedTextoBody1Component style={styles.texto}>
        Ocorreu um erro ao exibir este conteúdo.
      </SharedTextoBody1Component>
      <SharedButtonComponent mode={flTela ? 'contained' : 'text'} onPress={onRecarregar}>
        Recarregar
      </SharedButtonComponent>
      {flTela && navigationRef.canGoBack() && (
        <SharedButtonComponent mode="text" onPress={voltar}>
          Voltar
        </SharedButtonComponent>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  aviso: {alignItems: 'center', gap: 10, padding: 10},
  tela: {flex: 1, justifyContent: 'center'},
  texto: {textAlign: 'center'},
});
