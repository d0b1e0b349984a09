import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useLayoutEffect, useRef, useState} from 'react';

import {NEWS_MS} from '../http/lookTwice';
import type {Outcome} from '../http/sendOnce';
import {type ListedSubmission, sendOnceWithList} from '../http/sendOnceWithList';
import type {ApiResponse} from '../http/types';
import {foreground} from '../platform/phone/foreground';
import {useWait} from './useWait';

/**
 * Gives a screen a function that sends something which must not arrive twice, such as a message. If the server's
 * answer gets lost, the function looks for a new record in the server's list, for instance the list of messages, to
 * find out whether the message has arrived.
 *
 * `readList` requests that list. The hook calls it in the background when the screen opens, when the student returns
 * to the app and after each success, so that the list is already loaded when the student presses "send". Pass false
 * as `isNeeded` if the list isn't needed in advance, for instance because nothing can be sent.
 */
export function useSendOnceWithList<List>(readList: () => Promise<ApiResponse<List>>, isNeeded = true) {
  const latest = useRef(readList);
  useLayoutEffect(() => {
    latest.current = readList;
  });
  const [sender] = useState(sendOnceWithList<List>);
  const reread = useCallback(() => sender.reread(() => latest.current()), [sender]);
  const wait = useWait();

  useFocusEffect(
    useCallback(() => {
      if (!isNeeded) return undefined;
      reread();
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
