import {SharedContainerPlaceHolderComponent} from '../../../shared/lists/SharedContainerPlaceHolderComponent';

export function BannerEspacoCalouroComponent() {
  return <SharedContainerPlaceHolderComponent height={73} />;
}
