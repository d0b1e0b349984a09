import type {ReactNode, Ref} from 'react';
import {
  ScrollView,
  type ScrollViewInstance,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

import {Metrics} from '../../theme/Metrics';
import {useTemaService} from '../../theme/useTemaService';
import {SharedRefreshControl} from '../lists/SharedRefreshControl';
import {type Carga, temConteudo} from './Carga';
import {useEspacoDoMenu} from './espacoDoMenu';
import {larguraDaTela} from './larguraDaTela';

interface Props {
  /** Scrolls the screen. */
  ref?: Ref<ScrollViewInstance>;
  children: ReactNode;
  /** What pulling the screen down loads again. */
  cargas?: readonly Carga<unknown>[];
  /** The ground; without it that of the appearance. */
  fundo?: string;
  /** Style of the content. */
  style?: StyleProp<ViewStyle>;
  /** The content brings grounds of its own, which reach from edge to edge on a tablet too. */
  flLarguraTotal?: boolean;
}

/**
 * The frame of a screen that scrolls. The window ends above the keyboard, and the phone keeps the focused field in
 * sight. A long list is a frame of its own: `SharedLista`.
 */
export function Tela({ref, children, cargas = [], fundo, style, flLarguraTotal = false}: Props) {
  const {colors} = useTemaService();
  const padding = flLarguraTotal ? 0 : Metrics.doubleBaseMargin;
  const paddingBottom = padding + useEspacoDoMenu();
  return (
    <ScrollView
      ref={ref}
      keyboardShouldPersistTaps="handled"
      style={{backgroundColor: fundo ?? colors.background}}
      contentContainerStyle={[styles.cheia, {padding, paddingBottom}]}
      refreshControl={
        cargas.length ? (
          <SharedRefreshControl
            refreshing={cargas.some(({flFetching, data}) => flFetching && temConteudo(data))}
            onRefresh={() => cargas.forEach(carga => void carga.fetch())}
          />
        ) : undefined
      }>
      <View style={[styles.cheia, !flLarguraTotal && larguraDaTela, style]}>{children}</View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({cheia: {flexGrow: 1}});
