import type {Dayjs} from 'dayjs';

import type {EstagioAluno} from '@/api/main/ambiente/estagioTypes';
import type {Coordenadas} from './registroDePresenca';

export interface LancarPresencaProps {
  estagio: EstagioAluno;
  coordenadas: Coordenadas;
  /** Loads the internships again. */
  buscarDados: () => void;
  fecharBottomSheetPai: () => void;
  /** Leads back to the menu of the internship. */
  onVoltar: () => void;
}

/** The properties of the two forms with which the student clocks in and out. */
export interface PassoProps extends LancarPresencaProps {
  /** When the student opened the view for clocking in and out, or came back to the app while it was open. */
  abertura: Dayjs;
  /** Whether the app is still waiting for the phone's present position. */
  flLocalizando: boolean;
  /**
   * Loads the student's attendance of the day again. If the attendance has changed, the student sees the form for the
   * next step.
   */
  relerDia: () => void;
}
