import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';

import {CustomAccordionComponent} from '../../../shared/accordions/CustomAccordionComponent';
import {Colors} from '../../../theme/Colors';
import {Fonts} from '../../../theme/Fonts';

interface Props {
  dsTitulo?: string | null;
  /** A darker title. */
  flEnabled?: boolean;
  flExpanded?: boolean;
  children: ReactNode;
}

/** A section of the track: a topic, or what a subtopic holds. */
export const TrilhaProficienciaAccordionComponent = ({dsTitulo, flEnabled, flExpanded, children}: Props) => (
  <CustomAccordionComponent
    isStatic
    titulo={dsTitulo ?? ''}
    titleStyle={[styles.titulo, flEnabled && styles.aberto]}
    titleNumberOfLines={0}
    expanded={flExpanded}
    renderAccordionContent={() => children}
  />
);

const styles = StyleSheet.create({
  titulo: {color: Colors.charcoal, fontWeight: 'bold', ...Fonts.size.set(14)},
  aberto: {color: Colors.tundora},
});
