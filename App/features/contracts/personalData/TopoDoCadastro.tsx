/*
 * Shows what stands above the form's fields: the title, the student's picture, the way to change
 * the password and a note on where to report wrong data. Students who have concluded the course
 * get a title that congratulates them and explains that changes go through the service desk. It
 * holds no state; its two props choose the title and go along to the service desk's screen.
 */
import {memo} from 'react';
import {StyleSheet, View} from 'react-native';

import {navigate} from '@/core/navigation/navigate';
import {SharedAvatarUsuarioLogadoComponent} from '@/shared/avatar/SharedAvatarUsuarioLogadoComponent';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SharedTextoH6Component} from '@/shared/texts/SharedTextoH6Component';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {Colors} from '@/theme/Colors';

/**
 * Exported for the placeholder too, so that the title stays in place when the form replaces it.
 */
export const TITULO = {
  dsTitulo: 'Atualize ou confirme seus dados',
  dsSubtitulo: 'O processo de emissão do diploma requer todas as informações atualizadas.',
};
/**
 * The subtitle is one string of three paragraphs, joined by line breaks.
 */
const TITULO_CONCLUIDO = {
  dsTitulo: 'Parabéns pela conclusão do seu curso de graduação!',
  dsSubtitulo: [
    'O processo de colação de grau/emissão do diploma requer que todos os seus documentos e informações estejam corretas e atualizadas. ',
    'Devido a conclusão do curso de graduação, as alterações de dados cadastrais deverão ser realizadas via Atendimento Eletrônico > Ajustes de dados Cadastrais acompanhadas de um documento que comprove essa alteração. ',
    'Qualquer dúvida procure seu polo ou encaminhe via Atendimento Eletrônico para a Secretaria Acadêmica.',
  ].join('\n'),
};

interface Props {
  flConcluido: boolean;
  flOrigemRegraAcesso: boolean;
}

/**
 * The form renders again whenever its state changes, which typing does. With two booleans as its
 * only props, `memo` can skip this part each time; a prop that is a new object or function on each
 * render would undo that. `flOrigemRegraAcesso` isn't shown but passed on to `SaeScreen`, so that
 * the screen knows where the student came from.
 */
export const TopoDoCadastro = memo(function TopoDoCadastro({flConcluido, flOrigemRegraAcesso}: Props) {
  return (
    <>
      <SharedTituloTelaComponent {...(flConcluido ? TITULO_CONCLUIDO : TITULO)} />
      <View style={styles.avatar}>
        <SharedAvatarUsuarioLogadoComponent
          size={100}
          flExibirEditarFoto
          // A press would lead to this very form.
          isPressable={false}
          style={styles.letras}
        />
      </View>
      <View style={styles.titulo}>
        <SharedTextoH6Component accessibilityRole="header">Dados Pessoais</SharedTextoH6Component>
        <SharedButtonComponent
          mode="text"
          icon="lock-reset"
          onPress={() => navigate('AtualizarSenhaScreen', {isEsconderDetalhes: true})}>
          Alterar senha
        </SharedButtonComponent>
      </View>
      <SharedTextoSpanComponent style={styles.nota}>
        Caso as informações estiverem inconsistentes, por favor, entre em contato com a secretaria acadêmica
        através do{' '}
        <SharedTextoSpanComponent
          accessibilityRole="link"
          style={styles.link}
          onPress={() => navigate('SaeScreen', {flOrigemRegraAcesso})}>
          Atendimento Eletrônico
        </SharedTextoSpanComponent>{' '}
        (opção Novo Pedido &gt; Secretaria Acadêmica - Serviços Acadêmicos).
      </SharedTextoSpanComponent>
    </>
  );
});

/**
 * `letras` colours the avatar itself, and `titulo` may wrap, so that the password button moves
 * below the heading on a narrow screen.
 */
const styles = StyleSheet.create({
  avatar: {alignItems: 'center'},
  letras: {backgroundColor: Colors.cello, color: Colors.white},
  titulo: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between'},
  nota: {marginBottom: 16},
  link: {textDecorationLine: 'underline'},
});
