import type {AliadoPlanoDeEstudo} from '../../../../api/ava/projetoDeVida';

export type CampoDoAliado = 'NM_ALIADO' | 'TP_GRAU_PARENTESCO' | 'NR_TELEFONE' | 'NM_EMAIL';

/** The ally in the form; one of the list keeps its mark. */
export interface Formulario {
  marca?: number;
  aliado: AliadoPlanoDeEstudo;
}

export const NOVO: Formulario = {
  aliado: {
    ID_PLANO_DE_ESTUDO_ALIADOS: null,
    NM_ALIADO: null,
    TP_GRAU_PARENTESCO: null,
    NR_TELEFONE: null,
    NM_EMAIL: null,
  },
};

const textosDe = ({NM_ALIADO, TP_GRAU_PARENTESCO, NR_TELEFONE, NM_EMAIL}: AliadoPlanoDeEstudo) => [
  NM_ALIADO,
  TP_GRAU_PARENTESCO,
  NR_TELEFONE,
  NM_EMAIL,
];

export const isPreenchido = ({aliado}: Formulario) => textosDe(aliado).every(texto => texto?.trim());
export const isVazio = ({aliado}: Formulario) => !textosDe(aliado).some(texto => texto?.trim());
