/*
 * Shows one topic of the track as an accordion with its subtopics as buttons. A press hands the
 * topic and the subtopic to onSubTopicoClick from the context, so this component doesn't decide
 * what opens. A topic that isn't enabled gets a lock and no subtopics.
 */
import {StyleSheet} from 'react-native';

import {isRecord, recordsOf} from '@/core/basics/recordsOf';
import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {TouchableDebounce} from '@/shared/buttons/TouchableDebounce';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import type {TopicoMostrado} from './topicosDaTrilha';
import {TrilhaProficienciaAccordionComponent} from './TrilhaProficienciaAccordionComponent';
import {useTrilhaProficiencia} from './TrilhaProficienciaContext';

export function TopicoDaTrilha({topico, flHabilitado}: TopicoMostrado) {
  const {onSubTopicoClick} = useTrilhaProficiencia();
  // idTrilhaSubTopico holds a whole record, not just an id. Entries without one are dropped,
  // because reading the name from null below would throw. flHabilitado is part of the test, so a
  // locked topic ends up with an empty list.
  const subTopicos = recordsOf(topico.trilhaProficienciaCursoTopicoSubTopico).filter(
    ({idTrilhaSubTopico}) => flHabilitado && isRecord(idTrilhaSubTopico),
  );
  return (
    <TrilhaProficienciaAccordionComponent
      dsTitulo={topico.idTrilhaTopico.nmTopico}
      flEnabled={flHabilitado}
      flBloqueada={!flHabilitado}>
      {subTopicos.map(subTopico => {
        // One question or more gives the "library" icon; an empty or missing list gives
        // "file-document".
        const {nmSubTopico, trilhaSubtopicoQuestaoList} = subTopico.idTrilhaSubTopico;
        return (
          <TouchableDebounce
            key={subTopico.id}
            style={styles.subTopico}
            onPress={() => onSubTopicoClick(topico, subTopico)}>
            <SharedIconComponent
              type="MaterialCommunityIcons"
              name={trilhaSubtopicoQuestaoList?.length ? 'library' : 'file-document'}
            />
            <SharedTextoSpanComponent style={styles.nome}>
              {String(nmSubTopico ?? '').toLowerCase()}
            </SharedTextoSpanComponent>
          </TouchableDebounce>
        );
      })}
    </TrilhaProficienciaAccordionComponent>
  );
}

const styles = StyleSheet.create({
  subTopico: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-start',
    gap: 10,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  nome: {flex: 1},
});
