/*
 * Shows one support ticket, with its sections under a title and toasts laid over the page. While
 * flFetching is set, an indicator takes the place of the sections; afterwards they are drawn even
 * without a ticket, followed by a message that offers to load it again. The hook creates the ref
 * that the toast host fills, and the download messages go through it.
 */
import {StyleSheet, View} from 'react-native';

import type {ScreenProps} from '@/core/navigation/routeTypes';
import {SemConteudoComponentRefresh} from '@/shared/lists/SemConteudoComponentRefresh';
import {SharedActivityIndicatorComponent} from '@/shared/lists/SharedActivityIndicatorComponent';
import {useMenuSpace} from '@/shared/screens/menuSpace';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {ToastHost} from '@/shared/toasts/ToastHost';
import {ToastUtil} from '@/shared/toasts/ToastUtil';
import {SecoesDoAtendimento} from './SecoesDoAtendimento';
import {useDetalhesSaeScreenState} from './useDetalhesSaeScreenState';

export default function DetalhesSaeScreen(props: ScreenProps<'DetalhesSaeScreen'>) {
  const state = useDetalhesSaeScreenState(props);
  const {detalhe, solicitacao, toastRef} = state;
  const bottom = useMenuSpace();
  return (
    <View style={styles.tela}>
      <ScreenFrame>
        <SharedTituloTelaComponent dsTitulo="Detalhes do Atendimento" />
        {detalhe.flFetching ? (
          <SharedActivityIndicatorComponent />
        ) : (
          <>
            <SecoesDoAtendimento {...state} />
            {!solicitacao && (
              <SemConteudoComponentRefresh
                texto="Não foi possível detalhar o Atendimento Eletrônico nesse momento, tente novamente mais tarde."
                onRefresh={() => void detalhe.fetch()}
              />
            )}
          </>
        )}
      </ScreenFrame>
      <View pointerEvents="none" style={[styles.avisos, {bottom}]}>
        <ToastHost ref={toastRef} renderTypes={ToastUtil.renderTypes} />
      </View>
    </View>
  );
}

/**
 * The overlay covers the screen down to the menu space, and its pointerEvents of none lets touches
 * reach the page beneath.
 */
const styles = StyleSheet.create({
  tela: {flex: 1},
  avisos: {position: 'absolute', top: 0, left: 0, right: 0},
});
