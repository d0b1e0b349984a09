/** One registration of a person. */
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
  /** HTML. */
  dsMensagem?: string;
  /** "REGRA_BLOQUEANTE" for a mandatory rule. */
  tpRegra?: string;
  dsUrl?: string | null;
  flPeriodoAtivo?: boolean;
  /** Milliseconds since 1970, like the end. */
  dhPeriodoInicial?: number | null;
  dhPeriodoFinal?: number | null;
  /** The weekly window, as JSON text. */
  dsConfigPeriodo?: string | null;
  parametroRegraList?: ParametroRegra[];
  parametroRegraHash?: Record<string, string>;
}

/** Something that the user must or should do before using the app. */
export interface RegraAcesso {
  regra?: Regra;
}

export interface EscolhaCartavia {
  /** Year × 100 + semester code. */
  anoSemestre?: number;
  flImpressao?: boolean;
}

export interface NovaEscolhaCartavia {
  nmRegra: 'CARTAVIA';
  flImpressao: boolean;
  ano: number;
  semestre: number;
}
