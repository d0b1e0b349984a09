import {type ReactElement, useEffect, useState} from 'react';
import {Image} from 'react-native';

// Width to height, until the picture's own size is known.
const PROPORCAO = 5;

interface Props {
  dsUrl?: string | null;
  /** Stands where there is no picture, or where it can't be shown. */
  substituto: ReactElement;
}

/** A whole picture, as wide as its place. */
export function Figura({dsUrl, substituto}: Props) {
  const [proporcao, setProporcao] = useState(PROPORCAO);
  const [dsUrlQuebrada, setDsUrlQuebrada] = useState<string>();

  useEffect(() => {
    if (!dsUrl) return undefined;
    let flAtual = true;
    Image.getSize(
      dsUrl,
      (width, height) => {
        if (flAtual && width > 0 && height > 0) setProporcao(width / height);
      },
      () => undefined,
    );
    return () => {
      flAtual = false;
    };
  }, [dsUrl]);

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
