/*
 * Draws one enrolment as a card that can be pressed: a coloured label for the kind of course, the
 * name of the course and three rows of details. The raw centre, date and course code go through
 * their own formatters first, which also accept missing values.
 */
import {StyleSheet, View} from 'react-native';

import type {InscricaoCaptacao} from '@/api/gateway/candidatoTypes';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Colors} from '@/theme/Colors';
import {formatYYYYDDMMStringtoDDMMYYYY} from '../formatYYYYDDMMStringtoDDMMYYYY';
import {nomeDoPolo} from './nomeDoPolo';
import {tipoDoCurso} from './tipoDoCurso';

interface Props {
  inscricao: InscricaoCaptacao;
  onPress: () => void;
}

export function CartaoDaInscricao({inscricao, onPress}: Props) {
  // Each pair is a label and its value. The label is the React key of its row as well, so two rows
  // must not share one.
  const dados = [
    ['Polo:', nomeDoPolo(inscricao.nomePolo)],
    ['Data de Inscrição:', formatYYYYDDMMStringtoDDMMYYYY(inscricao.dtInscricao)],
    ['Nº da Inscrição:', inscricao.cdCandidato],
  ];
  return (
    <SharedContainerListagemComponent
      flAllBorder
      borderColor={Colors.silverChalice2}
      containerStyle={styles.cartao}
      onPress={onPress}>
      <Etiqueta {...tipoDoCurso(inscricao.cdCurso)} />
      <SharedTextoSpanComponent style={styles.negrito}>{inscricao.nmCurso}</SharedTextoSpanComponent>
      {dados.map(([rotulo, valor]) => (
        <SharedTextoSpanComponent key={rotulo}>
          <SharedTextoSpanComponent style={styles.negrito}>{rotulo}</SharedTextoSpanComponent> {valor}
        </SharedTextoSpanComponent>
      ))}
    </SharedContainerListagemComponent>
  );
}

/**
 * Takes the result of `tipoDoCurso` as its props. An unknown course code gives an empty text, and
 * the minimum sizes then leave an empty pill of 60 by 26. `styles.amarela` must come second,
 * because the later style wins over the first background colour.
 */
const Etiqueta = ({dsTipo, flAmarelo}: ReturnType<typeof tipoDoCurso>) => (
  <View style={[styles.etiqueta, flAmarelo && styles.amarela]}>
    <SharedTextoSpanComponent style={styles.tipo}>{dsTipo}</SharedTextoSpanComponent>
  </View>
);

const styles = StyleSheet.create({
  cartao: {gap: 6},
  negrito: {fontWeight: 'bold'},
  etiqueta: {
    alignSelf: 'flex-start',
    minWidth: 60,
    minHeight: 26,
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 20,
    backgroundColor: Colors.robinEggBlue,
  },
  amarela: {backgroundColor: '#FFD95C'},
  tipo: {color: Colors.midnight},
});
