import type {DeviceFacts, DeviceQueries} from './phone/device';
import type {PermissionAnswer} from './phone/permissionTypes';
import type {PushNotification} from './services/push';
import type {VaultCredentials} from './storage/vault';

interface PortCall {
  port: string;
  operation: string;
  args: unknown[];
}

/** What the stand-ins answer; an absent value gives an ordinary phone's answer. */
interface PortValues {
  /** The push service's subscription id; null plays a phone without one. */
  pushId?: string | null;
  /** By the platform's name; "ask" is granted when asked for. Absent ones are granted. */
  permissions?: Record<string, PermissionAnswer | 'ask'>;
  device?: Partial<DeviceFacts & DeviceQueries>;
  /** What the vault holds before anything was put into it. */
  credentials?: VaultCredentials;
  /** False plays a phone without a network. */
  connected?: boolean;
  /** False plays a refused clipboard. */
  clipboard?: boolean;
  /** The schemes of the addresses that can be opened; absent: those of a phone without further apps. */
  schemes?: string[];
  /** True plays a phone whose store takes reviews within the app. */
  storeReview?: boolean;
  /** False plays a phone that has no app for any file. */
  viewer?: boolean;
  /** False plays a build without the operator's library. */
  sponsoredData?: boolean;
  /** False while another app lies before this one. */
  foreground?: boolean;
}

export interface NorvelPort {
  calls: PortCall[];
  values: PortValues;
  /** What lies in the phone's public folders, by path. */
  files: Record<string, Uint8Array<ArrayBuffer>>;
  /** Plays a tap on a push notification. */
  clickPush(notification: PushNotification): void;
  /** Plays the push service, which gives the phone a subscription. */
  subscribePush(id: string): void;
  /** Plays the phone's back button; false when no handler took it. */
  back(): boolean;
  /** Plays another app that comes before this one (false) and goes again (true). */
  foreground(isActive: boolean): void;
}

declare global {
  // A test may set it, or only its values, before the page loads.
  var norvelPort: Partial<NorvelPort> | undefined;
}

/** The browser's phone: what its stand-ins were asked for and what they answer. */
export const norvelPort: NorvelPort = Object.assign((globalThis.norvelPort ??= {}), {
  calls: [],
  values: {...globalThis.norvelPort?.values},
  files: {},
  clickPush: () => {},
  subscribePush: () => {},
  back: () => false,
  // Kept until somebody asks.
  foreground: (isActive: boolean) => {
    norvelPort.values.foreground = isActive;
  },
});

export function record(port: string, operation: string, ...args: unknown[]): void {
  norvelPort.calls.push({port, operation, args});
}
