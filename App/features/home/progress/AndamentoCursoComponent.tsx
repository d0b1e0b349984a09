import {SharedContainerPlaceHolderComponent} from '../../../shared/lists/SharedContainerPlaceHolderComponent';

export function AndamentoCursoComponent() {
  return <SharedContainerPlaceHolderComponent height={300} />;
}
