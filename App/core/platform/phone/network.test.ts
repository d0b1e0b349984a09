/*
 * Checks that `network` reports a phone as offline only if the library is sure of it.
 */
import {getNetworkStateAsync, NetworkStateType} from 'expo-network';

import type {network as Network} from './network';

// Only the query is replaced. `NetworkStateType` stays real, because `network` compares the answer
// with it.
jest.mock('expo-network', () => ({...jest.requireActual('expo-network'), getNetworkStateAsync: jest.fn()}));
const {network} = jest.requireActual<{network: typeof Network}>('./network');

const {WIFI, UNKNOWN, NONE} = NetworkStateType;

// The second case has `isConnected: false` but still expects true, since only the type NONE counts
// as offline. A failed query counts as connected as well.
test.each([
  ['connected', async () => ({type: WIFI, isConnected: true}), true],
  ['connected in an unknown way', async () => ({type: UNKNOWN, isConnected: false}), true],
  ['offline', async () => ({type: NONE, isConnected: false}), false],
  ['unable to tell', () => Promise.reject(new Error('Unable to access network information')), true],
])('a phone that is %s', async (_, state, expected) => {
  jest.mocked(getNetworkStateAsync).mockImplementation(state);
  expect(await network.isConnected()).toBe(expected);
});
