/*
 * Renders the countdown under fake timers and checks what a screen reader would be told, by
 * reading the accessibility label of the caption line. `mostrar` builds a reading taken at the
 * current fake time, and advancing the timers also moves `Date.now()`, from which the count
 * starts.
 */
import {act, render, screen} from '@testing-library/react-native';

import {AppProviders} from '@/AppProviders';
import type {Leitura} from './relogioDaProva';
import {TempoRestante} from './TempoRestante';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const mostrar = (segundos: number, info: Partial<Leitura['info']> = {}) => {
  const leitura: Leitura = {
    info: {idQuestionarioAluno: 1, idQuestionario: 2, nrTempoPermanencia: 10, ...info},
    contagem: {segundos, desde: Date.now()},
    lidaEm: Date.now(),
    flCorria: false,
    flLenta: false,
  };
  return render(
    <AppProviders>
      <TempoRestante leitura={leitura} flSemResposta={false} />
    </AppProviders>,
  );
};
const falado = () => screen.getByText(/^Tempo Mínimo/).props.accessibilityLabel;
const MINIMO = 'Tempo Mínimo de Avaliação: 10 min.';

test('a screen reader tells once at ten minutes that the time runs short, and once more at five', async () => {
  await mostrar(602);
  const falas = [falado()];
  // 310 steps take the count from 602 to 292 seconds, past both limits: below 600 and down to 300.
  for (let segundo = 0; segundo < 310; segundo++) {
    await act(() => jest.advanceTimersByTime(1000));
    // Only a label that changed is kept, so a warning that came and went would lengthen the list.
    if (falado() !== falas.at(-1)) falas.push(falado());
  }
  expect(falas).toEqual([
    MINIMO,
    `Faltam menos de 10 minutos. ${MINIMO}`,
    `Faltam menos de 5 minutos. ${MINIMO}`,
  ]);
});

test('a mock exam whose time is unknown tells none', async () => {
  await mostrar(0, {nmDisciplina: 'VAVERAV-ID', flIniciado: false});
  expect(screen.getByText('Tempo restante: --:--')).toBeTruthy();
  expect(falado()).toBe(MINIMO);
});
