/*
 * Catches errors thrown while its children render, reports them and shows a message with a reload
 * button in their place. Pressing it clears the flag, which mounts the children afresh; if they
 * throw again, the message returns. Errors in event handlers or promises don't reach it, as React
 * boundaries cover rendering only.
 */
import {Component, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {goBack} from '@/core/navigation/goBack';
import {navigationRef} from '@/core/navigation/navigate';
import {crashes} from '@/core/platform/services/crashes';
import {useTemaService} from '@/theme/useTemaService';
import {SharedButtonComponent} from '../buttons/SharedButtonComponent';
import {SharedTextoBody1Component} from '../texts/SharedTextoBody1Component';

interface Props {
  children: ReactNode;
  /**
   * Centres the message in the full height and adds a way back, if navigation has one.
   */
  isScreen?: boolean;
  /** Should discard the loaded data, which may have caused the error. */
  onReload?: () => void;
}

export class ErrorBoundary extends Component<Props, {flErro: boolean}> {
  state = {flErro: false};

  /**
   * React calls this while rendering, so it may only return state; reporting waits for
   * `componentDidCatch`.
   */
  static getDerivedStateFromError = () => ({flErro: true});

  componentDidCatch(error: unknown) {
    crashes.error(error);
  }

  render() {
    const {children, isScreen = false, onReload} = this.props;
    if (!this.state.flErro) return children;
    const reload = () => {
      // Comes before the flag is cleared, so that the children don't render once more from the
      // data that broke them.
      onReload?.();
      this.setState({flErro: false});
    };
    return <ErrorMessage isScreen={isScreen} onReload={reload} />;
  }
}

/**
 * A function of its own because the theme comes from a hook, which a class can't call.
 */
function ErrorMessage({isScreen, onReload}: {isScreen: boolean; onReload: () => void}) {
  const {colors} = useTemaService();
  return (
    <View style={[styles.aviso, isScreen && styles.screen, {backgroundColor: colors.background}]}>
      <SharedTextoBody1Component style={styles.text}>
        Ocorreu um erro ao exibir este conteúdo.
      </SharedTextoBody1Component>
      <SharedButtonComponent mode={isScreen ? 'contained' : 'text'} onPress={onReload}>
        Recarregar
      </SharedButtonComponent>
      {isScreen && navigationRef.canGoBack() && (
        <SharedButtonComponent mode="text" onPress={goBack}>
          Voltar
        </SharedButtonComponent>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  aviso: {alignItems: 'center', gap: 10, padding: 10},
  screen: {flex: 1, justifyContent: 'center'},
  text: {textAlign: 'center'},
});
