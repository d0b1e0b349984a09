/*
 * Shows two placeholder lines of different widths while text is loading.
 */
import {SharedTextoLinhaUnicaPlaceHolderComponent} from '@/shared/lists/SharedTextoLinhaUnicaPlaceHolderComponent';

export const LinhasCarregando = () => (
  <>
    <SharedTextoLinhaUnicaPlaceHolderComponent width="100%" />
    <SharedTextoLinhaUnicaPlaceHolderComponent width="80%" />
  </>
);
