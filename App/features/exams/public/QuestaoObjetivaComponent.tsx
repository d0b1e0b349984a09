import {StyleSheet, View} from 'react-native';

import {TouchableChoice} from '@/shared/buttons/TouchableChoice';
import {HtmlView} from '@/shared/html/HtmlView';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Colors} from '@/theme/Colors';
import {readableColor} from '@/theme/readableColor';
import {useTemaService} from '@/theme/useTemaService';

interface Props {
  dsEnunciado?: string | null;
  alternativas: readonly {dsAlternativa?: string | null}[];
  /** -1 if none is chosen. */
  posicaoEscolhida: number;
  onEscolher: (posicao: number) => void;
}

const letra = (posicao: number) => String.fromCharCode(65 + posicao);

export function QuestaoObjetivaComponent({dsEnunciado, alternativas, posicaoEscolhida, onEscolher}: Props) {
  const {colors} = useTemaService();
  return (
    <>
      {/* Without this box the text would stretch over all the free height of the screen. */}
      <View>
        <HtmlView html={dsEnunciado} />
      </View>
      <View role="radiogroup" style={styles.alternativas}>
        {alternativas.map(({dsAlternativa}, posicao) => {
          const checked = posicao === posicaoEscolhida;
          const escolhida = [styles.escolhida, {borderColor: readableColor(Colors.cello, colors)}];
          return (
            <View
              key={posicao}
              style={[styles.alternativa, {backgroundColor: colors.surface}, checked && escolhida]}>
              <TouchableChoice
                accessibilityRole="radio"
                checked={checked}
                onPress={() => onEscolher(posicao)}
                mark={null}
                style={styles.linha}>
                <SharedTextoSpanComponent style={styles.letra}>{letra(posicao)}. </SharedTextoSpanComponent>
                <HtmlView html={dsAlternativa} />
              </TouchableChoice>
            </View>
          );
        })}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  alternativas: {gap: 10, marginVertical: 10},
  // Border and padding add up to the same width, so that nothing moves when an option is chosen.
  alternativa: {borderWidth: 1, borderColor: Colors.gray, borderRadius: 5, padding: 6},
  escolhida: {borderWidth: 3, padding: 4},
  // High enough to be tapped easily with a single line, which stays in the middle.
  linha: {alignItems: 'baseline', paddingVertical: 9},
  letra: {fontWeight: 'bold', lineHeight: 30},
});
