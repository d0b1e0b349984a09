import type {CadastroAfiliado, ConfAfiliado} from '../../../api/main/lyceum/programasTypes';
import {isRegistro} from '../../../core/http/registros';
import {isTexto} from '../../../core/texts/values';

/** The platform's answers come as they are, or wrapped once more. */
const desembrulhar = <T extends {data?: unknown}>(answer: T | undefined) =>
  (answer?.data ?? answer) as Omit<T, 'data'> | undefined;

/** What the platform offers this student. */
export function lerOfertas(answer: ConfAfiliado | undefined) {
  const {indication_link, access_platform} = desembrulhar(answer) ?? {};
  return {flLink: Boolean(indication_link), flPlataforma: Boolean(access_platform)};
}

/** Of a registered student. */
export interface Afiliado {
  /** The student's own referral link. */
  checkout?: string;
  /** Where the platform opens for this student. */
  auth?: string;
}

/** Nothing for a student who isn't registered; only the value true says so. */
export function lerCadastro(answer: CadastroAfiliado | undefined): Afiliado | undefined {
  const cadastro = desembrulhar(answer);
  if (cadastro?.success !== true) return undefined;
  const {checkout, auth} = cadastro;
  return {checkout: isTexto(checkout) ? checkout : undefined, auth: isTexto(auth) ? auth : undefined};
}

export const FALHA_NO_CADASTRO = 'Não foi possível concluir o cadastro. Tente novamente em instantes.';

/** Why a sign-up was refused, in the server's words; nothing when it gave no reason. */
export function motivoDaRecusa(body: unknown): string | undefined {
  if (!isRegistro(body)) return undefined;
  const registro = body as CadastroAfiliado;
  const {error, description} = ('success' in registro ? registro : desembrulhar(registro)) ?? {};
  return [error, description].find(isTexto);
}
