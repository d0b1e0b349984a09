/*
 * Opens WhatsApp with the configured number and the given text, encoded so that characters such as
 * & or # don't cut it short.
 */
import {LinkingUtil} from '@/core/device/LinkingUtil';
import {path, raw} from '@/core/http/path';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';

const {whatsappURL, whatsappNumero} = EnvironmentConfig;

export const escreverNoWhatsApp = (texto: string): Promise<void> =>
  LinkingUtil().abrirWhatsApp(
    path`${raw(whatsappURL)}?phone=${whatsappNumero}&text=${raw(encodeURIComponent(texto))}`.text,
  );
