/*
 * Gathers what the app can learn about the phone and about its own installation, from Expo's
 * modules, React Native and a native module of the app. `facts` gives a whole record at once, with
 * an empty string for a text that is missing. `query` fetches a single value through its reader in
 * `queries` and waits for it, because some readers answer only by a promise.
 */
import * as Application from 'expo-application';
import * as Device from 'expo-device';
import {Paths} from 'expo-file-system';
import {getIpAddressAsync} from 'expo-network';
import {requireOptionalNativeModule} from 'expo';
import {Dimensions, PixelRatio} from 'react-native';

export interface DeviceFacts {
  uniqueId: string;
  brand: string;
  model: string;
  /**
   * The name of the hardware's design, which other phones of the same kind share. `uniqueId` is
   * the one that tells phones apart.
   */
  deviceId: string;
  systemName: string;
  systemVersion: string;
  bundleId: string;
  applicationName: string;
  buildNumber: string;
  version: string;
  isTablet: boolean;
  isEmulator: boolean;
  hasNotch: boolean;
}

export interface DeviceQueries {
  ipAddress: string;
  userAgent: string;
  macAddress: string;
  /** From 0 to 1. */
  batteryLevel: number;
  deviceName: string;
  installReferrer: string;
  fontScale: number;
  /** Milliseconds since 1970, like `lastUpdateTime`. */
  firstInstallTime: number;
  lastUpdateTime: number;
  serialNumber: string;
  phoneNumber: string;
  apiLevel: number;
  carrier: string;
  /**
   * In bytes, like the three sizes after it.
   */
  totalMemory: number;
  maxMemory: number;
  totalDiskCapacity: number;
  freeDiskStorage: number;
  isLandscape: boolean;
  manufacturer: string;
}

/** From the app's own native module in `modules/phone-services`. */
interface PhoneServices {
  hasNotch(): boolean;
  userAgent(): Promise<string>;
  batteryLevel(): Promise<number | null>;
  carrier(): Promise<string | null>;
}
/**
 * Null in a build without the module. Calls therefore go through `?.`, and their values then count
 * as unknown.
 */
const phone = requireOptionalNativeModule<PhoneServices>('PhoneServices');

type Answer<T> = T | null | undefined;
/**
 * Demands a reader for each name in `DeviceQueries`, so a name added there without one doesn't
 * compile. Null and undefined both mean that the value is unknown.
 */
type Queries = {
  [Name in keyof DeviceQueries]: () => Answer<DeviceQueries[Name]> | Promise<Answer<DeviceQueries[Name]>>;
};

/**
 * Only null, undefined or an exception lead to the fallback, so a false that was really read
 * stays. `read` must answer at once, because the rejection of a promise wouldn't be caught here.
 */
const quick = <T>(fallback: T, read: () => Answer<T>): T => {
  try {
    return read() ?? fallback;
  } catch {
    return fallback;
  }
};

/**
 * These are functions and not values, so nothing is asked while the module loads, and a later
 * query sees the current state.
 */
const queries: Queries = {
  ipAddress: getIpAddressAsync,
  userAgent: () => phone?.userAgent(),
  // Android doesn't tell any app the MAC address or the serial number.
  macAddress: () => undefined,
  serialNumber: () => undefined,
  // Reading the phone number needs a permission that the app doesn't ask for.
  phoneNumber: () => undefined,
  batteryLevel: () => phone?.batteryLevel(),
  deviceName: () => Device.deviceName,
  installReferrer: Application.getInstallReferrerAsync,
  fontScale: () => PixelRatio.getFontScale(),
  // Expo gives a `Date`, while `DeviceQueries` promises milliseconds.
  firstInstallTime: async () => (await Application.getInstallationTimeAsync()).getTime(),
  lastUpdateTime: async () => (await Application.getLastUpdateTimeAsync()).getTime(),
  apiLevel: () => Device.platformApiLevel,
  carrier: () => phone?.carrier(),
  totalMemory: () => Device.totalMemory,
  maxMemory: Device.getMaxMemoryAsync,
  totalDiskCapacity: () => Paths.totalDiskSpace,
  freeDiskStorage: () => Paths.availableDiskSpace,
  // Depends on the window at the time of the call: 892 × 412 is landscape, 412 × 892 isn't, and
  // neither is a square.
  isLandscape: () => {
    const {width, height} = Dimensions.get('window');
    return width > height;
  },
  manufacturer: () => Device.manufacturer,
};

/**
 * `query` turns null into undefined, so callers have a single value to check for. It keeps 0 and
 * false, which are real answers, for example for `isLandscape`.
 */
export const device = {
  facts: (): DeviceFacts => ({
    uniqueId: quick('', Application.getAndroidId),
    brand: Device.brand ?? '',
    model: Device.modelName ?? '',
    deviceId: Device.designName ?? '',
    systemName: Device.osName ?? '',
    systemVersion: Device.osVersion ?? '',
    bundleId: Application.applicationId ?? '',
    applicationName: Application.applicationName ?? '',
    buildNumber: Application.nativeBuildVersion ?? '',
    version: Application.nativeApplicationVersion ?? '',
    isTablet: Device.deviceType === Device.DeviceType.TABLET,
    isEmulator: !Device.isDevice,
    hasNotch: quick(false, () => phone?.hasNotch()),
  }),
  /** May reject or take long. */
  query: async <Name extends keyof DeviceQueries>(name: Name): Promise<DeviceQueries[Name] | undefined> =>
    (await queries[name]()) ?? undefined,
};
