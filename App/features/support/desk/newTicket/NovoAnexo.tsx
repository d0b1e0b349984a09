/*
 * The part of the ticket form where a file is picked, described and uploaded. The state comes from
 * useAnexosDoAtendimento, so this component just decides what may be used at the moment: the
 * picker is disabled during an upload, and the button gives way to a spinner or, once the limit is
 * reached, to a notice.
 */
import {StyleSheet, View} from 'react-native';

import {getMimeType} from '@/core/platform/files/mimeType';
import {AnexoComponent} from '@/shared/attachments/AnexoComponent';
import {AnexoLayout} from '@/shared/attachments/ArquivoAnexo';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {CustomTextInput} from '@/shared/fields/CustomTextInput';
import {SharedActivityIndicatorComponent} from '@/shared/lists/SharedActivityIndicatorComponent';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {Colors} from '@/theme/Colors';
import type {AnexosDoAtendimento} from './useAnexosDoAtendimento';

/**
 * Keep this list and the size limit of 10 in step with the red hint below the picker, which
 * repeats both as plain text.
 */
const TIPOS = ['pdf', 'doc', 'docx', 'jpg', 'png'].map(getMimeType);
/**
 * Counts uploaded files: at 99 one more can be added, at 100 the button is gone until one is
 * removed.
 */
const LIMITE_DE_ANEXOS = 100;

export function NovoAnexo({anexos}: {anexos: AnexosDoAtendimento}) {
  // A successful upload empties the picked files, so a file picked meanwhile would be lost; hence
  // flEnviando blocks the picker. The description stays editable, and one of blanks only keeps the
  // button disabled.
  const {campoAnexo, dsAnexo, setDsAnexo, listaAnexos, adicionar, flEnviando} = anexos;
  return (
    <>
      <AnexoComponent
        {...campoAnexo}
        layout={AnexoLayout.REDUZIDO}
        texto="Clique para procurar um arquivo"
        fileType={TIPOS}
        tamanhoMax={10}
        disabled={flEnviando}
      />
      <LinhaEmVermelho texto="*.pdf, *.doc, *.docx, *.jpg, *.png (10MB)" />
      <CustomTextInput
        mode="outlined"
        label="Descrição do anexo *"
        placeholder="Descrição"
        maxLength={255}
        value={dsAnexo}
        onChangeText={setDsAnexo}
      />
      {listaAnexos.length >= LIMITE_DE_ANEXOS ? (
        <LinhaEmVermelho texto="O limite de anexo permitido excedeu" />
      ) : flEnviando ? (
        <SharedActivityIndicatorComponent style={styles.enviando} />
      ) : (
        <SharedButtonComponent
          icon="upload"
          disabled={!dsAnexo.trim()}
          onPress={() => void adicionar()}
          style={styles.adicionar}>
          Adicionar arquivo
        </SharedButtonComponent>
      )}
    </>
  );
}

const LinhaEmVermelho = ({texto}: {texto: string}) => (
  <View style={styles.linha}>
    <SharedIconComponent name="info-outline" size={16} color={Colors.fire} />
    <SharedTextoCaptionComponent cor={Colors.fire} style={styles.texto}>
      {texto}
    </SharedTextoCaptionComponent>
  </View>
);

const styles = StyleSheet.create({
  linha: {flexDirection: 'row', alignItems: 'center', gap: 6},
  texto: {flexShrink: 1},
  enviando: {minHeight: 48},
  adicionar: {alignSelf: 'flex-end'},
});
