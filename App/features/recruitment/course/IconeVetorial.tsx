/*
 * Downloads an SVG picture as text and draws it in a colour that suits the theme. It draws nothing
 * while loading or when the answer isn't a picture.
 */
import {SvgXml} from 'react-native-svg';

import {useLoad} from '@/core/hooks/useLoad';
import {raw} from '@/core/http/path';
import {sendRequest} from '@/core/http/sendRequest';
import {Colors} from '@/theme/Colors';
import {readableColor} from '@/theme/readableColor';
import {useTemaService} from '@/theme/useTemaService';

/**
 * Width and height in layout points; the viewBox of 1080 units is scaled down to it.
 */
const LADO = 100;

export function IconeVetorial({endereco}: {endereco: string}) {
  const {colors} = useTemaService();
  const {data} = useLoad(
    () => sendRequest({method: 'GET', address: raw(endereco), responseType: 'page', withoutCookies: true}),
    {key: endereco},
  );
  // An error page is a string as well, so the type alone isn't enough.
  if (typeof data !== 'string' || !data.includes('<svg')) return null;
  return (
    <SvgXml
      xml={data}
      width={LADO}
      height={LADO}
      viewBox="0 0 1080 1080"
      preserveAspectRatio="none"
      fill={readableColor(Colors.cello, colors)}
      // Otherwise an invalid picture would be logged as an error.
      onError={() => undefined}
    />
  );
}
