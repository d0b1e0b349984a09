/*
 * Compares and checks allies by the texts of their four fields, so null equals '' and 44 equals
 * '44'.
 */
import type {AliadoPlanoDeEstudo} from '@/api/ava/projetoDeVida';

const CAMPOS = ['NM_ALIADO', 'TP_GRAU_PARENTESCO', 'NR_TELEFONE', 'NM_EMAIL'] as const;
export type CampoDoAliado = (typeof CAMPOS)[number];

export const NOVO: AliadoPlanoDeEstudo = {
  ID_PLANO_DE_ESTUDO_ALIADOS: null,
  NM_ALIADO: null,
  TP_GRAU_PARENTESCO: null,
  NR_TELEFONE: null,
  NM_EMAIL: null,
};

/** The server may send a phone number as a number. */
const textosDe = (aliado: AliadoPlanoDeEstudo) => CAMPOS.map(campo => String(aliado[campo] ?? ''));

export const isPreenchido = (aliado: AliadoPlanoDeEstudo) => textosDe(aliado).every(texto => texto.trim());
/**
 * The identifier is left out, so a newly typed ally matches the copy that the server saved.
 */
export const mesmosDados = (a: AliadoPlanoDeEstudo, b: AliadoPlanoDeEstudo) =>
  textosDe(a).join('\n') === textosDe(b).join('\n');
