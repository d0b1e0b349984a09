import {type ReactNode, useMemo} from 'react';
import {StyleSheet, View} from 'react-native';

import {MensagemSheet} from './MensagemSheet';
import {MensagemSheetCopia} from './MensagemSheetCopia';
import {useMensagemState} from './useMensagemState';
import {SharedMensagemModalContext} from './useSharedMensagemModalProvider';

export function SharedMensagemModalProvider({children}: {children: ReactNode}) {
  const {mensagem, exibida, app, setMensagem, avisar, substituir, dispensar, registrarCopia} =
    useMensagemState();

  const sheet = useMemo(
    () => ({mensagem: exibida, setMensagem: substituir, onDismiss: dispensar}),
    [exibida, substituir, dispensar],
  );
  const value = useMemo(
    () => ({
      mensagem,
      setMensagem,
      avisar,
      renderModalMensagemParaBottomSheet: <MensagemSheetCopia registrar={registrarCopia} {...sheet} />,
      renderMensagemBottomSheet: <></>,
    }),
    [mensagem, setMensagem, avisar, registrarCopia, sheet],
  );

  return (
    <SharedMensagemModalContext value={value}>
      <View style={styles.fill}>
        {children}
        <MensagemSheet ref={app} {...sheet} />
      </View>
    </SharedMensagemModalContext>
  );
}

const styles = StyleSheet.create({fill: {flex: 1}});
