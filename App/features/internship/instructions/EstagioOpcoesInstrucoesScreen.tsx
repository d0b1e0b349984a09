/*
 * Lets the student choose a kind of internship with a toggle and then a course, and opens the
 * instructions for that pair. The toggle's index selects the kind through `ABAS`, and the list
 * comes straight from `instrucoes`, so a course added there appears here without further changes.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {navigate} from '@/core/navigation/navigate';
import {SharedToggleComponent} from '@/shared/buttons/SharedToggleComponent';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {instrucoes, type TipoEstagio} from './instrucoes';

/**
 * The order must follow the toggle's labels: index 0 is the primary one, "Obrigatório", and index
 * 1 the secondary one. Swapping them would list the wrong courses under each label.
 */
const ABAS: readonly TipoEstagio[] = ['obrigatorio', 'naoObrigatorio'];

export default function EstagioOpcoesInstrucoesScreen() {
  // Starts at 0, so the mandatory courses are listed before the toggle is touched.
  const [indexAbaAtiva, setIndexAbaAtiva] = useState(0);
  // The index must stay within `ABAS`; for any other the kind would be undefined, and reading its
  // courses below would throw.
  const tipoEstagio = ABAS[indexAbaAtiva];
  return (
    <ScreenFrame>
      <SharedTituloTelaComponent
        dsTitulo="Instruções"
        dsSubtitulo="Aqui você encontrará informações mais detalhadas sobre o Estágio Obrigatório e o Estágio Não-obrigatório, com tutoriais, trilhas de aprendizagem e manuais. Navegue por mais esta experiência que preparamos para você e, se precisar, conte conosco."
      />
      <SharedToggleComponent
        dsLabelPrimario="Obrigatório"
        dsLabelSecundario="Não Obrigatório"
        onChange={setIndexAbaAtiva}
      />
      <View style={styles.lista}>
        {instrucoes[tipoEstagio].map(({id: tipoCurso, titulo}) => (
          <SharedContainerListagemComponent
            key={tipoCurso}
            onPress={() => navigate('EstagioInstrucoesScreen', {tipoEstagio, tipoCurso})}>
            <SharedTextoSpanComponent>{titulo}</SharedTextoSpanComponent>
          </SharedContainerListagemComponent>
        ))}
      </View>
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({lista: {marginTop: 20}});
