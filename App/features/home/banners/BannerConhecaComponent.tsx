import {SharedTextoH5Component} from '../../../shared/texts/SharedTextoH5Component';
import {BannersConheca} from './BannersConheca';

interface Props {
  banner?: (typeof BannersConheca)[keyof typeof BannersConheca];
}

export function BannerConhecaComponent({banner = BannersConheca.EAD}: Props) {
  return <SharedTextoH5Component>{banner.dsTitulo}</SharedTextoH5Component>;
}
