import type {Codigo, DataHora} from '../../types';

export interface Banner {
  /** The name under which the server for uploaded files stores the picture. */
  dsImagemApp?: string | null;
  dsLink?: string | null;
}

export interface AvisoPaginaInicial {
  idMensagem: Codigo;
  titulo?: string | null;
  linkImagem?: string | null;
  linkImagemApp?: string | null;
  linkDirecionar?: string | null;
}

export interface AcessoInternetPatrocinada {
  flInternet?: boolean;
  dsMensagem?: string | null;
}

/** A student's answer to the satisfaction survey that can appear before the home screen. */
export interface RespostaQuizNps {
  /**
   * The score that the student has chosen. It is a number or a text, exactly as in the list of scores that the server
   * sent.
   */
  nrNota?: number | string;
  dsOpcaoSelecionada?: boolean;
  dsMotivoNota?: string;
  cdQuestionario: string;
  dsOrigemConsulta: 'APP_NORVEL';
}

export interface ReporteErro {
  cdAluno?: string | null;
  dsAlunoErro: string;
  dsDispositivo: string;
  nmAluno?: string | null;
  nmCurso?: string | null;
  dsEmail?: string | null;
  /** Always has one element: the screenshot in Base64, or null if the student attached none. */
  arquivos: (string | null)[];
}

/**
 * The student's acceptance of something, such as the name that will stand on the diploma. `nmAceite` tells what was
 * accepted.
 */
export interface Aceite {
  cdUsuario?: string;
  nmUsuario?: string;
  nmAceite?: string;
  dhInsert?: DataHora | null;
}
