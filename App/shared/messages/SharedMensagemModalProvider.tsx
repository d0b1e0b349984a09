/*
 * Gives the app its messages through a context and renders the app-wide sheet after the children.
 * That sheet and the copy for bottom sheets get the same properties; the state hook decides which
 * of them opens.
 */
import {type ReactNode, useMemo} from 'react';
import {StyleSheet, View} from 'react-native';

import {MessageSheet} from './MessageSheet';
import {MessageSheetCopy} from './MessageSheetCopy';
import {useMessageState} from './useMessageState';
import {SharedMensagemModalContext} from './useSharedMensagemModalProvider';

export function SharedMensagemModalProvider({children}: {children: ReactNode}) {
  const {mensagem, shownMessage, app, setMensagem, notify, replace, dismiss, registerCopy} =
    useMessageState();

  // The sheets get `shownMessage`, which keeps its text while a sheet closes and the record is
  // already empty. Their buttons get `replace`, so an answer leaves no old fields behind.
  const sheet = useMemo(
    () => ({mensagem: shownMessage, setMensagem: replace, onDismiss: dismiss}),
    [shownMessage, replace, dismiss],
  );
  const value = useMemo(
    () => ({
      mensagem,
      setMensagem,
      notify,
      renderModalMensagemParaBottomSheet: <MessageSheetCopy register={registerCopy} {...sheet} />,
      renderMensagemBottomSheet: <></>,
    }),
    [mensagem, setMensagem, notify, registerCopy, sheet],
  );

  return (
    <SharedMensagemModalContext value={value}>
      <View style={styles.fill}>
        {children}
        <MessageSheet ref={app} {...sheet} />
      </View>
    </SharedMensagemModalContext>
  );
}

const styles = StyleSheet.create({fill: {flex: 1}});
