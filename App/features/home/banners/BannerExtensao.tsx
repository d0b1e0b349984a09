/*
 * Shows the extension project banner; being a component of its own, it runs the `useAbrirExtensao`
 * hook only where the banner is rendered.
 */
import {useAbrirExtensao} from '@/features/documents/public/useAbrirExtensao';
import {BannerPromovidoComponent} from '../public/BannerPromovidoComponent';
import {catalogoBanners} from './catalogoBanners';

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
