/*
 * Pins the order in which `press` asks the handlers, by recording their names.
 */
import {backHandlers} from './backHandlers';

test('going back asks what lies above the screens first, then the latest screen', () => {
  const handlers = backHandlers();
  const asked: string[] = [];
  const add = (name: string, isAbove?: boolean) =>
    handlers.add(() => {
      asked.push(name);
      return name === 'home';
    }, isAbove);
  // Registered before 'home', whose true ends each call before this one's turn.
  add('never asked');
  add('home');
  const closeMenu = add('menu', true);
  add('late screen');

  expect(handlers.press()).toBe(true);
  closeMenu();
  expect(handlers.press()).toBe(true);
  expect(asked).toEqual(['menu', 'late screen', 'home', 'late screen', 'home']);
});
