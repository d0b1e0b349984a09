import {EnvironmentConfig} from '../../../core/settings/EnvironmentConfig';
import {Base64Util} from '../../../core/texts/Base64Util';

const SUBSTITUIDOS = '0123456789-';

/** The student's code as the legacy contract page reads it. */
export const embaralharRa = (ra = ''): string =>
  Base64Util.encode(
    ra.replace(/[\d-]/g, letra => EnvironmentConfig.tabelaRaContrato[SUBSTITUIDOS.indexOf(letra)]),
  );
