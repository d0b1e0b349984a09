/*
 * Holds the types that the permission code for phone and web shares, and the Android names of the
 * permissions the app uses.
 */
import type {Permission, PermissionStatus} from 'react-native';

export type {Permission};
export type PermissionAnswer = PermissionStatus;
/**
 * Partial, because a request answers only for the permissions on its list.
 */
export type PermissionAnswers = Partial<Record<Permission, PermissionAnswer>>;

export interface Rationale {
  title: string;
  message: string;
  buttonNegative: string;
  buttonPositive: string;
}

/**
 * `satisfies` checks each name against React Native's list, while `as const` keeps the exact names
 * as types.
 */
export const Permissions = {
  camera: 'android.permission.CAMERA',
  storageWrite: 'android.permission.WRITE_EXTERNAL_STORAGE',
  storageRead: 'android.permission.READ_EXTERNAL_STORAGE',
  fineLocation: 'android.permission.ACCESS_FINE_LOCATION',
  coarseLocation: 'android.permission.ACCESS_COARSE_LOCATION',
} as const satisfies Record<string, Permission>;
