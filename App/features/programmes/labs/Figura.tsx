/*
 * Shows a picture across the full width, or the substitute while it has no address or after it
 * failed to load.
 */
import {type ReactElement, useState} from 'react';
import {Image} from 'react-native';

import {useAspectRatio} from '@/core/hooks/useAspectRatio';

// Used until the picture's own size is known.
const PROPORCAO = 5;

interface Props {
  dsUrl?: string | null;
  substituto: ReactElement;
}

export function Figura({dsUrl, substituto}: Props) {
  const proporcao = useAspectRatio(dsUrl) ?? PROPORCAO;
  // Keeps the address that failed instead of a flag, so a new address gets its own try.
  const [dsUrlQuebrada, setDsUrlQuebrada] = useState<string>();

  if (!dsUrl || dsUrl === dsUrlQuebrada) return substituto;
  return (
    <Image
      source={{uri: dsUrl}}
      resizeMode="contain"
      onError={() => setDsUrlQuebrada(dsUrl)}
      style={{width: '100%', aspectRatio: proporcao}}
    />
  );
}
