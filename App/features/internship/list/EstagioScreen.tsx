import {EstagioProvider} from '../EstagioProvider';
import {EstagioContainerScreen} from './EstagioContainerScreen';

/** The list of the student's internships. From here the student does everything for them, such as clocking in. */
export default function EstagioScreen() {
  return (
    <EstagioProvider>
      <EstagioContainerScreen />
    </EstagioProvider>
  );
}
