/*
 * Keeps a number and the functions that change it; `reset` alone gets a new identity, when `start`
 * changes.
 */
import {useCallback, useState} from 'react';

export function useCounter(start = 0) {
  const [count, setCount] = useState(start);
  const increment = useCallback(() => setCount(before => before + 1), []);
  const decrement = useCallback(() => setCount(before => before - 1), []);
  const reset = useCallback(() => setCount(start), [start]);
  return {count, increment, decrement, reset, setCount};
}
