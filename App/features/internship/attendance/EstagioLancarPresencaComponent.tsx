import type {EstagioAluno} from '../../../api/main/ambiente/estagioTypes';
import {SharedTituloTelaComponent} from '../../../shared/texts/SharedTituloTelaComponent';
import type {Coordenadas} from './registroDePresenca';

export interface LancarPresencaProps {
  estagio: EstagioAluno;
  coordenadas: Coordenadas;
  buscarDados: () => void;
  fecharBottomSheetPai: () => void;
}

export const EstagioLancarPresencaComponent = (_: LancarPresencaProps) => (
  <SharedTituloTelaComponent dsTitulo="Onde você está?" />
);
