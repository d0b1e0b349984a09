import {EstagioProvider} from '../EstagioProvider';
import {EstagioContainerScreen} from './EstagioContainerScreen';

/** The student's internships, and all that he does for them. */
export default function EstagioScreen() {
  return (
    <EstagioProvider>
      <EstagioContainerScreen />
    </EstagioProvider>
  );
}
