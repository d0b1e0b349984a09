/*
 * Builds the address of the intranet page for a student's diploma, with four values packed into
 * one Base64 parameter.
 */
import type {StatusDiplomaDigital} from '@/api/main/lyceum/conclusaoTypes';
import {path, raw} from '@/core/http/path';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {Base64Util} from '@/core/texts/Base64Util';

const pagina = raw(
  `${EnvironmentConfig.baseURLIntranet}/sistemas/diplomadigital/controller/gerRVDDAluno.php`,
);

export function paginaDoDiploma(
  cdUsuario: string,
  cdCurso: string,
  {cdStatus, viaDiploma}: StatusDiplomaDigital,
): string {
  // Missing values become empty strings, so that each keeps its position: "123", "45" and nothing
  // else give "123;45;;".
  const codigo = [cdUsuario, cdCurso, cdStatus ?? '', viaDiploma ?? ''].join(';');
  return String(path`${pagina}?codigo=${Base64Util.encode(codigo)}`);
}
