import {path, raw} from '../../../core/http/path';
import {EnvironmentConfig} from '../../../core/settings/EnvironmentConfig';

const pagina = raw(`${EnvironmentConfig.baseURLWeb}/#!/cpa/validate`);

/** The web page on which the student fills in the evaluation that the voucher belongs to. */
export const enderecoDaAvaliacao = (voucher: string) => path`${pagina}/${voucher}`.text;
