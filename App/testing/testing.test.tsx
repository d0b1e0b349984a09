/*
 * Checks the test helpers themselves by way of a tiny screen: `renderInApp` must deliver a
 * signed-in student, and the screen's request must reach the server that `localServer` started.
 * The screen shows the student on arrival, and a press loads charges and navigates with them.
 */
import {type NavigationProp, useNavigation} from '@react-navigation/native';
import {screen, userEvent} from '@testing-library/react-native';
import {Text} from 'react-native';

import {mainApi} from '@/api/main/MainApi';
import {dataOf} from '@/core/http/dataOf';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {localServer} from './localServer';
import {renderInApp} from './renderInApp';

/**
 * Registers its hooks for the whole file, so it has to be called outside the test.
 */
const server = localServer();

function Charges() {
  const {userDetail, tipoAluno} = useGlobalContextService();
  const api = mainApi();
  const navigation = useNavigation<NavigationProp<Record<string, object | undefined>>>();
  // Navigates only after the answer has come, so the placeholder's text also proves that the data
  // arrived.
  const open = async () => {
    const data = dataOf(await api.getCobrancasEmAberto());
    navigation.navigate('FinanceiroScreen', {boletos: data?.map(({boleto}) => boleto)});
  };
  return <Text onPress={open}>{`${userDetail?.nmUsuario}, ${tipoAluno}`}</Text>;
}

test('a screen finds its student signed in, and its requests reach the local server', async () => {
  await renderInApp(<Charges />, {login: '653456-7', routes: ['FinanceiroScreen']});
  // `findByText` waits, which is needed because `Context` shows nothing until the token is set.
  await userEvent.press(await screen.findByText('LEANDRO SOARES MACEDO, colaborador'));

  // `OtherScreen` prints the route's params as JSON, so the numbers can be compared as text.
  expect(await screen.findByText('FinanceiroScreen {"boletos":[7001,7002,7003,700123]}')).toBeTruthy();
  // Asks the server too, which shows that the answer came from there.
  const [charges] = await server.control.received('getCobrancasEmAberto');
  expect(charges.status).toBe(200);
});
