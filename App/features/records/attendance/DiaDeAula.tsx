/*
 * Lays out one teaching day: its date and term, what the teacher wrote, a presence line for each
 * class given, and the teaching plan if there is one. The presence lines come from presencas,
 * whose order gives the class numbers. Text fields that are null or undefined become empty
 * strings, so the words null and undefined never get into those sentences.
 */
import {StyleSheet, View} from 'react-native';

import type {FrequenciaPresencialAula} from '@/api/main/lyceum/notasTypes';
import {recordsOf} from '@/core/basics/recordsOf';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {Colors} from '@/theme/Colors';
import {presencas} from './frequencia';

/**
 * With AULAS_DADAS 3 and an F only in AULA2, presencas gives true, false, true: the table reads
 * Aula 1 Compareceu, Aula 2 Faltou, Aula 3 Compareceu. The index starts at 0, hence the i + 1 in
 * the label.
 */
export function DiaDeAula({dia}: {dia: FrequenciaPresencialAula}) {
  // An empty plan removes the whole section, heading included. An entry without CONTEUDO still
  // gets its line, with just the dash.
  const plano = recordsOf(dia.PLANO_ENSINO);
  return (
    <SharedContainerListagemComponent containerStyle={styles.dia}>
      <SharedTextoBody1Component textAlign="center" style={styles.forte}>
        {`Aula do ${dia.BIMESTRE ?? ''}  ministrada no dia ${dia.DTF_FREQUENCIA ?? ''}`}
      </SharedTextoBody1Component>
      <SharedTextoBody1Component>{`Escrito pelo docente: ${dia.CONTEUDO ?? ''}`}</SharedTextoBody1Component>
      <View>
        <View style={styles.linha}>
          <SharedTextoBody1Component style={styles.forte}>Aula</SharedTextoBody1Component>
          <SharedTextoBody1Component style={styles.forte}>Presença</SharedTextoBody1Component>
        </View>
        {presencas(dia).map((presente, i) => (
          <View key={i} style={[styles.linha, styles.regua]}>
            <SharedTextoBody1Component>{`Aula ${i + 1}`}</SharedTextoBody1Component>
            <SharedTextoBody1Component cor={presente ? Colors.apple : Colors.fire}>
              {presente ? 'Compareceu' : 'Faltou'}
            </SharedTextoBody1Component>
          </View>
        ))}
      </View>
      {plano.length > 0 && (
        <View>
          <SharedTextoBody1Component style={styles.forte}>Plano de Ensino</SharedTextoBody1Component>
          {plano.map(({CONTEUDO}, i) => (
            <SharedTextoBody1Component key={i}>{`- ${CONTEUDO ?? ''}`}</SharedTextoBody1Component>
          ))}
        </View>
      )}
      <SharedTextoBody1Component textAlign="right">{`Docente: ${dia.NOME_COMPL ?? ''}`}</SharedTextoBody1Component>
    </SharedContainerListagemComponent>
  );
}

/**
 * The rule is a border on top of each class line, so it also separates the first class from the
 * column headings.
 */
const styles = StyleSheet.create({
  dia: {gap: 12},
  forte: {fontWeight: 'bold'},
  linha: {flexDirection: 'row', justifyContent: 'space-between', paddingVertical: 6},
  regua: {borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: Colors.silverChalice2},
});
