/*
 * Turns the device details into HTML, one labelled line for each detail, for the error report. A
 * detail that the phone doesn't tell keeps its label with nothing after it, so the lines are the
 * same for each phone.
 */
import {dateUtil} from '@/core/dates/dateUtil';
import type {InformacoesDispositivo} from '@/core/device/DeviceInfoService';
import {escapeHtml} from '@/core/texts/escapeHtml';

type Valor = string | number | boolean | undefined;

/**
 * Only null and undefined become empty, so false is still written as “false” and 0 as “0”. The
 * value is escaped because a device name may contain characters such as < or &; the label is put
 * in as it is.
 */
const linha = (rotulo: string, valor: Valor) => `\n      ${rotulo}${escapeHtml(String(valor ?? ''))}<br />`;

export function descreverDispositivo(info: InformacoesDispositivo): string {
  const {batteryLevel} = info;
  // The battery level is already a percentage: 56.99 becomes “57%”, and an empty battery “0%”.
  const linhas = [
    linha('UniqueID: ', info.uniqueId),
    linha('Marca: ', info.brand),
    linha('Modelo: ', info.model),
    linha('Nome do S.O.: ', info.systemName),
    linha('Versão do S.O: ', info.systemVersion),
    linha('ID do Bundle: ', info.bundleId),
    linha('Versão: ', info.version),
    linha('Nome do Dispositivo: ', info.deviceName),
    linha('UserAgent: ', info.userAgent),
    linha('É um emulador?: ', info.isEmulator),
    linha('É um tablet?: ', info.isTablet),
    linha('FontScale?: ', info.fontScale),
    linha('Possui Notch?: ', info.hasNotch),
    linha('Data primeira instalação?: ', dateUtil().ddmmyyhhmmss(info.firstInstallTime)),
    linha('Número do Telefone: ', info.phoneNumber),
    linha('API Level: ', info.apiLevel),
    linha('Memória Total: ', info.totalMemory),
    linha('Memória Máxima: ', info.maxMemory),
    linha('Capacidade Total de armazenamento: ', info.totalDiskCapacity),
    linha('Capacidade Disponível de armazenamento: ', info.freeDiskStorage),
    linha('IP: ', info.ipAdress),
    linha('MAC Adress: ', info.macAdress),
    linha('Bateria %: ', batteryLevel === undefined ? undefined : `${Math.round(batteryLevel)}%`),
  ];
  return `${linhas.join('')}\n    `;
}
