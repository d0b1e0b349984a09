// Part of "npm test -- --builds": runs the Android bundle on a phone without a screen. A student signs in, opens every
// screen that needs no parameters and presses a little; what a phone refuses or crashes on fails.
import type {navigationRef} from '../App/core/navigation/navigate.ts';
import type {RouteName} from '../App/core/navigation/routeTypes.ts';
import {start} from '../local-server/start.ts';
import {buildBundle} from './phone/buildBundle.ts';
import {arriveAt, faults, report} from './phone/faults.ts';
import {openScreens} from './phone/openScreens.ts';
import {realm} from './phone/realm.ts';
import {startApp} from './phone/startApp.ts';
import {buttons, labelOf, press, settled, signIn} from './phone/student.ts';

const PRESSES = 3;
/** Each is pressed once, wherever it shows. What ends the session is left alone. */
const pressed = new Set(['Sair']);

async function tryOut(screen: RouteName) {
  arriveAt(screen);
  (realm.norvelNavigation as typeof navigationRef).reset({index: 0, routes: [{name: screen}]});
  await settled();
  for (let presses = 0; presses < PRESSES; presses++) {
    const button = buttons().find(button => !pressed.has(labelOf(button)));
    if (!button) return;
    const label = labelOf(button);
    pressed.add(label);
    arriveAt(`${screen}, "${label}"`);
    await press(button);
  }
}

async function tryOutAll() {
  const [bundle, {url}] = await Promise.all([buildBundle(), start()]);
  startApp(bundle, url);
  await signIn('1234567', 'norvel123');
  // The student has come through these two.
  const screens = openScreens().filter(screen => !['SplashScreen', 'LoginScreen'].includes(screen));
  for (const screen of screens) await tryOut(screen);
  console.log(`${screens.length} screens opened, ${pressed.size} buttons pressed`);
}

await tryOutAll().catch(report);
for (const [fault, places] of faults) console.error(`${[...places].join('\n')}:\n  ${fault}\n`);
process.exit(faults.size ? 1 : 0);
