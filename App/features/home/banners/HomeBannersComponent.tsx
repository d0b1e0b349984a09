import {SharedContainerPlaceHolderComponent} from '../../../shared/lists/SharedContainerPlaceHolderComponent';

export function HomeBannersComponent() {
  return <SharedContainerPlaceHolderComponent height={100} />;
}
