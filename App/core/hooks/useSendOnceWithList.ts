/*
 * Keeps one sender per component and has it read the list again whenever that may be out of date:
 * on focus, on the app's return while the screen is focused, and a while after a successful send.
 * The returned function submits through the same sender, with the latest `readList`.
 */
import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useLayoutEffect, useRef, useState} from 'react';

import {NEWS_MS} from '../http/lookTwice';
import type {Outcome} from '../http/sendOnce';
import {type ListedSubmission, sendOnceWithList} from '../http/sendOnceWithList';
import type {ApiResponse} from '../http/types';
import {foreground} from '../platform/phone/foreground';
import {useWait} from './useWait';

/** Calls `readList` in advance, so that the student needn't wait for the list after pressing "send". */
export function useSendOnceWithList<List>(readList: () => Promise<ApiResponse<List>>, isNeeded = true) {
  const latest = useRef(readList);
  useLayoutEffect(() => {
    latest.current = readList;
  });
  // Passed as an initializer, so the component keeps one sender, with whatever it holds, across
  // renders.
  const [sender] = useState(sendOnceWithList<List>);
  const reread = useCallback(() => sender.reread(() => latest.current()), [sender]);
  const wait = useWait();

  useFocusEffect(
    useCallback(() => {
      if (!isNeeded) return undefined;
      reread();
      // Serves as the cleanup, which ends the subscription on blur or when `isNeeded` changes.
      return foreground.onReturn(reread);
    }, [isNeeded, reread]),
  );

  return useCallback(
    async <T, ServerRecord>(
      submission: ListedSubmission<T, ServerRecord, List>,
    ): Promise<Outcome<T, ServerRecord>> => {
      const outcome = await sender.send(() => latest.current(), submission);
      if (isNeeded && outcome.end === 'enviado') wait(NEWS_MS, reread);
      return outcome;
    },
    [isNeeded, sender, reread, wait],
  );
}
