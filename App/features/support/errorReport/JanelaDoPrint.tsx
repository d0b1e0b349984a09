import {StyleSheet, View} from 'react-native';

import {AnexoComponent} from '../../../shared/attachments/AnexoComponent';
import {AnexoLayout, type ArquivoAnexo} from '../../../shared/attachments/ArquivoAnexo';
import {SharedButtonComponent} from '../../../shared/buttons/SharedButtonComponent';
import {OverlayWindow, overlayBackdrop} from '../../../shared/sheets/OverlayWindow';
import {useTemaService} from '../../../theme/useTemaService';

interface Props {
  arquivos: ArquivoAnexo[];
  setArquivos: (arquivos: ArquivoAnexo[]) => void;
  onFechar: () => void;
}

/** Where the student chooses a picture of the fault. Only its button closes it. */
export function JanelaDoPrint({arquivos, setArquivos, onFechar}: Props) {
  const {colors} = useTemaService();
  return (
    <OverlayWindow>
      <View style={styles.fundo}>
        <View role="dialog" style={[styles.cartao, {backgroundColor: colors.surface}]}>
          <AnexoComponent
            layout={AnexoLayout.PADRAO}
            texto="Incluir anexo"
            fileType="images"
            arquivos={arquivos}
            updateArquivosState={(lista, enviar) => {
              setArquivos([...lista]);
              enviar?.();
            }}
            // The picture goes with the report.
            apiUploadArquivo={() => undefined}
          />
          <SharedButtonComponent onPress={onFechar}>OK</SharedButtonComponent>
        </View>
      </View>
    </OverlayWindow>
  );
}

const styles = StyleSheet.create({
  fundo: {flex: 1, justifyContent: 'center', padding: 16, backgroundColor: overlayBackdrop},
  cartao: {width: '100%', maxWidth: 480, alignSelf: 'center', borderRadius: 8, padding: 16, gap: 16},
});
