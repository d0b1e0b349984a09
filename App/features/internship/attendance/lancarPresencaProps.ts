import type {Dayjs} from 'dayjs';

import type {EstagioAluno} from '@/api/main/ambiente/estagioTypes';
import type {Coordenadas} from './registroDePresenca';

export interface LancarPresencaProps {
  estagio: EstagioAluno;
  coordenadas: Coordenadas;
  /** Loads the internships again. */
  buscarDados: () => void;
  fecharBottomSheetPai: () => void;
  onVoltar: () => void;
}

export interface PassoProps extends LancarPresencaProps {
  /** When the student opened this view, or last came back to it after a while. */
  abertura: Dayjs;
  flLocalizando: boolean;
  relerDia: () => void;
}
