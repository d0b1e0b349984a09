import type {DeviceFacts, DeviceQueries} from './phone/device';
import type {PermissionAnswer} from './phone/permissionTypes';
import type {PushNotification} from './services/push';
import type {VaultCredentials} from './storage/vault';

interface PortCall {
  port: string;
  operation: string;
  args: unknown[];
}

/** Most absent values stand for the answer of an ordinary phone. */
interface PortValues {
  /** Null until the push service has registered the phone. */
  pushId?: string | null;
  /** By Android's names, "granted" if missing. "ask" becomes "granted" as soon as the app asks. */
  permissions?: Record<string, PermissionAnswer | 'ask'>;
  device?: Partial<DeviceFacts & DeviceQueries>;
  /** What the encrypted storage holds before the app has written anything. */
  credentials?: VaultCredentials;
  connected?: boolean;
  /** False: the phone refuses to write to it. */
  clipboard?: boolean;
  /** The URL schemes that the phone can open, such as "https". */
  schemes?: string[];
  /** Whether the store can show its review dialog within the app. */
  storeReview?: boolean;
  /** False: no app on the phone can open files. */
  viewer?: boolean;
  /** False: the app was built without the library for it. */
  sponsoredData?: boolean;
  foreground?: boolean;
  /** How long touches are ignored after something has appeared on the screen. */
  doubleTapMs?: number;
}

export interface NorvelPort {
  calls: PortCall[];
  values: PortValues;
  /** The files in the phone's public folders, by path. */
  files: Record<string, Uint8Array<ArrayBuffer>>;
  clickPush(notification: PushNotification): void;
  subscribePush(id: string): void;
  back(): boolean;
  foreground(isActive: boolean): void;
}

declare global {
  // A browser test may create this object, or only its `values`, before the page loads.
  var norvelPort: Partial<NorvelPort> | undefined;
}

/** Browser tests read in `calls` what the app has asked for, and set the phone's answers in `values`. */
export const norvelPort: NorvelPort = Object.assign((globalThis.norvelPort ??= {}), {
  calls: [],
  values: {...globalThis.norvelPort?.values},
  files: {},
  clickPush: () => {},
  subscribePush: () => {},
  back: () => false,
  // `foreground.web.ts` replaces this function when it is loaded, and reads the value stored until then.
  foreground: (isActive: boolean) => {
    norvelPort.values.foreground = isActive;
  },
});

export function record(port: string, operation: string, ...args: unknown[]): void {
  norvelPort.calls.push({port, operation, args});
}
