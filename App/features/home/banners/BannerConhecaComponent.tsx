/*
 * Draws a "get to know your course" banner by passing the texts, picture and measures of one
 * `BannersConheca` entry to `CartaoBanner`. The state hook picks the entry and supplies the press
 * handler.
 */
import {Colors} from '@/theme/Colors';
import type {BannerConheca} from './BannersConheca';
import {CartaoBanner} from './CartaoBanner';
import {useBannerConhecaComponentState} from './useBannerConhecaComponentState';

export function BannerConhecaComponent(props: {banner?: BannerConheca}) {
  // This `banner` is the hook's result, not the prop, so its fields are there even when the prop
  // is left out.
  const {ImagemBanner, onBannerPress, ...banner} = useBannerConhecaComponentState(props);
  return (
    <CartaoBanner
      titulo={{texto: banner.dsTitulo, cor: Colors.white}}
      subtitulo={{texto: banner.dsSubtitulo, cor: Colors.robinEggBlue}}
      fundo={Colors.tealBlue}
      gradiente={`linear-gradient(to right, ${Colors.tealBlue} 25%, ${Colors.pacificBlue})`}
      imagem={
        <ImagemBanner
          width={banner.nrLarguraImagem}
          height={banner.nrAlturaImagem}
          style={{marginLeft: banner.nrMargemEsquerdaImagem}}
        />
      }
      onPress={onBannerPress}
    />
  );
}
