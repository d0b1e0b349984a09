import {StyleSheet, View} from 'react-native';

import {AnexoComponent} from '../../../../shared/attachments/AnexoComponent';
import {AnexoLayout} from '../../../../shared/attachments/ArquivoAnexo';
import {SharedButtonComponent} from '../../../../shared/buttons/SharedButtonComponent';
import {OverlayWindow, overlayBackdrop} from '../../../../shared/sheets/OverlayWindow';
import {useTemaService} from '../../../../theme/useTemaService';
import type {useAnexo} from '../useAnexo';

interface Props extends Pick<ReturnType<typeof useAnexo>, 'campoAnexo'> {
  /** The file goes with the next message. */
  onFechar: () => void;
  onCancelar: () => void;
}

export function ModalAnexo({campoAnexo, onFechar, onCancelar}: Props) {
  const {colors} = useTemaService();
  return (
    <OverlayWindow onBack={onFechar}>
      <View style={styles.fundo}>
        <View role="dialog" style={[styles.cartao, {backgroundColor: colors.surface}]}>
          <AnexoComponent {...campoAnexo} layout={AnexoLayout.PADRAO} texto="Incluir anexo" />
          <View style={styles.botoes}>
            <SharedButtonComponent mode="outlined" onPress={onCancelar}>
              Cancelar
            </SharedButtonComponent>
            <SharedButtonComponent onPress={onFechar}>Enviar</SharedButtonComponent>
          </View>
        </View>
      </View>
    </OverlayWindow>
  );
}

const styles = StyleSheet.create({
  fundo: {flex: 1, justifyContent: 'center', padding: 16, backgroundColor: overlayBackdrop},
  cartao: {width: '100%', maxWidth: 480, alignSelf: 'center', borderRadius: 8, padding: 16, gap: 16},
  botoes: {flexDirection: 'row', justifyContent: 'flex-end', flexWrap: 'wrap', gap: 8},
});
