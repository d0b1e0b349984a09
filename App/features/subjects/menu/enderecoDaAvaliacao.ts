import {path, raw} from '@/core/http/path';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';

const pagina = raw(`${EnvironmentConfig.baseURLWeb}/#!/cpa/validate`);

/**
 * The address of the web page on which the student fills in an evaluation. The voucher, a code, tells which
 * evaluation it is.
 */
export const enderecoDaAvaliacao = (voucher: string) => path`${pagina}/${voucher}`.text;
