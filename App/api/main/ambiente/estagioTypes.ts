import type {Codigo, DataHora, Texto} from '../../types';

export interface EstagioAluno {
  nrContrato: Codigo;
  cdRa?: Texto;
  /** Only set for a mandatory internship. */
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
  /** In decimal degrees. */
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
  /** Set by the server. */
  dhInsert?: DataHora;
}

export interface EstagioQuestAvaliacao {
  idEstagioQuestAvaliacao: Codigo;
  nmQuestAvaliacao?: Texto;
}

export interface EstagioQuestAvaliacaoResposta {
  dsAvaliacaoItem?: Texto;
  /** From 1 to 10. */
  vlNota?: number | null;
}
