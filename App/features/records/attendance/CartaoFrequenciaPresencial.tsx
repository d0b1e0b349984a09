/*
 * Turns one on-campus subject into a pressable card. The raw record goes through the helpers of
 * frequencia, which settle missing numbers and names, and each result is shown as a label over a
 * value. The card sizes itself from the window and the device type, while the parent decides what
 * a press does.
 */
import {StyleSheet, useWindowDimensions, View} from 'react-native';

import type {FrequenciaPresencialDisciplina} from '@/api/main/lyceum/notasTypes';
import {device} from '@/core/platform/phone/device';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {SharedTextoH6Component} from '@/shared/texts/SharedTextoH6Component';
import {aulasDadas, faltas, nomeDaDisciplina} from './frequencia';

interface Props {
  disciplina: FrequenciaPresencialDisciplina;
  onPress: () => void;
}

export function CartaoFrequenciaPresencial({disciplina, onPress}: Props) {
  const {height} = useWindowDimensions();
  // On a tablet a 31% basis leaves room for three cards in a wrapping row, gaps included; a phone
  // card takes the full width. With a window 800 high, the minimum height is 250 on a tablet and
  // 400 on a phone.
  const {isTablet} = device.facts();
  // Undefined when the planned number is zero, missing or not numeric, and the row is then left
  // out.
  const aulas = aulasDadas(disciplina);
  return (
    <SharedContainerListagemComponent
      onPress={onPress}
      containerStyle={styles.conteudo}
      mainContainerStyle={
        isTablet ? {flexBasis: '31%', minHeight: height / 3.2} : {flexBasis: '100%', minHeight: height / 2}
      }>
      <SharedTextoH6Component>{nomeDaDisciplina(disciplina.NOME_DISCIPLINA)}</SharedTextoH6Component>
      <Item rotulo="Ano/semestre" valor={`${disciplina.ANO ?? ''}/${disciplina.SEMESTRE ?? ''}`} />
      <Item rotulo="Faltas permitidas/computadas" valor={faltas(disciplina)} />
      {aulas && <Item rotulo="Aulas aplicadas/total" valor={aulas} />}
      <Item rotulo="Docente" valor={disciplina.NOME_DOCENTE} />
    </SharedContainerListagemComponent>
  );
}

/**
 * The label is drawn even when the value is null or undefined, so a card keeps its rows.
 */
const Item = ({rotulo, valor}: {rotulo: string; valor?: string | null}) => (
  <View>
    <SharedTextoCaptionComponent>{rotulo}</SharedTextoCaptionComponent>
    <SharedTextoBody1Component>{valor}</SharedTextoBody1Component>
  </View>
);

const styles = StyleSheet.create({conteudo: {flexGrow: 1, gap: 10}});
