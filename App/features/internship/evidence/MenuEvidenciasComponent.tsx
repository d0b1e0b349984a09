import {SharedTituloTelaComponent} from '../../../shared/texts/SharedTituloTelaComponent';
import type {PropsDaFolha} from '../sheet/propsDaFolha';

export const MenuEvidenciasComponent = (_: PropsDaFolha) => (
  <SharedTituloTelaComponent dsTitulo="Evidências de Estágio" />
);
