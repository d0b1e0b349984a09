import {ScrollView, StyleSheet} from 'react-native';

import {SharedTituloTelaComponent} from '../../../shared/texts/SharedTituloTelaComponent';
import {useTemaService} from '../../../theme/useTemaService';
import {SharedGridCategoriasDisciplinasComponent} from './SharedGridCategoriasDisciplinasComponent';

export default function ListagemDisciplinasScreen() {
  const {colors} = useTemaService();
  return (
    <ScrollView style={{backgroundColor: colors.background}} contentContainerStyle={styles.conteudo}>
      <SharedGridCategoriasDisciplinasComponent renderHeader={cabecalho} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({conteudo: {padding: 10}});

const cabecalho = () => (
  <SharedTituloTelaComponent
    dsTitulo="Minhas disciplinas"
    dsSubtitulo="Visualize as suas disciplinas de acordo com cada categoria."
  />
);
