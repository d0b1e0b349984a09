/*
 * Reminds the student of the credentials needed on the day of the exam before the list of exam
 * bookings opens. CONFIRMAR replaces this screen with the list, so that going back from there
 * doesn't lead here again, and VOLTAR resets the navigation to HomeScreen.
 */
import {StyleSheet, useWindowDimensions, View} from 'react-native';

import {replace, reset} from '@/core/navigation/navigate';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Colors} from '@/theme/Colors';
import {readableColor} from '@/theme/readableColor';
import {useTemaService} from '@/theme/useTemaService';

/** Room for the longer label at normal text size. */
const LARGURA_DO_BOTAO = 135;

export default function IntroAgendamentoAvaliacaoDigitalScreen() {
  const {colors} = useTemaService();
  // Used for text and border drawn on the theme's surface. The filled button keeps the plain
  // Colors.cello, because its label is white.
  const cello = readableColor(Colors.cello, colors);
  // At font scale 1 the buttons need 135 each, 280 with the gap. At 1.5 they need 202.5 each, 415
  // in all, so on a narrow screen they wrap, and flexGrow then lets each fill its line.
  const largura = {flexBasis: LARGURA_DO_BOTAO * useWindowDimensions().fontScale};
  return (
    <ScreenFrame fundo={colors.surface} style={styles.centro}>
      <SharedTextoSpanComponent cor={Colors.doveGray2} style={styles.texto}>
        Olá Aluno, no dia da realização da prova, você será orientado a acessar Norvel Web,{' '}
        <SharedTextoSpanComponent style={[styles.destaque, {color: cello}]}>
          não esqueça suas credenciais de acesso ao Norvel (R.A. e senha)
        </SharedTextoSpanComponent>
        .
      </SharedTextoSpanComponent>
      <View style={styles.botoes}>
        <SharedButtonComponent
          mode="outlined"
          textColor={cello}
          onPress={() => reset('HomeScreen')}
          style={[styles.botao, styles.voltar, largura, {borderColor: cello}]}>
          VOLTAR
        </SharedButtonComponent>
        <SharedButtonComponent
          buttonColor={Colors.cello}
          textColor={Colors.white}
          onPress={() => replace('AgendamentoAvaliacaoDigitalScreen')}
          style={[styles.botao, largura]}>
          CONFIRMAR
        </SharedButtonComponent>
      </View>
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  centro: {justifyContent: 'center', gap: 20},
  texto: {lineHeight: 23, letterSpacing: 0.8},
  destaque: {fontWeight: 'bold'},
  botoes: {flexDirection: 'row', flexWrap: 'wrap', gap: 10},
  botao: {flexGrow: 1},
  voltar: {borderWidth: 1.5},
});
