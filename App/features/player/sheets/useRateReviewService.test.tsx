/*
 * Tests that a review is asked for only if the university has the service switched on and the
 * phone can do it. A small component loads the services from the local server and calls `avaliar`
 * when pressed, and the calls recorded by `norvelPort` are then counted.
 */
import {screen, userEvent} from '@testing-library/react-native';
import {Text} from 'react-native';

import {useLoad} from '@/core/hooks/useLoad';
import {norvelPort} from '@/core/platform/norvelPort';
import {useServicos} from '@/shared/access/useServicos';
import {localServer} from '@/testing/localServer';
import {renderInApp} from '@/testing/renderInApp';
import {useRateReviewService} from './useRateReviewService';

const server = localServer();

function Avaliar() {
  const {avaliar} = useRateReviewService();
  const {flFetching} = useLoad(useServicos().refresh);
  // Hidden while loading, so a press can't come before the services are known.
  return flFetching ? null : <Text onPress={avaliar}>Avaliar</Text>;
}

test.each([
  ['the university wants it and the phone can', true, true, 2],
  ['the university does not want it', false, true, 0],
  ['the phone can not', true, false, 0],
])('each call asks for a review in the store where %s', async (_, RATE_REVIEW, storeReview, pedidos) => {
  // The record is shared by the cases, so each one empties it first.
  norvelPort.calls.length = 0;
  norvelPort.values.storeReview = storeReview;
  await server.control.change('', 'servicos', {RATE_REVIEW});
  await renderInApp(<Avaliar />);
  const avaliar = await screen.findByText('Avaliar');
  await userEvent.press(avaliar);
  await userEvent.press(avaliar);
  expect(norvelPort.calls.filter(({port}) => port === 'storeReview')).toHaveLength(pedidos);
});
