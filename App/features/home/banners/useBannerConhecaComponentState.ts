/*
 * Adds the press handler to a banner's data, with the EAD banner as default.
 */
import {navigate} from '@/core/navigation/navigate';
import {type BannerConheca, BannersConheca} from './BannersConheca';

export const useBannerConhecaComponentState = ({banner = BannersConheca.EAD}: {banner?: BannerConheca}) => ({
  ...banner,
  onBannerPress: () => navigate(banner.dsRota),
});
