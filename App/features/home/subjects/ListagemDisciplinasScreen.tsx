/*
 * Frames the grid of subject categories as a full screen and passes it the title as a header.
 */
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {SharedGridCategoriasDisciplinasComponent} from './SharedGridCategoriasDisciplinasComponent';

export default function ListagemDisciplinasScreen() {
  return (
    <ScreenFrame>
      <SharedGridCategoriasDisciplinasComponent renderHeader={cabecalho} />
    </ScreenFrame>
  );
}

/**
 * Defined once outside the component, so the grid receives the same function on each render.
 */
const cabecalho = () => (
  <SharedTituloTelaComponent
    dsTitulo="Minhas disciplinas"
    dsSubtitulo="Visualize as suas disciplinas de acordo com cada categoria."
  />
);
