/*
 * Shows the file that the student has picked as evidence, with a button to take it away again. A
 * photo appears as a picture without its name, and another file as its name and size. The
 * component changes nothing itself: `onRemover` leaves the removal to the caller.
 */
import {Image, StyleSheet, View} from 'react-native';

import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Colors} from '@/theme/Colors';
import type {ArquivoDaEvidencia} from './useArquivoDaEvidencia';

interface Props {
  arquivo: ArquivoDaEvidencia;
  /**
   * Disables the remove button, so that the file can't be taken away while it is being sent.
   */
  flEnviando: boolean;
  onRemover: () => void;
}

/**
 * The size is given in units of 1024 bytes, so 1536 becomes "1.50KB". A size of 0 is still shown
 * as "0.00KB", because only undefined hides the line.
 */
export const ArquivoEscolhido = ({arquivo, flEnviando, onRemover}: Props) => (
  <View>
    {arquivo.flFoto ? (
      <Image
        source={{uri: arquivo.uri}}
        accessibilityLabel="Foto escolhida"
        resizeMode="contain"
        style={styles.foto}
      />
    ) : (
      <SharedContainerListagemComponent>
        <SharedTextoSpanComponent>{arquivo.name}</SharedTextoSpanComponent>
        {arquivo.size !== undefined && (
          <SharedTextoCaptionComponent>{`${(arquivo.size / 1024).toFixed(2)}KB`}</SharedTextoCaptionComponent>
        )}
      </SharedContainerListagemComponent>
    )}
    <SharedButtonComponent mode="text" cor={Colors.redRibbon} disabled={flEnviando} onPress={onRemover}>
      remover
    </SharedButtonComponent>
  </View>
);

const styles = StyleSheet.create({foto: {width: '100%', height: 200}});
