import {SharedContainerPlaceHolderComponent} from '../../../shared/lists/SharedContainerPlaceHolderComponent';

export function SharedGridCategoriasDisciplinasComponent() {
  return <SharedContainerPlaceHolderComponent height={300} />;
}
