/*
 * Draws the two arrows for moving between questions. They report just a direction, -1 for the
 * previous and 1 for the next, and leave it to `onPress` to find the question that is meant.
 */
import {BarButton} from '@/navigation/bar/BarButton';
import {useTemaService} from '@/theme/useTemaService';

export function SetasDaQuestao({onPress}: {onPress: (sentido: -1 | 1) => void}) {
  const {colors} = useTemaService();
  return (
    <>
      <BarButton
        actsOnTouch
        icon="arrow-left-thick"
        label="Questão anterior"
        color={colors.onSurface}
        onPress={() => onPress(-1)}
      />
      <BarButton
        actsOnTouch
        icon="arrow-right-thick"
        label="Próxima questão"
        color={colors.onSurface}
        onPress={() => onPress(1)}
      />
    </>
  );
}
