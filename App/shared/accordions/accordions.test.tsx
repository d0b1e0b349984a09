import {act, fireEvent, render, screen, userEvent} from '@testing-library/react-native';
import {AccessibilityInfo, Text} from 'react-native';

import {AppProviders} from '@/AppProviders';
import {CustomAccordionComponent} from './CustomAccordionComponent';
import {SharedAccordionComponent} from './SharedAccordionComponent';
import {SharedCarouselComponent} from './SharedCarouselComponent';

const show = (element: React.ReactElement) => render(element, {wrapper: AppProviders});
const content = () => <Text>Conteúdo</Text>;

test('a section opens and closes at a press on its title', async () => {
  await show(<SharedAccordionComponent dsTitulo="AO VIVO E SOB DEMANDA" />);
  const title = screen.getByText('Ao vivo e sob demanda');
  expect(screen.queryByText('Não há conteúdo nesta seção')).toBeNull();
  await userEvent.press(title);
  expect(screen.getByText('Não há conteúdo nesta seção')).toBeOnTheScreen();
  await userEvent.press(title);
  expect(screen.queryByText('Não há conteúdo nesta seção')).toBeNull();
});

test.each([
  ['its content, whatever the data', {isStatic: true}, 'Conteúdo'],
  ['that there is nothing', {data: []}, 'Nenhum certificado'],
  ['what was found', {data: [1]}, 'Conteúdo'],
])('an open section shows %s', async (_, props, text) => {
  await show(
    <CustomAccordionComponent
      titulo="Certificados"
      expanded={[1]}
      emptyMessage="Nenhum certificado"
      renderAccordionContent={content}
      {...props}
    />,
  );
  expect(screen.getByText(text)).toBeOnTheScreen();
  expect(screen.queryByLabelText('Carregando')).toBeNull();
});

test('a section without data yet shows that it loads; with an empty list as `expanded` it stays closed', async () => {
  await show(<CustomAccordionComponent titulo="Certificados" expanded />);
  expect(screen.getByLabelText('Carregando')).toBeOnTheScreen();
  await show(<CustomAccordionComponent titulo="Certificados" expanded={[]} />);
  expect(screen.queryByLabelText('Carregando')).toBeNull();
});

test.each([
  ['increment', 'Página 2 de 3'],
  ['decrement', 'Página 3 de 3'],
])(
  'a screen reader turns the pages of a carousel (%s), which stands still meanwhile',
  async (action, name) => {
    jest.mocked(AccessibilityInfo.isScreenReaderEnabled).mockResolvedValue(true);
    jest.useFakeTimers();
    await show(<SharedCarouselComponent data={[1, 2, 3]} customRenderItem={page => <Text>{page}</Text>} />);
    await act(() => jest.advanceTimersByTimeAsync(10_000));
    const pages = screen.getByRole('adjustable');
    expect(pages).toHaveAccessibleName('Página 1 de 3');
    await fireEvent(pages, 'accessibilityAction', {nativeEvent: {actionName: action}});
    await act(() => jest.runOnlyPendingTimersAsync());
    expect(pages).toHaveAccessibleName(name);
    jest.useRealTimers();
  },
);
