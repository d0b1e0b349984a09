import type {Dayjs} from 'dayjs';

import type {EstagioAluno} from '../../../api/main/ambiente/estagioTypes';
import type {Coordenadas} from './registroDePresenca';

export interface LancarPresencaProps {
  estagio: EstagioAluno;
  coordenadas: Coordenadas;
  /** Loads the internships again. */
  buscarDados: () => void;
  fecharBottomSheetPai: () => void;
  /** Back to what can be done with the internship. */
  onVoltar: () => void;
}

/** What both steps of the view get. */
export interface PassoProps extends LancarPresencaProps {
  /** When the student came here, to the view or back to the app. */
  abertura: Dayjs;
  /** Where he is by now is still being found out. */
  flLocalizando: boolean;
  /** Looks the day up again, which may show another step. */
  relerDia: () => void;
}
