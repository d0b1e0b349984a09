import {BotaoBarra} from '../../../navigation/bar/BotaoBarra';
import {useTemaService} from '../../../theme/useTemaService';

/** The app bar's arrows to the questions beside this one. */
export function SetasDaQuestao({onPress}: {onPress: (sentido: -1 | 1) => void}) {
  const {colors} = useTemaService();
  return (
    <>
      <BotaoBarra
        flAoTocar
        icon="arrow-left-thick"
        label="Questão anterior"
        color={colors.onSurface}
        onPress={() => onPress(-1)}
      />
      <BotaoBarra
        flAoTocar
        icon="arrow-right-thick"
        label="Próxima questão"
        color={colors.onSurface}
        onPress={() => onPress(1)}
      />
    </>
  );
}
