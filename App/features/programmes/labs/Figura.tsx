import {type ReactElement, useState} from 'react';
import {Image} from 'react-native';

import {useAspectRatio} from '@/core/hooks/useAspectRatio';

// The ratio of width to height that is used until the picture's own size is known.
const PROPORCAO = 5;

interface Props {
  dsUrl?: string | null;
  /** Shown instead if there is no picture or if it can't be loaded. */
  substituto: ReactElement;
}

/** Shows a whole picture over the full width available. */
export function Figura({dsUrl, substituto}: Props) {
  const proporcao = useAspectRatio(dsUrl) ?? PROPORCAO;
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
