/*
 * Plays the phone's permissions in a browser, from the states in `norvelPort.values.permissions`.
 * The explanation appears if something is missing and a rationale was given.
 */
import {explain} from './explain';
import {norvelPort, record} from '../norvelPort';
import type {Permission, PermissionAnswers, Rationale} from './permissionTypes';

/**
 * A permission without a preset state counts as granted.
 */
const played = (permission: Permission) => norvelPort.values.permissions?.[permission] ?? 'granted';

export const permissions = {
  async check(permission: Permission): Promise<boolean> {
    record('permissions', 'check', permission);
    return played(permission) === 'granted';
  },
  async request(list: readonly Permission[], rationale?: Rationale): Promise<PermissionAnswers | undefined> {
    record('permissions', 'request', ...list);
    const missing = list.filter(permission => played(permission) !== 'granted');
    const agreed = !missing.length || !rationale || (await explain(rationale));
    // Consent turns "ask" into "granted" and stores it, so later checks see it, too. Any other
    // state, such as "denied", stays as it was.
    for (const permission of missing)
      if (agreed && played(permission) === 'ask')
        norvelPort.values.permissions = {...norvelPort.values.permissions, [permission]: 'granted'};
    return Object.fromEntries(
      list.map(permission => {
        const answer = played(permission);
        // "ask" is left over only when the explanation was declined, and it isn't an answer that
        // callers know.
        return [permission, answer === 'ask' ? 'denied' : answer];
      }),
    );
  },
};
