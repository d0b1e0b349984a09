/*
 * Lists the documents chosen for a step that haven't been sent, each with its type and its file
 * name. It holds no state: the list and the sending flag come in as props, and a tap on a remove
 * button hands the document back to the owner of the list, which has to pass a shorter one.
 */
import {StyleSheet, View} from 'react-native';

import {AnexoCard, FileRow} from '@/shared/attachments/AnexoCard';
import {RemoveButton} from '@/shared/attachments/RemoveButton';
import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {SharedSeparatorComponent} from '@/shared/texts/SharedSeparatorComponent';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {TextoDaEtapa} from '../../timeline/TextoDaEtapa';
import type {Documento} from './documentos';

interface Props {
  documentos: readonly Documento[];
  /**
   * While true, the files stay visible but can't be removed.
   */
  flEnviando: boolean;
  /**
   * Gets the same object that is in `documentos`, not a copy, because `useDocumentos` removes by
   * identity.
   */
  onRemoverDocumento: (documento: Documento) => void;
}

export const DocumentosParaEnviar = ({documentos, flEnviando, onRemoverDocumento}: Props) => (
  <View style={styles.lista}>
    <SharedSeparatorComponent marginVertical={5} />
    <TextoDaEtapa>Arquivos para serem enviados:</TextoDaEtapa>
    {documentos.map((documento, posicao) => (
      <AnexoCard key={posicao}>
        <View style={styles.tipo}>
          <SharedIconComponent type="MaterialCommunityIcons" name="information-outline" />
          <SharedTextoBody1Component style={styles.texto}>{documento.tipo.dsLabel}</SharedTextoBody1Component>
        </View>
        <FileRow isSingleLine fileName={documento.arquivo.name}>
          <RemoveButton disabled={flEnviando} onPress={() => onRemoverDocumento(documento)} />
        </FileRow>
      </AnexoCard>
    ))}
  </View>
);

const styles = StyleSheet.create({
  lista: {gap: 10},
  tipo: {flexDirection: 'row', alignItems: 'center', gap: 8},
  texto: {flexShrink: 1},
});
