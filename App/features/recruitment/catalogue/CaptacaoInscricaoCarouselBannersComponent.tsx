/*
 * Shows the campaign pictures that the website really has. Each candidate address is requested
 * first, and those answered with an HTML page are dropped before the carousel gets the list.
 */
import {Image} from 'react-native';

import type {LoadAnswer} from '@/core/basics/settle';
import {useLoad} from '@/core/hooks/useLoad';
import {raw} from '@/core/http/path';
import {sendRequest} from '@/core/http/sendRequest';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {SharedCarouselComponent} from '@/shared/accordions/SharedCarouselComponent';
import {moderateScale} from '@/theme/moderateScale';

const CAMPANHAS = ['tecnico', 'geral', 'graduacao', 'pos-graduacao', 'profissionalizante', 'livres'];

const enderecoDo = (campanha: string) =>
  `${EnvironmentConfig.baseURLInscricoes}/assets/images/features/norvel/banner/campanha-${campanha}.webp`;

/** The website answers with a page if it doesn't have the picture. */
const isPagina = (corpo: unknown) => typeof corpo === 'string' && corpo.toLowerCase().includes('<!doctype');

async function validarImagens(): Promise<LoadAnswer<string[]>> {
  const enderecos = CAMPANHAS.map(enderecoDo);
  // Sent together, but Promise.all keeps the order of the addresses, which the filter below relies
  // on to pair each address with its answer by position.
  const respostas = await Promise.all(
    enderecos.map(endereco =>
      sendRequest({method: 'GET', address: raw(endereco), responseType: 'page', withoutCookies: true}),
    ),
  );
  // One failed request fails the whole load. A missing picture isn't such a failure: it answers
  // with ok and a page, and only that address is left out.
  if (!respostas.every(({ok}) => ok)) return {ok: false};
  return {ok: true, data: enderecos.filter((_, posicao) => !isPagina(respostas[posicao].data))};
}

export function CaptacaoInscricaoCarouselBannersComponent() {
  // Until there is data the carousel gets an empty list.
  const {data: imagensAtivas = []} = useLoad(validarImagens);
  return (
    <SharedCarouselComponent
      autoplay={false}
      data={imagensAtivas}
      customRenderItem={uri => (
        <Image source={{uri}} resizeMode="stretch" style={{width: '100%', height: moderateScale(300)}} />
      )}
    />
  );
}
