import {useEffect, useState} from 'react';
import {Image} from 'react-native';

/** Width divided by height. Undefined while the image is being read, or if it can't be read. */
export function useAspectRatio(address: string | null | undefined): number | undefined {
  const [known, setKnown] = useState<{address: string; ratio: number}>();

  useEffect(() => {
    if (!address) return undefined;
    let isCurrent = true;
    Image.getSize(
      address,
      (width, height) => {
        if (isCurrent && width > 0 && height > 0) setKnown({address, ratio: width / height});
      },
      () => undefined,
    );
    return () => {
      isCurrent = false;
    };
  }, [address]);

  return known?.address === address ? known?.ratio : undefined;
}
