/*
 * Lists the virtual experiments under one accordion for each subject, with a button that hands the
 * chosen experiment to the caller. The grouping is done beforehand by disciplinasDe; here the
 * order is kept as it comes.
 */
import {StyleSheet, View} from 'react-native';

import type {ExperimentoLabVirtual} from '@/api/main/ambiente/cursoTypes';
import {SharedAccordionComponent} from '@/shared/accordions/SharedAccordionComponent';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {FolhaDeLaboratorio} from './FolhaDeLaboratorio';
import type {DisciplinaComExperimentos} from './laboratorios';

interface Props {
  /**
   * Each subject's name must occur once, because it is the accordion's key; disciplinasDe sees to
   * that.
   */
  disciplinas: readonly DisciplinaComExperimentos[];
  onAcessarExperimento: (experimento: ExperimentoLabVirtual) => void;
}

/**
 * Experiments are keyed by their position within the subject. The buttons all read the same, so
 * each label adds the experiment's name, or nothing if it has none.
 */
export const ListaDeExperimentos = ({disciplinas, onAcessarExperimento}: Props) => (
  <FolhaDeLaboratorio titulo="Laboratórios Virtuais">
    <View>
      {disciplinas.map(({nmDisciplina, experimentos}) => (
        <SharedAccordionComponent key={nmDisciplina} dsTitulo={nmDisciplina}>
          {experimentos.map((experimento, posicao) => (
            <View key={posicao} style={styles.experimento}>
              <SharedTextoSpanComponent numberOfLines={2}>
                {experimento.nmExperimento}
              </SharedTextoSpanComponent>
              <SharedButtonComponent
                accessibilityLabel={`Acessar ${experimento.nmExperimento ?? ''}`}
                onPress={() => onAcessarExperimento(experimento)}>
                Acessar
              </SharedButtonComponent>
            </View>
          ))}
        </SharedAccordionComponent>
      ))}
    </View>
  </FolhaDeLaboratorio>
);

const styles = StyleSheet.create({experimento: {padding: 16, gap: 8}});
