import {atMost} from '../basics/atMost';
import {device, type DeviceFacts, type DeviceQueries} from '../platform/phone/device';

/** What the phone tells about itself. A field is absent if the phone doesn't know it or refuses to tell. */
export interface InformacoesDispositivo extends DeviceFacts {
  readableVersion: string;
  deviceName?: string;
  installReferrer?: string;
  fontScale?: string;
  /** Milliseconds since the epoch, like `lastUpdateTime`. */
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
  /** In percent. */
  batteryLevel?: number;
  userAgent?: string;
}

const LONGEST_QUERY = 2000;

/** Asks the phone for one value. Gives undefined if that fails or takes longer than two seconds. */
const ask = <Name extends keyof DeviceQueries>(name: Name) => atMost(LONGEST_QUERY, device.query(name));

async function askText(name: keyof DeviceQueries): Promise<string | undefined> {
  const answer = await ask(name);
  return answer === undefined ? undefined : String(answer);
}

async function askBattery(): Promise<number | undefined> {
  const fraction = await ask('batteryLevel');
  return fraction === undefined ? undefined : fraction * 100;
}

async function recuperarInformacoesDoDispositivo(): Promise<InformacoesDispositivo> {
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
  return {...facts, readableVersion: `${facts.version}.${facts.buildNumber}`, ...answers};
}

/**
 * Gives the values that the phone knows at once, and `recuperarInformacoesDoDispositivo`, which collects all values.
 * Collecting them may take seconds, but never fails.
 */
function create() {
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
