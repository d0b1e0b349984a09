/*
 * Joins the web base, a fixed page route and a voucher into one address.
 */
import {path, raw} from '@/core/http/path';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';

const pagina = raw(`${EnvironmentConfig.baseURLWeb}/#!/cpa/validate`);

export const enderecoDaAvaliacao = (voucher: string) => path`${pagina}/${voucher}`.text;
