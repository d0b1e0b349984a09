import {useGlobalContextService} from '../../../core/session/GlobalContextProvider';
import {abrirExtensao} from './abrirExtensao';
import {BannerPromovidoComponent} from './BannerPromovidoComponent';
import {gradientes} from './gradientes';

/** Hands the student's newest tokens to the portal. */
export function BannerExtensao({larguraItem}: {larguraItem: number}) {
  const {token, refreshToken} = useGlobalContextService();
  return (
    <BannerPromovidoComponent
      visible
      titulo={'Projeto de\nExtensão'}
      subtitulo="Atividades Acadêmicas de Extensão"
      cdICone="EXTENSAO"
      gradientColors={gradientes.extensao}
      larguraItem={larguraItem}
      onPress={() => abrirExtensao(token, refreshToken)}
    />
  );
}
