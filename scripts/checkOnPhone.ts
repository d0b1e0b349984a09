// Runs the Android app on a simulated phone, which reports what a real one would refuse or crash at.
import assert from 'node:assert/strict';

import type {navigationRef} from '../App/core/navigation/navigate.ts';
import type {RouteName} from '../App/core/navigation/routeTypes.ts';
import type {exemplosDeTelas} from '../App/features/gallery/exemplosDeTelas.ts';
import {start} from '../local-server/start.ts';
import {buildBundle} from './phone/buildBundle.ts';
import {secrets} from './phone/expoModules.ts';
import {arriveAt, faults, report} from './phone/faults.ts';
import {checkNativeCalls} from './phone/nativeCalls.ts';
import {openScreens} from './phone/openScreens.ts';
import {dialogs} from './phone/reactModules.ts';
import {readApp} from './phone/readApp.ts';
import {emit, realm} from './phone/realm.ts';
import {startApp} from './phone/startApp.ts';
import {buttons, isTab, labelOf, press, pressNamed, settled, signIn} from './phone/student.ts';
import type {Node} from './phone/views.ts';

const PRESSES = 3;
/** Buttons of the same name are pressed only once, tabs once on each screen. "Sair" would end the session. */
const pressed = new Set(['Sair']);
const nameOn = (screen: RouteName, button: Node) =>
  isTab(button) ? `${screen}, ${labelOf(button)}` : labelOf(button);

async function open(screen: RouteName, params?: object, place: string = screen) {
  arriveAt(place);
  (realm.norvelNavigation as typeof navigationRef).reset({index: 0, routes: [{name: screen, params}]});
  await settled();
}

async function tryOut(screen: RouteName) {
  await open(screen);
  for (let presses = 0; presses < PRESSES; presses++) {
    const button = buttons().find(button => !pressed.has(nameOn(screen, button)));
    if (!button) return;
    pressed.add(nameOn(screen, button));
    arriveAt(`${screen}, "${labelOf(button)}"`);
    await press(button);
  }
}

/** An example has an undefined parameter if this student has no data for it. */
async function openExamples() {
  const endingTheSession = ['QuizNpsScreen', 'RegrasAcessoScreen'];
  let opened = 0;
  for (const [screen, examples] of Object.entries(realm.norvelExamples as typeof exemplosDeTelas)) {
    if (endingTheSession.includes(screen)) continue;
    for (const [title, example] of Object.entries(examples)) {
      const params = typeof example === 'function' ? await example() : example;
      if (Object.values(params ?? {}).includes(undefined)) continue;
      await open(screen as RouteName, params, [screen, title].filter(Boolean).join(', '));
      opened++;
    }
  }
  return opened;
}

async function goBack() {
  emit('hardwareBackPress');
  await settled();
}

async function watchClass() {
  const pressAll = async (...labels: string[]) => {
    for (const label of labels) {
      arriveAt(`Class player, "${label}"`);
      await pressNamed(label);
    }
  };
  await open('ListagemDisciplinasScreen');
  await pressAll('Matriculadas', 'Cálculo i', 'Aulas Conceituais', 'Assistir');
  // The class continues in the small player in a corner of the screen, which has these buttons.
  await goBack();
  await pressAll('Mais opções', 'Fechar');
}

async function openDialog() {
  await open('HomeScreen');
  await goBack();
  const {title, buttonNegative, buttonPositive} = dialogs.at(-1) ?? {};
  assert.deepEqual(
    {title, buttonNegative, buttonPositive},
    {title: 'Deseja minimizar?', buttonNegative: 'Cancelar', buttonPositive: 'Sim, desejo'},
    "The phone's dialog has another title or other buttons than the app gives it",
  );
}

async function checkLogin() {
  assert.deepEqual(
    [...secrets.values()].sort(),
    ['123456-7', 'norvel123'],
    "The credential store doesn't keep the login",
  );
}

async function tryOutAll() {
  const building = buildBundle();
  const app = readApp();
  checkNativeCalls(app);
  const {url} = await start();
  const bundle = await building;
  arriveAt('Sign-in');
  startApp(bundle, url);
  await signIn('1234567', 'norvel123');
  for (const check of [checkLogin, openDialog, watchClass]) await check().catch(report);
  // The first two are passed at the sign-in. The last one signs in an applicant, so it comes at the end.
  const apart: RouteName[] = ['SplashScreen', 'LoginScreen', 'CaptacaoInscricaoWrapperScreen'];
  const screens = openScreens(app).filter(screen => !apart.includes(screen));
  for (const screen of screens) await tryOut(screen);
  const examples = await openExamples();
  await tryOut(apart[2]);
  console.log(
    `${screens.length + 1} screens and ${examples} examples opened, ${pressed.size} buttons pressed`,
  );
}

await tryOutAll().catch(report);
for (const [fault, places] of faults) console.error(`${[...places].join('\n')}:\n  ${fault}\n`);
process.exit(faults.size ? 1 : 0);
