import {useAbrirExtensao} from '../../documents/public/useAbrirExtensao';
import {BannerPromovidoComponent} from '../public/BannerPromovidoComponent';
import {catalogoBanners} from './catalogoBanners';

/** Hands the student's newest tokens to the portal. */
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
