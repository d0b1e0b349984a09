/*
 * Gathers what the phone tells about itself into one record. `create` reads a few facts at once,
 * while `recuperarInformacoesDoDispositivo` puts further questions to the phone, each with a time
 * limit. A question that fails or takes too long leaves its field undefined and doesn't spoil the
 * others.
 */
import {atMost} from '../basics/atMost';
import {device, type DeviceFacts, type DeviceQueries} from '../platform/phone/device';

export interface InformacoesDispositivo extends DeviceFacts {
  readableVersion: string;
  deviceName?: string;
  installReferrer?: string;
  fontScale?: string;
  /** Milliseconds since 1970, like `lastUpdateTime`. */
  firstInstallTime?: number;
  lastUpdateTime?: number;
  serialNumber?: string;
  phoneNumber?: string;
  apiLevel?: string;
  carrier?: string;
  totalMemory?: string;
  maxMemory?: string;
  totalDiskCapacity?: string;
  freeDiskStorage?: string;
  isLandscape?: string;
  manufacturer?: string;
  ipAdress?: string;
  macAdress?: string;
  /** In per cent. */
  batteryLevel?: number;
  userAgent?: string;
}

/**
 * In milliseconds, for one query and not for the whole record.
 */
const LONGEST_QUERY = 2000;

const ask = <Name extends keyof DeviceQueries>(name: Name) => atMost(LONGEST_QUERY, device.query(name));

/**
 * Undefined is passed on as it is, because `String` would turn it into the word "undefined". False
 * and 0 are answers and become "false" and "0".
 */
async function askText(name: keyof DeviceQueries): Promise<string | undefined> {
  const answer = await ask(name);
  return answer === undefined ? undefined : String(answer);
}

async function askBattery(): Promise<number | undefined> {
  const fraction = await ask('batteryLevel');
  // Compares with undefined, so that a level of 0 stays 0 and isn't taken for a missing answer.
  return fraction === undefined ? undefined : fraction * 100;
}

/** May take seconds, but never fails. */
async function recuperarInformacoesDoDispositivo(): Promise<InformacoesDispositivo> {
  // The queries run one after the other, so their waits add up: three that hang cost about six
  // seconds.
  const answers = {
    ipAdress: await askText('ipAddress'),
    userAgent: await askText('userAgent'),
    macAdress: await askText('macAddress'),
    batteryLevel: await askBattery(),
    deviceName: await askText('deviceName'),
    installReferrer: await askText('installReferrer'),
    fontScale: await askText('fontScale'),
    firstInstallTime: await ask('firstInstallTime'),
    lastUpdateTime: await ask('lastUpdateTime'),
    serialNumber: await askText('serialNumber'),
    phoneNumber: await askText('phoneNumber'),
    apiLevel: await askText('apiLevel'),
    carrier: await askText('carrier'),
    totalMemory: await askText('totalMemory'),
    maxMemory: await askText('maxMemory'),
    totalDiskCapacity: await askText('totalDiskCapacity'),
    freeDiskStorage: await askText('freeDiskStorage'),
    isLandscape: await askText('isLandscape'),
    manufacturer: await askText('manufacturer'),
  };
  const facts = device.facts();
  // The answers come last and win over a fact of the same name, even where they are undefined.
  return {...facts, readableVersion: `${facts.version}.${facts.buildNumber}`, ...answers};
}

function create() {
  // Read once, when the service is created; the record reads the facts again on each call.
  const {model, systemVersion, uniqueId, isTablet, isEmulator} = device.facts();
  return {
    getModel: model,
    getSystemVersion: systemVersion,
    getUniqueId: uniqueId,
    isTablet,
    isEmulator,
    recuperarInformacoesDoDispositivo,
  };
}

export const DeviceInfoService = {create};
