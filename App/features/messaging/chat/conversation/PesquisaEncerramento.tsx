/*
 * Asks the student for two ratings and whether to go on with the conversation or close it. Each
 * `Questao` writes its stars into state held here, and closing passes both values to `onEncerrar`.
 * Going on discards them, since `onContinuar` receives nothing. The requests themselves are left
 * to the callbacks.
 */
import {useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';

import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {StarRating} from '@/shared/fields/StarRating';
import {readableWidth} from '@/shared/screens/readableWidth';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {Colors} from '@/theme/Colors';

const NECESSIDADES =
  'Nesta solicitação, suas necessidades foram atendidas? Dê sua nota, em uma escala onde 1 representa insatisfeito e 5 muito satisfeito:';
const ATENDIMENTO =
  'Em relação ao atendimento realizado, em uma escala onde 1 representa insatisfeito e 5 muito satisfeito, dê sua nota:';

interface Props {
  /**
   * While closing is in progress, "CONTINUAR" is disabled and the other button shows its loading
   * state, so the student can't take back a request already sent.
   */
  flFinalizando: boolean;
  onContinuar: () => void;
  /**
   * `nota` answers whether the needs were met and `nota2` rates the service; swapping them would
   * file each rating under the wrong question. A question left unanswered gives undefined.
   */
  onEncerrar: (nota?: number, nota2?: number) => void;
}

export function PesquisaEncerramento({flFinalizando, onContinuar, onEncerrar}: Props) {
  // Undefined means not rated yet, which a number such as 0 wouldn't tell apart from a rating.
  // Neither rating is required for closing.
  const [nota, setNota] = useState<number>();
  const [nota2, setNota2] = useState<number>();
  return (
    <ScrollView style={styles.faixa} contentContainerStyle={[styles.conteudo, readableWidth]}>
      <Questao texto={NECESSIDADES} nota={nota} onNotaChange={setNota} />
      <Questao texto={ATENDIMENTO} nota={nota2} onNotaChange={setNota2} />
      <View style={styles.botoes}>
        <SharedButtonComponent
          disabled={flFinalizando}
          style={styles.botao}
          buttonColor={Colors.white}
          textColor={Colors.cello}
          onPress={onContinuar}>
          CONTINUAR
        </SharedButtonComponent>
        <SharedButtonComponent
          loading={flFinalizando}
          style={styles.botao}
          buttonColor={Colors.persianRed}
          textColor={Colors.white}
          onPress={() => onEncerrar(nota, nota2)}>
          ENCERRAR ATENDIMENTO
        </SharedButtonComponent>
      </View>
    </ScrollView>
  );
}

interface QuestaoProps {
  texto: string;
  nota?: number;
  onNotaChange: (nota: number) => void;
}

/**
 * The question's text is used twice, as visible caption and as the label of the stars. The
 * remaining props go to `StarRating` unchanged, so their names must match what it expects.
 */
function Questao({texto, ...estrelas}: QuestaoProps) {
  return (
    <View style={styles.questao}>
      <SharedTextoCaptionComponent style={styles.texto}>{texto}</SharedTextoCaptionComponent>
      <View style={styles.estrelas}>
        <StarRating label={texto} {...estrelas} />
        <View style={styles.extremos}>
          <SharedTextoCaptionComponent style={styles.texto}>insatisfatório</SharedTextoCaptionComponent>
          <SharedTextoCaptionComponent style={styles.texto}>satisfatório</SharedTextoCaptionComponent>
        </View>
      </View>
    </View>
  );
}

/**
 * The survey takes at most 70% of its parent's height and scrolls beyond that, which leaves room
 * for messages even with large text. `flexGrow: 0` keeps it from filling that space when its
 * content is short.
 */
const styles = StyleSheet.create({
  // The background is light in the dark appearance, too.
  faixa: {flexGrow: 0, maxHeight: '70%', backgroundColor: Colors.linkWater},
  conteudo: {padding: 12, gap: 12},
  questao: {gap: 4},
  texto: {color: Colors.cello},
  estrelas: {alignSelf: 'center'},
  extremos: {flexDirection: 'row', justifyContent: 'space-between', gap: 12},
  botoes: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8},
  botao: {maxWidth: '100%'},
});
