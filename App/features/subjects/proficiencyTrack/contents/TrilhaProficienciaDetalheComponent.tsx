/*
 * Content of the sheet that opens for a subtopic, taken from the context of the track. It renders
 * nothing until a subtopic has been picked.
 */
import {StyleSheet, View} from 'react-native';

import type {BottomSheetContentProps} from '@/shared/sheets/SharedBottomSheetComponent';
import {useTrilhaProficiencia} from '../TrilhaProficienciaContext';
import {TrilhaProficienciaConteudoQuestaoComponent} from './TrilhaProficienciaConteudoQuestaoComponent';
import {TrilhaProficienciaConteudoTextoVideoComponent} from './TrilhaProficienciaConteudoTextoVideoComponent';

export function TrilhaProficienciaDetalheComponent({toastRef}: BottomSheetContentProps) {
  const {subTopico} = useTrilhaProficiencia();
  if (!subTopico) return null;
  // Only one component is chosen because the one for texts and videos also draws the questions
  // below its items. A missing or empty list leads straight to the questions.
  const Conteudo = subTopico.idTrilhaSubTopico.trilhaTextoVideoList?.length
    ? TrilhaProficienciaConteudoTextoVideoComponent
    : TrilhaProficienciaConteudoQuestaoComponent;
  return (
    <View style={styles.conteudo}>
      <Conteudo subTopico={subTopico} toastRef={toastRef} />
    </View>
  );
}

const styles = StyleSheet.create({conteudo: {padding: 10}});
