/*
 * Shows the course, the place of study and the data of an application, followed by a fixed
 * invitation to go through the steps. `EtapaDaTimeline` uses it for the INTRO step, which gets no
 * title of its own, so the course name serves as the header.
 */
import {StyleSheet, View} from 'react-native';

import type {InscricaoCaptacao} from '@/api/gateway/candidatoTypes';
import {capitalize, sentenceCase} from '@/core/texts/names';
import {SharedTextoH6Component} from '@/shared/texts/SharedTextoH6Component';
import {Colors} from '@/theme/Colors';
import {formatYYYYDDMMStringtoDDMMYYYY} from '../formatYYYYDDMMStringtoDDMMYYYY';
import {TextoDaEtapa} from './TextoDaEtapa';

export const DadosDaInscricao = ({inscricao}: {inscricao: InscricaoCaptacao}) => (
  <>
    <SharedTextoH6Component accessibilityRole="header" style={styles.curso}>
      {sentenceCase(inscricao.nmCurso)}
    </SharedTextoH6Component>
    <TextoDaEtapa>Polo: {inscricao.nomePolo}</TextoDaEtapa>
    <View style={styles.dados}>
      <TextoDaEtapa>Data de Inscrição: {formatYYYYDDMMStringtoDDMMYYYY(inscricao.dtInscricao)}</TextoDaEtapa>
      <TextoDaEtapa>N° da Inscrição: {inscricao.cdCandidato}</TextoDaEtapa>
      <TextoDaEtapa>Modalidade: {capitalize(inscricao.tipoIngresso, true)}</TextoDaEtapa>
    </View>
    <TextoDaEtapa>
      Siga o passo a passo abaixo. Falta pouco para você finalizar a sua Matrícula e começar a estudar na
      Drovenalia. =).
    </TextoDaEtapa>
  </>
);

/**
 * The course name isn't a `TextoDaEtapa`, so it needs its white colour set here.
 */
const styles = StyleSheet.create({
  curso: {color: Colors.white, fontWeight: 'bold'},
  dados: {paddingLeft: 16, gap: 4},
});
