/*
 * Checks which host a toast ends up on, what config it carries, and what happens when the host is
 * missing or throws. Two fake hosts play a view's own host and the app-wide one. The app-wide one
 * is registered again before each test, since a test may register null, and the recorded calls are
 * cleared so that no test counts those of another.
 */
import {registerToast, toast} from './toast';
import {ToastUtil} from './ToastUtil';

const {getConfig, getErrorConfig, getSuccessConfig, getWarningConfig, mostrar, show} = ToastUtil;

const app = {show: jest.fn()};
const view = {show: jest.fn()};

beforeEach(() => {
  jest.clearAllMocks();
  registerToast(app);
});

it.each([
  {holder: {current: view}, title: [view], plain: [view]},
  {holder: {current: null}, title: [], plain: [app]},
  {holder: undefined, title: [], plain: [app]},
])('chooses the host for $holder', ({holder, title, plain}) => {
  // Lists the hosts called since the last clear, so an empty list means that the toast was
  // dropped.
  const hosts = () => [view, app].filter(({show}) => show.mock.calls.length);
  mostrar({dsTitulo: 'Sucesso!', config: getSuccessConfig, ref: holder});
  expect(hosts()).toEqual(title);
  // Otherwise the call that `mostrar` made would still count for `show`.
  jest.clearAllMocks();
  show('Código copiado', holder);
  expect(hosts()).toEqual(plain);
});

it('takes the app-wide host itself, and nothing while that is not drawn', () => {
  mostrar({dsTitulo: 'Falha', dsSubtitulo: 'Sem rede', config: getErrorConfig, ref: toast, duration: 10000});
  expect(app.show).toHaveBeenCalledWith('Sem rede', {
    type: 'error',
    animationDuration: 100,
    duration: 10000,
    data: {title: 'Falha'},
  });
  // `toast` is a live import, so the next call passes null as its `ref`.
  registerToast(null);
  mostrar({dsTitulo: 'Falha', config: getErrorConfig, ref: toast});
  show('Falha');
  expect(app.show).toHaveBeenCalledTimes(1);
});

it('keeps a failure of the host to itself', () => {
  // Throws for one call only: `clearAllMocks` would leave a lasting implementation in place.
  view.show.mockImplementationOnce(() => {
    throw new Error('gone');
  });
  expect(() => mostrar({config: getWarningConfig, ref: {current: view}})).not.toThrow();
});

it('shows every kind for two seconds unless told otherwise', () => {
  expect(getConfig()).toEqual({type: 'info', animationDuration: 100, duration: 2000, data: {title: ''}});
  expect(getWarningConfig('Atenção')).toMatchObject({type: 'warning', duration: 2000});
  expect(getWarningConfig('Atenção', 100)).toMatchObject({duration: 100});
});
