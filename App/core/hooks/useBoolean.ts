/*
 * Holds a boolean state and gives it setters that stay the same from one render to the next.
 */
import {useMemo, useState} from 'react';

export function useBoolean(start?: boolean) {
  const [value, setValue] = useState(Boolean(start));
  const operations = useMemo(
    () => ({
      setValue,
      setTrue: () => setValue(true),
      setFalse: () => setValue(false),
      toggle: () => setValue(before => !before),
    }),
    [],
  );
  return {value, ...operations};
}
