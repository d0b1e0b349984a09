import {SharedContainerPlaceHolderComponent} from '../../../shared/lists/SharedContainerPlaceHolderComponent';

export function HomeAtalhosComponent() {
  return <SharedContainerPlaceHolderComponent height={180} />;
}
