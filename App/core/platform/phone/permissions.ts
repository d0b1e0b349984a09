/*
 * Checks and requests Android permissions, and explains the reason first if Android is going to
 * ask. A request finds out what is missing, shows the explanation if it is useful, asks Android
 * and merges the answers. Permissions refused for good are remembered in `keyValue` from one
 * request to the next, because `check` tells only whether a permission is granted.
 */
import {PermissionsAndroid, Platform} from 'react-native';

import {answerOr} from '../../basics/quietly';
import {keyValue} from '../storage/keyValue';
import {explain} from './explain';
import type {Permission, PermissionAnswers, Rationale} from './permissionTypes';

const REFUSED_FOR_GOOD = 'permissoesRecusadas';
const ANDROID_13 = 33;
const STORAGE: readonly Permission[] = [
  'android.permission.WRITE_EXTERNAL_STORAGE',
  'android.permission.READ_EXTERNAL_STORAGE',
];

const check = (permission: Permission): Promise<boolean> =>
  answerOr(false, () => PermissionsAndroid.check(permission));

/** Android 13 has abolished the storage permissions, and refuses them without asking the student. */
const isGone = (permission: Permission) =>
  Number(Platform.Version) >= ANDROID_13 && STORAGE.includes(permission);

/**
 * Gives an empty list if nothing is stored, or if the stored text can't be read or isn't a list.
 * The worst result is one needless explanation.
 */
const refusedForGood = (): Promise<string[]> =>
  answerOr<string[]>([], async () => {
    const stored: unknown = JSON.parse((await keyValue.get(REFUSED_FOR_GOOD)) || '[]');
    return Array.isArray(stored) ? stored : [];
  });

export const permissions = {
  check,
  request: (list: readonly Permission[], rationale?: Rationale): Promise<PermissionAnswers | undefined> =>
    answerOr<PermissionAnswers | undefined>(undefined, async () => {
      const granted = await Promise.all(list.map(check));
      // `granted` has the same order as `list`, so the position links the two.
      const missing = list.filter((_, position) => !granted[position]);
      // These answers stand if Android isn't asked: "granted" for what the app already has,
      // "denied" for the rest.
      const answers: PermissionAnswers = Object.fromEntries(
        list.map(permission => [permission, missing.includes(permission) ? 'denied' : 'granted']),
      );
      // An explanation would be useless if Android isn't going to ask the student.
      const silent = await refusedForGood();
      // One missing permission that Android may still ask for is enough to need the explanation.
      const asks = missing.some(permission => !isGone(permission) && !silent.includes(permission));
      // Without a rationale, or if Android won't ask, the request goes on at once. Only a declined
      // explanation or an empty `missing` ends it here.
      if (!missing.length || (rationale && asks && !(await explain(rationale)))) return answers;

      const asked = await PermissionsAndroid.requestMultiple([...missing]);
      const refused = missing.filter(permission => asked[permission] === 'never_ask_again');
      // What was asked for just now leaves the old list, and comes back only if it was refused for
      // good again. With [storage, camera] stored and the camera now merely denied, only the
      // storage stays.
      const others = silent.filter(permission => !missing.some(name => name === permission));
      // A failure to store must not cost the caller the answers, so it is caught separately.
      await answerOr(undefined, () =>
        keyValue.set(REFUSED_FOR_GOOD, JSON.stringify([...others, ...refused])),
      );
      // Android's answers come last and replace the provisional "denied".
      return {...answers, ...asked};
    }),
};
