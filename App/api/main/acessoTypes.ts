/** One of a person's accounts. A person has an account for each course. */
export interface PerfilUsuario {
  cdUsuario: string;
  modalidade?: string | null;
  curso?: string | null;
}

export interface ParametroRegra {
  nmParametro: string;
  vlParametro?: string | null;
}

export interface Regra {
  cdRegra: string;
  nmRegra?: string;
  /** The text is HTML. */
  dsMensagem?: string;
  /**
   * "REGRA_BLOQUEANTE" if the student must fulfil the rule before using the app. Any other value marks a rule that
   * the student may skip.
   */
  tpRegra?: string;
  dsUrl?: string | null;
  flPeriodoAtivo?: boolean;
  /** Start and end of the rule's period, in milliseconds since 1970. */
  dhPeriodoInicial?: number | null;
  dhPeriodoFinal?: number | null;
  /** On which days of the week and at which hours the rule applies, as JSON. */
  dsConfigPeriodo?: string | null;
  parametroRegraList?: ParametroRegra[];
  parametroRegraHash?: Record<string, string>;
}

/** Something that the user must or should do before using the app. */
export interface RegraAcesso {
  regra?: Regra;
}

export interface EscolhaCartavia {
  /**
   * The year times 100 plus the number of the course module. The four modules of a year have the numbers 51 to 54, so
   * 202651 is the first module of 2026.
   */
  anoSemestre?: number;
  flImpressao?: boolean;
}

export interface NovaEscolhaCartavia {
  nmRegra: 'CARTAVIA';
  flImpressao: boolean;
  ano: number;
  semestre: number;
}
