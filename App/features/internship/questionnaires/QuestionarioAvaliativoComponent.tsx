import {SharedTituloTelaComponent} from '../../../shared/texts/SharedTituloTelaComponent';
import type {PropsDaFolha} from '../sheet/propsDaFolha';

export const QuestionarioAvaliativoComponent = (_: PropsDaFolha) => (
  <SharedTituloTelaComponent dsTitulo="Questionário Avaliativo" />
);
