import type {Codigo, DataHora, Texto} from '../../types';

/** An internship contract. A mandatory internship has a subject, a paid one has none. */
export interface EstagioAluno {
  nrContrato: Codigo;
  cdRa?: Texto;
  cdDisciplina?: Texto;
  idDisciplina?: Codigo | null;
  nmDisciplina?: Texto;
  nmAgenteIntegracao?: Texto;
  nmUnidade?: Texto;
  dtInicioContrato?: DataHora | null;
  dtFimContrato?: DataHora | null;
  nmSituacaoEstagio?: Texto;
  idTipoEstagio?: Codigo | null;
  nmTipoEstagio?: Texto;
  nmAluno?: Texto;
  /** Where the internship takes place, in decimal degrees. */
  nrLatitude?: Codigo | null;
  nrLongitude?: Codigo | null;
}

export interface EvidenciaEstagio {
  nrContrato: Codigo;
  cdUsuario: string;
  /** "Imagem", "Vídeo" or "Pdf". */
  dsTipoEvidencia: string;
  dsLink: string;
  dsComentario?: Texto;
  /** When the server has saved the evidence. The app doesn't send it. */
  dhInsert?: DataHora;
}

export interface EstagioQuestAvaliacao {
  idEstagioQuestAvaliacao: Codigo;
  nmQuestAvaliacao?: Texto;
}

/** One item of an evaluation, with the supervisor's score from 1 to 10. */
export interface EstagioQuestAvaliacaoResposta {
  dsAvaliacaoItem?: Texto;
  vlNota?: number | null;
}
