/*
 * Shows one lab as a picture button, with the title in its place while there is no picture. A
 * disabled card stays visible but faded, and takes no press.
 */
import {StyleSheet, TouchableOpacity} from 'react-native';

import {SharedTextoH5Component} from '@/shared/texts/SharedTextoH5Component';
import {useTemaService} from '@/theme/useTemaService';
import {Figura} from './Figura';
import type {CardLaboratorio} from './laboratorios';

interface Props {
  /**
   * Whether the card can be pressed is worked out by cartoesDe and isn't part of the lab's fixed
   * data.
   */
  card: CardLaboratorio & {flHabilitado: boolean};
  onPress: () => void;
}

/** The picture contains the lab's name. */
export function LaboratoriosCardComponent({card: {titulo, imagem, flHabilitado}, onPress}: Props) {
  // The title's colours follow the theme, so they are set at render and not in the fixed styles
  // below.
  const {colors} = useTemaService();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={titulo}
      disabled={!flHabilitado}
      activeOpacity={0.8}
      onPress={onPress}
      style={[styles.card, !flHabilitado && styles.desabilitado]}>
      <Figura
        dsUrl={imagem}
        substituto={
          <SharedTextoH5Component
            textAlign="center"
            style={[styles.titulo, {backgroundColor: colors.surface, color: colors.onSurface}]}>
            {titulo}
          </SharedTextoH5Component>
        }
      />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: {minHeight: 48, marginBottom: 12, borderRadius: 12, overflow: 'hidden'},
  desabilitado: {opacity: 0.4},
  titulo: {padding: 20},
});
