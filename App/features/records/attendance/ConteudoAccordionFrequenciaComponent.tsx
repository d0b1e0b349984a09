/*
 * Shows online attendance as one block per term, each with a heading and a sideways-scrolling row
 * of cards. The rows arrive unsorted; agruparFrequencia puts them in order and gives each term a
 * single group. A press hands the complete row back to the parent, which needs its code for the
 * detail.
 */
import {ScrollView, StyleSheet, useWindowDimensions, View} from 'react-native';

import type {FrequenciaEad} from '@/api/main/lyceum/notasTypes';
import {device} from '@/core/platform/phone/device';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {SharedTextoH6Component} from '@/shared/texts/SharedTextoH6Component';
import {agruparFrequencia, nomeDaDisciplina} from './frequencia';

interface Props {
  linhas: FrequenciaEad[];
  onPress: (linha: FrequenciaEad) => void;
}

export function ConteudoAccordionFrequenciaComponent({linhas, onPress}: Props) {
  const {width, height} = useWindowDimensions();
  // Sizes follow the current window, so they are worked out on each render and not in the
  // stylesheet. A phone window of 400 by 800 gives cards 200 wide and at least 160 high, so about
  // two fit side by side.
  const cartao = device.facts().isTablet
    ? {width: width / 4, minHeight: height / 6}
    : {width: width / 2, minHeight: height / 5};
  // A title can serve as the key because grouping yields each title once. Inside a group the
  // position is the key, since rows may repeat a subject. A missing attended count shows as 0,
  // while a total that is missing or 0 hides its line.
  return agruparFrequencia(linhas).map(({title, data}) => (
    <View key={title} style={styles.grupo}>
      <SharedTextoH6Component role="heading">{title}</SharedTextoH6Component>
      <ScrollView horizontal contentContainerStyle={styles.linha}>
        {data.map((linha, posicao) => (
          <SharedContainerListagemComponent
            key={posicao}
            mainContainerStyle={[cartao, styles.cartao]}
            onPress={() => onPress(linha)}>
            <SharedTextoBody1Component style={styles.nome}>
              {nomeDaDisciplina(linha.NM_DISCIPLINA)}
            </SharedTextoBody1Component>
            <Numero rotulo="Aulas assistidas" valor={linha.QTDE_ASSISTIDO ?? 0} />
            {Number(linha.QTDE_AULA) > 0 && <Numero rotulo="Total" valor={linha.QTDE_AULA} />}
          </SharedContainerListagemComponent>
        ))}
      </ScrollView>
    </View>
  ));
}

/**
 * Keeps each number right-aligned under its caption.
 */
const Numero = ({rotulo, valor}: {rotulo: string; valor?: number | null}) => (
  <View style={styles.numero}>
    <SharedTextoCaptionComponent>{rotulo}</SharedTextoCaptionComponent>
    <SharedTextoBody1Component textAlign="right">{valor}</SharedTextoBody1Component>
  </View>
);

const styles = StyleSheet.create({
  grupo: {paddingHorizontal: 10, paddingTop: 10, gap: 10},
  linha: {gap: 10},
  cartao: {justifyContent: 'flex-start'},
  nome: {fontWeight: 'bold', marginBottom: 8},
  numero: {marginTop: 4},
});
