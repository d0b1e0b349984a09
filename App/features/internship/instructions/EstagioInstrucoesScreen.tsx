import {StyleSheet, View} from 'react-native';

import type {ScreenProps} from '../../../core/navigation/routeTypes';
import {abrirEndereco} from '../../../shared/files/abrirEndereco';
import {SharedContainerListagemComponent} from '../../../shared/lists/SharedContainerListagemComponent';
import {SemConteudoComponent} from '../../../shared/lists/SemConteudoComponent';
import {Tela} from '../../../shared/screens/Tela';
import {SharedTextoCaptionComponent} from '../../../shared/texts/SharedTextoCaptionComponent';
import {SharedTextoSpanComponent} from '../../../shared/texts/SharedTextoSpanComponent';
import {SharedTituloTelaComponent} from '../../../shared/texts/SharedTituloTelaComponent';
import {instrucoes} from './instrucoes';

/** Videos and manuals for one kind of internship and course. All of them open outside the app. */
export default function EstagioInstrucoesScreen({route: {params}}: ScreenProps<'EstagioInstrucoesScreen'>) {
  const curso = instrucoes[params.tipoEstagio]?.find(({id}) => id === params.tipoCurso);
  return (
    <Tela>
      <SharedTituloTelaComponent
        dsTitulo="Instruções de Estágio"
        dsSubtitulo="Navegue abaixo e confira os Tutoriais, Trilhas e Manuais que preparamos para auxiliar você em todos os processos no Portal de Estágios EAD."
      />
      {curso ? (
        curso.menus.map(({titulo, itens}) => (
          <View key={titulo} style={styles.secao}>
            <SharedTextoSpanComponent role="heading" style={styles.titulo}>
              {titulo}
            </SharedTextoSpanComponent>
            {itens.map(item => (
              <SharedContainerListagemComponent
                key={item.titulo}
                onPress={() => void abrirEndereco(item.link)}>
                <SharedTextoCaptionComponent>{item.titulo}</SharedTextoCaptionComponent>
              </SharedContainerListagemComponent>
            ))}
          </View>
        ))
      ) : (
        <SemConteudoComponent />
      )}
    </Tela>
  );
}

const styles = StyleSheet.create({
  secao: {marginBottom: 10},
  titulo: {marginBottom: 10, fontWeight: 'bold'},
});
