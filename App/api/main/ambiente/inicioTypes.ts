import type {Codigo, DataHora} from '../../types';

export interface Banner {
  /** The hash of the stored picture, not its address. */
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

export interface RespostaQuizNps {
  /** A number or a text, exactly as in the server's list of scores. */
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
  /** Always one element: the screenshot in Base64, or null. */
  arquivos: (string | null)[];
}

export interface Aceite {
  cdUsuario?: string;
  nmUsuario?: string;
  nmAceite?: string;
  dhInsert?: DataHora | null;
}
