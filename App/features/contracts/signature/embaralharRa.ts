import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {Base64Util} from '@/core/texts/Base64Util';

const SUBSTITUIDOS = '0123456789-';

/** The web page from which contracts are downloaded expects the student's code in this form. */
export const embaralharRa = (ra = ''): string =>
  Base64Util.encode(
    ra.replace(/[\d-]/g, letra => EnvironmentConfig.tabelaRaContrato[SUBSTITUIDOS.indexOf(letra)]),
  );
