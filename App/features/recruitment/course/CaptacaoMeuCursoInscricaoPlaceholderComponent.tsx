/*
 * Draws grey blocks in the rough shape of the course page while it loads. LINHAS describes the
 * rows from top to bottom, and the component turns each entry into a row of equal blocks.
 */
import {type DimensionValue, StyleSheet, View} from 'react-native';

import {LoadingArea} from '@/shared/lists/LoadingArea';
import {LoadingBlock} from '@/shared/lists/LoadingBlock';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {useTemaService} from '@/theme/useTemaService';

/**
 * Widths must leave room for the gaps, which space-between makes from the rest: three blocks of
 * 28% fill 84%, so two gaps of 8% remain.
 */
const LINHAS: [quantos: number, largura: DimensionValue, altura: number][] = [
  [2, '47%', 44],
  [2, '47%', 100],
  [1, '100%', 100],
  [1, '100%', 360],
  [3, '28%', 100],
  [1, '100%', 45],
  [1, '100%', 45],
  [1, '100%', 45],
];

/**
 * Index keys are enough here, since the rows are constant and keep their order.
 */
export function CaptacaoMeuCursoInscricaoPlaceholderComponent() {
  const {colors} = useTemaService();
  return (
    <ScreenFrame fundo={colors.surface}>
      <LoadingArea style={styles.area}>
        {LINHAS.map(([quantos, width, height], linha) => (
          <View key={linha} style={styles.linha}>
            {Array.from({length: quantos}, (_, bloco) => (
              <LoadingBlock key={bloco} style={{width, height, borderRadius: 10}} />
            ))}
          </View>
        ))}
      </LoadingArea>
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  area: {gap: 16, padding: 10},
  linha: {flexDirection: 'row', justifyContent: 'space-between'},
});
