/*
 * Tells the student that the blocked categories are handled elsewhere, with a link in the sentence
 * that opens `SaeScreen`.
 */
import {StyleSheet} from 'react-native';

import {navigate} from '@/core/navigation/navigate';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {categoriasBloqueadasFormatada} from './novaConversa';

/**
 * The link is a text nested in a text, so it wraps with the sentence instead of forming a block.
 */
export const AvisoCategoriaBloqueada = () => (
  <SharedTextoSpanComponent>
    {`Assuntos relacionados a ${categoriasBloqueadasFormatada}  devem ser tratados via `}
    <SharedTextoSpanComponent
      accessibilityRole="link"
      onPress={() => navigate('SaeScreen')}
      style={styles.link}>
      Atendimento Eletrônico
    </SharedTextoSpanComponent>
    .
  </SharedTextoSpanComponent>
);

const styles = StyleSheet.create({link: {fontWeight: 'bold', textDecorationLine: 'underline'}});
