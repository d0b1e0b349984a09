/*
 * A window for choosing the file of the next message. The file's state belongs to the caller's
 * `useAnexo`, so closing the window loses nothing by itself.
 */
import {StyleSheet, View} from 'react-native';

import {AnexoComponent} from '@/shared/attachments/AnexoComponent';
import {AnexoLayout} from '@/shared/attachments/ArquivoAnexo';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {CardWindow} from '@/shared/sheets/CardWindow';
import type {useAnexo} from '../useAnexo';

interface Props extends Pick<ReturnType<typeof useAnexo>, 'campoAnexo'> {
  /** The file stays and is sent with the next message. */
  onFechar: () => void;
  /**
   * Expected to discard the file and close the window; the window does neither on its own.
   */
  onCancelar: () => void;
}

/**
 * Going back and pressing "Enviar" both end in `onFechar`, so that button confirms the file
 * without posting a message.
 */
export function ModalAnexo({campoAnexo, onFechar, onCancelar}: Props) {
  return (
    <CardWindow onBack={onFechar}>
      <AnexoComponent {...campoAnexo} layout={AnexoLayout.PADRAO} texto="Incluir anexo" />
      <View style={styles.botoes}>
        <SharedButtonComponent mode="outlined" onPress={onCancelar}>
          Cancelar
        </SharedButtonComponent>
        <SharedButtonComponent onPress={onFechar}>Enviar</SharedButtonComponent>
      </View>
    </CardWindow>
  );
}

const styles = StyleSheet.create({
  botoes: {flexDirection: 'row', justifyContent: 'flex-end', flexWrap: 'wrap', gap: 8},
});
