import type {CadastroAfiliado, ConfAfiliado} from '@/api/main/lyceum/programasTypes';
import {isRecord} from '@/core/basics/recordsOf';
import {isText} from '@/core/texts/values';

/** Quenmira, the partner that runs the referral programme, wraps some answers in `data`. */
const desembrulhar = <T extends {data?: unknown}>(answer: T | undefined) =>
  (answer?.data ?? answer) as Omit<T, 'data'> | undefined;

export function lerOfertas(answer: ConfAfiliado | undefined) {
  const {indication_link, access_platform} = desembrulhar(answer) ?? {};
  return {flLink: Boolean(indication_link), flPlataforma: Boolean(access_platform)};
}

export interface Afiliado {
  /** The student's own referral link. */
  checkout?: string;
  /** Opens Quenmira's website for this student. */
  auth?: string;
}

/** Undefined if the student isn't registered with Quenmira. */
export function lerCadastro(answer: CadastroAfiliado | undefined): Afiliado | undefined {
  const cadastro = desembrulhar(answer);
  if (cadastro?.success !== true) return undefined;
  const {checkout, auth} = cadastro;
  return {checkout: isText(checkout) ? checkout : undefined, auth: isText(auth) ? auth : undefined};
}

export const FALHA_NO_CADASTRO = 'Não foi possível concluir o cadastro. Tente novamente em instantes.';

export function motivoDaRecusa(body: unknown): string | undefined {
  if (!isRecord(body)) return undefined;
  const registro = body as CadastroAfiliado;
  const {error, description} = ('success' in registro ? registro : desembrulhar(registro)) ?? {};
  return [error, description].find(isText);
}
