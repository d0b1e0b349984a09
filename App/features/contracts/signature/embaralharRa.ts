import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {Base64Util} from '@/core/texts/Base64Util';

const SUBSTITUIDOS = '0123456789-';

/** Encodes the student's code (R.A.) for the university's web page from which a contract is downloaded. */
export const embaralharRa = (ra = ''): string =>
  Base64Util.encode(
    ra.replace(/[\d-]/g, letra => EnvironmentConfig.tabelaRaContrato[SUBSTITUIDOS.indexOf(letra)]),
  );
