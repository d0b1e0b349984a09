/*
 * Draws filter options as a wrapping row of checkboxes. It keeps no state: the caller holds the
 * chosen values and changes them when `onPress` reports one.
 */
import {Pressable, StyleSheet, View} from 'react-native';

import type {Codigo} from '@/api/types';
import {isNotNullOrEmpty} from '@/core/texts/values';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Colors} from '@/theme/Colors';

interface Opcao {
  /**
   * Also the React key, so it must be unique among the options.
   */
  valor: Codigo;
  texto: string;
}

interface Props {
  opcoes: Opcao[];
  escolhidas: readonly Codigo[];
  onPress: (valor: Codigo) => void;
}

/**
 * Eight digits give red, green, blue and opacity: EB is 235 of 255, about 92 %.
 */
const FUNDO = '#011A42EB';

/** The server may leave out either. */
const isCompleta = ({valor, texto}: Opcao) => isNotNullOrEmpty(valor) && isNotNullOrEmpty(texto);

export const OpcoesDeFiltro = ({opcoes, escolhidas, onPress}: Props) => (
  <View style={styles.opcoes}>
    {opcoes.filter(isCompleta).map(({valor, texto}) => {
      // `includes` compares strictly, so a chosen '3' doesn't mark an option whose value is the
      // number 3.
      const flEscolhida = escolhidas.includes(valor);
      return (
        <Pressable
          key={valor}
          accessibilityRole="checkbox"
          aria-checked={flEscolhida}
          onPress={() => onPress(valor)}
          style={[styles.opcao, flEscolhida && styles.escolhida]}>
          <SharedTextoSpanComponent style={{color: flEscolhida ? Colors.amber : Colors.white}}>
            {texto}
          </SharedTextoSpanComponent>
        </Pressable>
      );
    })}
  </View>
);

/**
 * The border is there in both states, in the background's colour until the option is chosen, so
 * that choosing it doesn't shift the layout.
 */
const styles = StyleSheet.create({
  opcoes: {flexDirection: 'row', flexWrap: 'wrap', gap: 10},
  opcao: {
    minHeight: 48,
    justifyContent: 'center',
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: 12,
    borderWidth: 2,
    borderColor: FUNDO,
    backgroundColor: FUNDO,
  },
  escolhida: {borderColor: Colors.amber},
});
