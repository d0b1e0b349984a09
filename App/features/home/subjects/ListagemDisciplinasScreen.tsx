import {ScrollView, StyleSheet, View} from 'react-native';

import {SharedTituloTelaComponent} from '../../../shared/texts/SharedTituloTelaComponent';
import {useTemaService} from '../../../theme/useTemaService';
import {SharedGridCategoriasDisciplinasComponent} from './SharedGridCategoriasDisciplinasComponent';

export default function ListagemDisciplinasScreen() {
  const {colors} = useTemaService();
  return (
    <ScrollView style={{backgroundColor: colors.background}}>
      <SharedGridCategoriasDisciplinasComponent renderHeader={cabecalho} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({cabecalho: {paddingHorizontal: 10, paddingTop: 10}});

const cabecalho = () => (
  <View style={styles.cabecalho}>
    <SharedTituloTelaComponent
      dsTitulo="Minhas disciplinas"
      dsSubtitulo="Visualize as suas disciplinas de acordo com cada categoria."
    />
  </View>
);
