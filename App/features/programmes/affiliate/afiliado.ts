import type {CadastroAfiliado, ConfAfiliado} from '@/api/main/lyceum/programasTypes';
import {isRecord} from '@/core/basics/recordsOf';
import {isText} from '@/core/texts/values';

/**
 * Gives the content of an answer from Quenmira, the partner that runs the university's referral programme. Some
 * answers wrap the content in a further object with the field `data`.
 */
const desembrulhar = <T extends {data?: unknown}>(answer: T | undefined) =>
  (answer?.data ?? answer) as Omit<T, 'data'> | undefined;

/** Tells whether this student can get a referral link and whether they can open Quenmira's website. */
export function lerOfertas(answer: ConfAfiliado | undefined) {
  const {indication_link, access_platform} = desembrulhar(answer) ?? {};
  return {flLink: Boolean(indication_link), flPlataforma: Boolean(access_platform)};
}

/** What Quenmira knows of a student who is registered there. */
export interface Afiliado {
  /** The student's own referral link. */
  checkout?: string;
  /** The address that opens Quenmira's website for this student. */
  auth?: string;
}

/**
 * Reads the student's registration from Quenmira's answer. Undefined if the student isn't registered, which is the
 * case unless `success` is exactly true.
 */
export function lerCadastro(answer: CadastroAfiliado | undefined): Afiliado | undefined {
  const cadastro = desembrulhar(answer);
  if (cadastro?.success !== true) return undefined;
  const {checkout, auth} = cadastro;
  return {checkout: isText(checkout) ? checkout : undefined, auth: isText(auth) ? auth : undefined};
}

export const FALHA_NO_CADASTRO = 'Não foi possível concluir o cadastro. Tente novamente em instantes.';

/** The reason that the server gives for refusing a sign-up. Undefined if it gives none. */
export function motivoDaRecusa(body: unknown): string | undefined {
  if (!isRecord(body)) return undefined;
  const registro = body as CadastroAfiliado;
  const {error, description} = ('success' in registro ? registro : desembrulhar(registro)) ?? {};
  return [error, description].find(isText);
}
