/*
 * Shows a conversation, or goes back if the route brings none. The outer component only makes that
 * decision; `Chat` takes its state and actions from `useChatScreenState` and hands them to the
 * message list, the closing survey and the text field. The survey appears while
 * `solicitaFinalizar` is set, and the text field is visible only while writing is allowed.
 */
import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';

import type {ScreenProps} from '@/core/navigation/routeTypes';
import type {AuthState} from '@/navigation/SharedWrapperReduxComponent';
import {SharedActivityIndicatorComponent} from '@/shared/lists/SharedActivityIndicatorComponent';
import {LoadFailure} from '@/shared/screens/LoadFailure';
import {useTemaService} from '@/theme/useTemaService';
import {CampoMensagem} from './CampoMensagem';
import {MensagensDaConversa} from './MensagensDaConversa';
import {PesquisaEncerramento} from './PesquisaEncerramento';
import {useChatScreenState} from './useChatScreenState';

type Props = ScreenProps<'ChatScreen'> & AuthState;

export default function ChatScreen(props: Props) {
  const {navigation, route} = props;
  const flSemConversa = !route.params?.mensagem;
  // Navigation is a side effect and so waits until after the render, which meanwhile returns null.
  useEffect(() => {
    if (flSemConversa) navigation.goBack();
  }, [flSemConversa, navigation]);
  return flSemConversa ? null : <Chat {...props} />;
}

/**
 * Separate from `ChatScreen`, so that its hooks run only when `route.params.mensagem` exists. The
 * text field is hidden with `display: 'none'` instead of being removed, which keeps it mounted
 * while writing isn't possible. Its key is `nrEnviadas`: when that count goes from 2 to 3, React
 * discards the old field with its text and mounts a new one.
 */
function Chat({navigation, route, authState}: Props) {
  const {colors} = useTemaService();
  const cdUsuario = authState.userDetail?.cdUsuario;
  const {carga, estado, ...chat} = useChatScreenState(route.params.mensagem, cdUsuario, navigation);
  // Nothing can be shown yet, so the content is transparent and deaf to touches beneath a centred
  // spinner.
  const flAbrindo = carga.flFetching && chat.flVazia;
  // Older messages are already on screen while newer ones load, so a spinner goes below them.
  // Excluding `flAbrindo` prevents two spinners at once.
  const flAguardando = carga.flFetching && chat.flDesatualizada && !flAbrindo;
  return (
    <View style={[styles.tela, {backgroundColor: colors.background}]}>
      {/* Rendered while the conversation loads, so that the text field restores its draft unseen. */}
      <View pointerEvents={flAbrindo ? 'none' : 'auto'} style={[styles.tela, flAbrindo && styles.escondida]}>
        {chat.flDesatualizada && <LoadFailure load={carga} defaultFailureText="Erro ao carregar conversa" />}
        <MensagensDaConversa
          mensagens={estado.mensagens}
          cdUsuario={cdUsuario}
          audios={chat.audios}
          idsBaixando={chat.idsItensClicado}
          onBaixar={chat.downloadArquivo}
        />
        {flAguardando && <SharedActivityIndicatorComponent />}
        {estado.solicitaFinalizar && (
          <PesquisaEncerramento
            flFinalizando={chat.flFinalizando}
            onContinuar={chat.onContinuarAtendimentoPress}
            onEncerrar={chat.onEncerrarAtendimentoPress}
          />
        )}
        <View style={!chat.flPodeEscrever && styles.ausente}>
          <CampoMensagem
            key={chat.nrEnviadas}
            rascunhos={chat.rascunhos}
            flEnviando={chat.flEnviando}
            avisar={chat.avisar}
            onEnviar={chat.onEnviarPress}
          />
        </View>
      </View>
      {flAbrindo && (
        <View style={styles.carregando}>
          <SharedActivityIndicatorComponent />
        </View>
      )}
      {chat.dialogs}
    </View>
  );
}

const styles = StyleSheet.create({
  tela: {flex: 1},
  escondida: {opacity: 0},
  ausente: {display: 'none'},
  carregando: {...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center'},
});
