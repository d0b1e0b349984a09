import type {EstagioAluno} from '../../../api/main/ambiente/estagioTypes';
import type {Coordenadas} from './registroDePresenca';

export interface LancarPresencaProps {
  estagio: EstagioAluno;
  coordenadas: Coordenadas;
  /** Loads the internships again. */
  buscarDados: () => void;
  fecharBottomSheetPai: () => void;
}
