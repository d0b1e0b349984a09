/*
 * Checks the cache of subject lookups by counting the requests that the test server receives.
 */
import {screen, userEvent, waitFor} from '@testing-library/react-native';
import {Text} from 'react-native';

import {session} from '@/core/session/session';
import {localServer} from '@/testing/localServer';
import {renderInApp} from '@/testing/renderInApp';
import {useEdtechLinkService} from './useEdtechLinkService';

const server = localServer();

function Material() {
  const {montarUrlComParametros} = useEdtechLinkService();
  return <Text onPress={() => montarUrlComParametros('https://a', 'CALC1_51_2026')}>Abrir</Text>;
}

test('a subject is looked up once, and anew for the next student, whose course may be another', async () => {
  // `vezes` is the total since the test began, not the number caused by this press. Calling it
  // twice with 1 therefore shows that the second press sent nothing.
  const buscas = async (vezes: number) => {
    await userEvent.press(await screen.findByText('Abrir'));
    await waitFor(async () =>
      expect(await server.control.received('getDisciplinasByShortname')).toHaveLength(vezes),
    );
  };
  await renderInApp(<Material />);
  await buscas(1);
  await buscas(1);
  // Stands for the change of student, which empties the cache.
  session.raise();
  await buscas(2);
});
