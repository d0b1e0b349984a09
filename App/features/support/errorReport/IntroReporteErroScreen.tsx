/*
 * Explains what the error report is for before the student reaches the form, and offers other ways
 * out. Confirming replaces this screen with the form, so going back from there skips the
 * explanation; “Voltar” resets the navigation to the home screen, and the link in the text opens
 * the message list on top of this screen.
 */
import {StyleSheet} from 'react-native';

import {navigate, replace, reset} from '@/core/navigation/navigate';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';

export default function IntroReporteErroScreen() {
  return (
    <ScreenFrame style={styles.conteudo}>
      <SharedTituloTelaComponent dsTitulo="Reportar erro" flAdicionarPadding={false} />
      <SharedTextoBody1Component>
        Olá Aluno, esse canal é exclusivo para reportar erros relacionados ao funcionamento do aplicativo
        (travamentos, mensagens inesperadas, erros visuais, aplicativo fechando). Adicionar o print do erro
        nos ajudará na análise.
      </SharedTextoBody1Component>
      <SharedTextoBody1Component>
        Para outras dúvidas e dificuldades, utilize os canais: ATENDIMENTO ELETRÔNICO e{' '}
        <SharedTextoBody1Component
          role="link"
          style={styles.link}
          onPress={() => navigate('MensageriaListagemScreen')}>
          {'FALE COM MEDIADOR '}
        </SharedTextoBody1Component>
        (Pedagógico). Deseja prosseguir?
      </SharedTextoBody1Component>
      <SharedButtonComponent mode="outlined" onPress={() => reset('HomeScreen')}>
        Voltar
      </SharedButtonComponent>
      <SharedButtonComponent onPress={() => replace('ReporteErroScreen')}>Confirmar</SharedButtonComponent>
    </ScreenFrame>
  );
}

/**
 * The link is a text nested in the paragraph, so it flows with the sentence and needs the
 * underline to stand out from it.
 */
const styles = StyleSheet.create({
  conteudo: {gap: 15},
  link: {textDecorationLine: 'underline'},
});
