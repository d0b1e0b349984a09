/*
 * Shows the instructions for one kind of internship and one course, as sections of items that open
 * a link. The route brings only two keys, and the texts and links are looked up in `instrucoes`.
 * When the lookup finds nothing, the screen shows the empty state instead.
 */
import {StyleSheet, View} from 'react-native';

import type {ScreenProps} from '@/core/navigation/routeTypes';
import {openAddress} from '@/shared/files/openAddress';
import {SemConteudoComponent} from '@/shared/lists/SemConteudoComponent';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {instrucoes} from './instrucoes';

export default function EstagioInstrucoesScreen({route: {params}}: ScreenProps<'EstagioInstrucoesScreen'>) {
  // An id is unique only within its kind, so both params are needed: 1 exists under both kinds.
  // With "obrigatorio" and 2 the course is "Licenciatura"; with "naoObrigatorio" and 2 nothing is
  // found. The comparison is strict, so `tipoCurso` must arrive as a number. An unknown kind gives
  // undefined rather than an error. Below, titles serve as React keys, so they must differ among a
  // course's sections and among the items of one section.
  const curso = instrucoes[params.tipoEstagio]?.find(({id}) => id === params.tipoCurso);
  return (
    <ScreenFrame>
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
              <SharedContainerListagemComponent key={item.titulo} onPress={() => void openAddress(item.link)}>
                <SharedTextoCaptionComponent>{item.titulo}</SharedTextoCaptionComponent>
              </SharedContainerListagemComponent>
            ))}
          </View>
        ))
      ) : (
        <SemConteudoComponent />
      )}
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  secao: {marginBottom: 10},
  titulo: {marginBottom: 10, fontWeight: 'bold'},
});
