export interface PerfilUsuario {
  cdUsuario: string;
  modalidade?: string | null;
  curso?: string | null;
}

interface ParametroRegra {
  nmParametro: string;
  vlParametro?: string | null;
}

export interface Regra {
  cdRegra: string;
  nmRegra?: string;
  /** HTML. */
  dsMensagem?: string;
  /** With any value but "REGRA_BLOQUEANTE" the student may skip the rule. */
  tpRegra?: string;
  dsUrl?: string | null;
  flPeriodoAtivo?: boolean;
  /** Milliseconds since 1970, like `dhPeriodoFinal`. */
  dhPeriodoInicial?: number | null;
  dhPeriodoFinal?: number | null;
  /** JSON with the days of the week and the hours at which the rule applies. */
  dsConfigPeriodo?: string | null;
  parametroRegraList?: ParametroRegra[];
  parametroRegraHash?: Record<string, string>;
}

export interface RegraAcesso {
  regra?: Regra;
}

export interface EscolhaCartavia {
  /** The year and the module, which is 51 to 54: 202651 is the first module of 2026. */
  anoSemestre?: number;
  flImpressao?: boolean;
}

export interface NovaEscolhaCartavia {
  nmRegra: 'CARTAVIA';
  flImpressao: boolean;
  ano: number;
  semestre: number;
}
