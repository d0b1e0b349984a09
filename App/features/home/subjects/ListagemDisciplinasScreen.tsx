import {Tela} from '../../../shared/screens/Tela';
import {SharedTituloTelaComponent} from '../../../shared/texts/SharedTituloTelaComponent';
import {SharedGridCategoriasDisciplinasComponent} from './SharedGridCategoriasDisciplinasComponent';

export default function ListagemDisciplinasScreen() {
  return (
    <Tela>
      <SharedGridCategoriasDisciplinasComponent renderHeader={cabecalho} />
    </Tela>
  );
}

const cabecalho = () => (
  <SharedTituloTelaComponent
    dsTitulo="Minhas disciplinas"
    dsSubtitulo="Visualize as suas disciplinas de acordo com cada categoria."
  />
);
