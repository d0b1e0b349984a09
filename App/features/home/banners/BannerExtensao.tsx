import {useGlobalContextService} from '../../../core/session/GlobalContextProvider';
import {abrirExtensao} from '../../documents/public/abrirExtensao';
import {BannerPromovidoComponent} from '../public/BannerPromovidoComponent';
import {catalogoBanners} from './catalogoBanners';

/** Hands the student's newest tokens to the portal. */
export function BannerExtensao({larguraItem}: {larguraItem: number}) {
  const {token, refreshToken} = useGlobalContextService();
  return (
    <BannerPromovidoComponent
      {...catalogoBanners.extensao}
      visible
      larguraItem={larguraItem}
      onPress={() => abrirExtensao(token, refreshToken)}
    />
  );
}
