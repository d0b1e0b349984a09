import type {DeviceFacts, DeviceQueries} from './phone/device';
import type {PermissionAnswer} from './phone/permissionTypes';
import type {PushNotification} from './services/push';
import type {VaultCredentials} from './storage/vault';

interface PortCall {
  port: string;
  operation: string;
  args: unknown[];
}

/**
 * If the app runs in a web browser, this object simulates the phone. These values tell how the simulated phone
 * answers. A value that is absent stands for the answer of an ordinary phone.
 */
interface PortValues {
  /** The id under which the push service knows the phone. Null: the phone has none yet. */
  pushId?: string | null;
  /**
   * What the phone answers when the app asks for a permission, by Android's name of the permission. "ask": not
   * granted yet, but granted as soon as the app asks. Permissions that aren't listed are granted.
   */
  permissions?: Record<string, PermissionAnswer | 'ask'>;
  device?: Partial<DeviceFacts & DeviceQueries>;
  /** The login name and password in the phone's encrypted storage before the app has written any. */
  credentials?: VaultCredentials;
  /** False: the phone has no network connection. */
  connected?: boolean;
  /** False: the phone refuses to write to the clipboard. */
  clipboard?: boolean;
  /**
   * The URL schemes that the phone can open, such as "https". If absent, it is the schemes of a phone without
   * additional apps.
   */
  schemes?: string[];
  /** True: the app store can show its review dialog within the app. */
  storeReview?: boolean;
  /** False: no app on the phone can open files. */
  viewer?: boolean;
  /**
   * False: the app was built without the library for sponsored data, which is mobile data that the university pays
   * for.
   */
  sponsoredData?: boolean;
  /** False: another app is in the foreground. */
  foreground?: boolean;
  /**
   * How many milliseconds the app ignores touches after something has appeared on the screen. Absent: 400, as on a
   * phone.
   */
  doubleTapMs?: number;
}

export interface NorvelPort {
  calls: PortCall[];
  values: PortValues;
  /** The files in the phone's public folders, by path. */
  files: Record<string, Uint8Array<ArrayBuffer>>;
  /** Simulates a tap on a push notification. */
  clickPush(notification: PushNotification): void;
  /** Simulates the moment at which the push service registers the phone. */
  subscribePush(id: string): void;
  /** Simulates the phone's back button. Gives false if no handler returned true. */
  back(): boolean;
  /** Simulates that the student leaves the app (false) and returns to it (true). */
  foreground(isActive: boolean): void;
}

declare global {
  // A browser test may create this object, or only its `values`, before the page loads.
  var norvelPort: Partial<NorvelPort> | undefined;
}

/**
 * The simulated phone in the browser. `calls` lists what the app has asked the phone for, and `values` holds the
 * phone's answers, so that browser tests can read the first and set the second.
 */
export const norvelPort: NorvelPort = Object.assign((globalThis.norvelPort ??= {}), {
  calls: [],
  values: {...globalThis.norvelPort?.values},
  files: {},
  clickPush: () => {},
  subscribePush: () => {},
  back: () => false,
  // `foreground.web.ts` replaces this function when it is loaded. A call before that only stores the value, which
  // `foreground.web.ts` then reads.
  foreground: (isActive: boolean) => {
    norvelPort.values.foreground = isActive;
  },
});

export function record(port: string, operation: string, ...args: unknown[]): void {
  norvelPort.calls.push({port, operation, args});
}
