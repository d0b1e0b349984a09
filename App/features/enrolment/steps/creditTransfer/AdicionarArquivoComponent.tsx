/*
 * Collects one document for the credit transfer step: first its type, then the file. A single
 * button place serves both stages, picking a file while there is none and concluding once there is
 * one. Nothing is uploaded here; the pair goes to `onConcluir`, and its owner decides what
 * follows.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {dialog} from '@/core/platform/dialog';
import type {PickedDocument} from '@/core/platform/files/documentPicker';
import {RemoveButton} from '@/shared/attachments/RemoveButton';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {CustomSelectMenu} from '@/shared/fields/CustomSelectMenu';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import type {TipoDeDocumento} from '../uploads/documentos';
import {useEscolhaDeArquivo} from '../uploads/useDocumentos';
import {tiposDocumento} from './tipos';

interface Props {
  /**
   * Called when both a file and a type are present.
   */
  onConcluir: (arquivo: PickedDocument, tipo: TipoDeDocumento) => void;
}

export function AdicionarArquivoComponent({onConcluir}: Props) {
  // Holds the whole entry, while the menu works with its label. The position reported by the menu
  // is looked up in `tiposDocumento`, so the menu's data must be that same array in the same
  // order.
  const [tipo, setTipo] = useState<TipoDeDocumento>();
  // Removing the file sets this back to undefined, which brings back the button for picking one;
  // the chosen type stays.
  const [arquivo, setArquivo] = useState<PickedDocument>();
  // A picked file goes straight into the state, so it replaces an earlier one. If the picker
  // yields no file, the user gets a message and the state isn't touched here.
  const onEscolherArquivo = useEscolhaDeArquivo({
    onEscolher: setArquivo,
    onSemArquivo: () => dialog.alert('Não foi possível fazer o upload do arquivo.'),
  });
  return (
    <View style={styles.conteudo}>
      <SharedTextoBody1Component>Qual o tipo de documento a ser enviado?</SharedTextoBody1Component>
      <CustomSelectMenu
        mode="outlined"
        placeholder="Tipo de documento"
        data={tiposDocumento}
        labelExtractor={({dsLabel}) => dsLabel}
        valueExtractor={({dsLabel}) => dsLabel}
        value={tipo?.dsLabel}
        onChangeText={(_, posicao) => setTipo(tiposDocumento[posicao])}
      />
      {arquivo && (
        <View style={styles.arquivo}>
          <SharedTextoBody1Component style={styles.nome}>
            Arquivo selecionado: {arquivo.name}
          </SharedTextoBody1Component>
          <RemoveButton onPress={() => setArquivo(undefined)} />
        </View>
      )}
      {arquivo ? (
        <SharedButtonComponent
          icon="check"
          disabled={!tipo}
          onPress={() => tipo && onConcluir(arquivo, tipo)}>
          Concluir
        </SharedButtonComponent>
      ) : (
        <SharedButtonComponent icon="plus" disabled={!tipo} onPress={onEscolherArquivo}>
          Adicionar arquivo
        </SharedButtonComponent>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  conteudo: {padding: 20, gap: 16},
  arquivo: {flexDirection: 'row', alignItems: 'center'},
  nome: {flex: 1},
});
