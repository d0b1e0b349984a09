import {useAbrirExtensao} from '@/features/documents/public/useAbrirExtensao';
import {BannerPromovidoComponent} from '../public/BannerPromovidoComponent';
import {catalogoBanners} from './catalogoBanners';

/**
 * The banner that opens the extension activities in the university's web portal. The student is signed in there with
 * the app's tokens.
 */
export function BannerExtensao({larguraItem}: {larguraItem: number}) {
  const abrir = useAbrirExtensao();
  return (
    <BannerPromovidoComponent
      {...catalogoBanners.extensao}
      visible
      larguraItem={larguraItem}
      onPress={abrir}
    />
  );
}
