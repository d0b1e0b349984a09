/*
 * Wraps the internship list in its provider, so that the container can read the shared context.
 */
import {EstagioProvider} from '../EstagioProvider';
import {EstagioContainerScreen} from './EstagioContainerScreen';

export default function EstagioScreen() {
  return (
    <EstagioProvider>
      <EstagioContainerScreen />
    </EstagioProvider>
  );
}
