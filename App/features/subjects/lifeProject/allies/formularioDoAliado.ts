import type {AliadoPlanoDeEstudo} from '@/api/ava/projetoDeVida';

const CAMPOS = ['NM_ALIADO', 'TP_GRAU_PARENTESCO', 'NR_TELEFONE', 'NM_EMAIL'] as const;
export type CampoDoAliado = (typeof CAMPOS)[number];

/**
 * The ally (a person who supports the student) in the form. `marca` identifies the ally's card in the list. A new
 * ally has no card yet, so `marca` is missing.
 */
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

/** The values of the fields as texts. The server may send a phone number as a number. */
const textosDe = (aliado: AliadoPlanoDeEstudo) => CAMPOS.map(campo => String(aliado[campo] ?? ''));

export const isPreenchido = ({aliado}: Formulario) => textosDe(aliado).every(texto => texto.trim());
export const isVazio = ({aliado}: Formulario) => !textosDe(aliado).some(texto => texto.trim());
export const mesmosDados = (a: AliadoPlanoDeEstudo, b: AliadoPlanoDeEstudo) =>
  textosDe(a).join('\n') === textosDe(b).join('\n');
