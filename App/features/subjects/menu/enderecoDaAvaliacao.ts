import {path, raw} from '../../../core/http/path';
import {EnvironmentConfig} from '../../../core/settings/EnvironmentConfig';

const pagina = raw(`${EnvironmentConfig.baseURLWeb}/#!/cpa/validate`);

/** Where the student evaluates what the voucher is for. */
export const enderecoDaAvaliacao = (voucher: string) => path`${pagina}/${voucher}`.text;
