/*
 * Gives the accordions of the proficiency track a common look, with a bold title and an optional
 * lock on the left. The colour and the lock depend on separate props, so a caller has to keep the
 * two consistent.
 */
import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';

import {CustomAccordionComponent} from '@/shared/accordions/CustomAccordionComponent';
import {LockIcon} from '@/shared/buttons/LockIcon';
import {Colors} from '@/theme/Colors';
import {Fonts} from '@/theme/Fonts';

interface Props {
  dsTitulo?: string | null;
  /** Only shows the title in a darker colour. */
  flEnabled?: boolean;
  /**
   * Adds the lock and changes nothing else that is passed to the accordion.
   */
  flBloqueada?: boolean;
  /**
   * If left out, undefined is passed on and CustomAccordionComponent decides.
   */
  flExpanded?: boolean;
  children: ReactNode;
}

export const TrilhaProficienciaAccordionComponent = ({
  dsTitulo,
  flEnabled,
  flBloqueada,
  flExpanded,
  children,
}: Props) => (
  <CustomAccordionComponent
    isStatic
    titulo={dsTitulo ?? ''}
    renderLeft={flBloqueada ? () => <LockIcon color={Colors.charcoal} isInButton /> : undefined}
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
