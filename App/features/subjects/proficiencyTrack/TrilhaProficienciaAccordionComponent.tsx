import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';

import {CustomAccordionComponent} from '../../../shared/accordions/CustomAccordionComponent';
import {Colors} from '../../../theme/Colors';
import {corLegivel} from '../../../theme/corLegivel';
import {Fonts} from '../../../theme/Fonts';
import {useTemaService} from '../../../theme/useTemaService';

interface Props {
  dsTitulo?: string | null;
  /** A darker title. */
  flEnabled?: boolean;
  flExpanded?: boolean;
  children: ReactNode;
}

/** A section of the track: a topic, or what a subtopic holds. */
export function TrilhaProficienciaAccordionComponent({dsTitulo, flEnabled, flExpanded, children}: Props) {
  const {colors} = useTemaService();
  const color = flEnabled ? corLegivel(Colors.tundora, colors) : Colors.gray;
  return (
    <CustomAccordionComponent
      isStatic
      titulo={dsTitulo ?? ''}
      style={{backgroundColor: colors.surface}}
      titleStyle={[styles.titulo, {color}]}
      expanded={flExpanded}
      renderAccordionContent={() => children}
    />
  );
}

const styles = StyleSheet.create({titulo: {fontWeight: 'bold', ...Fonts.style.tiny}});
