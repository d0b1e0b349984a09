/*
 * Describes a made-up Android phone to the app while it runs in a browser. Browser tests can
 * replace its values through `norvelPort.values.device`, which is read at each call, so a change
 * takes effect without a reload.
 */
import type {DeviceFacts, DeviceQueries} from './device';
import {norvelPort, record} from '../norvelPort';

/**
 * `isTablet` is left out because it depends on the window's size at the time of the call.
 */
const facts: Omit<DeviceFacts, 'isTablet'> = {
  uniqueId: 'browser-0001',
  brand: 'Norvel',
  model: 'Navegador',
  deviceId: 'browser',
  systemName: 'Android',
  systemVersion: '14',
  bundleId: 'br.norvel.app',
  applicationName: 'Norvel',
  buildNumber: '1',
  version: '1.0.0',
  isEmulator: false,
  hasNotch: false,
};

/**
 * Names that are missing here, such as `carrier`, give undefined unless a test sets them.
 */
const answers: Partial<DeviceQueries> = {
  ipAddress: '127.0.0.1',
  batteryLevel: 0.5,
  deviceName: 'Navegador',
  fontScale: 1,
  firstInstallTime: Date.UTC(2024, 0, 1),
  lastUpdateTime: Date.UTC(2024, 0, 1),
  apiLevel: 34,
  totalMemory: 4 * 2 ** 30,
  maxMemory: 2 ** 28,
  totalDiskCapacity: 64 * 2 ** 30,
  freeDiskStorage: 32 * 2 ** 30,
  isLandscape: false,
  manufacturer: 'Norvel',
};

/** Compares the shorter side, so that a phone held sideways doesn't count as a tablet. */
const isTablet = () => Math.min(globalThis.innerWidth, globalThis.innerHeight) >= 600;

export const device = {
  facts: (): DeviceFacts => ({...facts, isTablet: isTablet(), ...norvelPort.values.device}),
  async query<Name extends keyof DeviceQueries>(name: Name): Promise<DeviceQueries[Name] | undefined> {
    record('device', 'query', name);
    // Later spreads win: if a test sets `batteryLevel` to 0.1, the query gives 0.1 and not 0.5.
    const all: Partial<DeviceQueries> = {
      userAgent: navigator.userAgent,
      ...answers,
      ...norvelPort.values.device,
    };
    return all[name];
  },
};
