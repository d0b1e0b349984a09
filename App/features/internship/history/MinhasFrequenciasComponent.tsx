import {SharedTituloTelaComponent} from '../../../shared/texts/SharedTituloTelaComponent';
import type {PropsDaFolha} from '../sheet/propsDaFolha';

export const MinhasFrequenciasComponent = (_: PropsDaFolha) => (
  <SharedTituloTelaComponent dsTitulo="Minhas Frequências" />
);
