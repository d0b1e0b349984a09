/*
 * Tests the notes that make the app ask before a charge is paid a second time. The tests sign a
 * student in, write notes through `pagamentoNoAparelho`, and then read them back directly or
 * through `querPagar` with a mocked dialog.
 */
import {dialog} from '@/core/platform/dialog';
import {keyValue} from '@/core/platform/storage/keyValue';
import {session} from '@/core/session/session';
import {pagamentoNoAparelho, querPagar} from './pagamentoNoAparelho';

/**
 * With the same number this stands for a restart, with another one for a change of student.
 */
const entrar = async (cdUsuario: string) => {
  session.raise();
  await keyValue.set('userDetail', JSON.stringify({cdUsuario}));
};

/** Presses "Pagar", and answers a question with `resposta`. */
async function tentar(boleto: number, resposta = 'Não') {
  // The mock has to press a button, because the promise behind the question settles only in
  // `onPress`.
  const perguntar = jest
    .spyOn(dialog, 'alert')
    .mockImplementation((_titulo, _mensagem, botoes) =>
      botoes?.find(({text}) => text === resposta)?.onPress?.(),
    );
  const flPaga = await querPagar({boleto});
  // Read before `mockRestore`, which also clears the recorded calls.
  const flPerguntado = perguntar.mock.calls.length > 0;
  perguntar.mockRestore();
  return {flPaga, flPerguntado};
}

test('a charge that may be paid already is paid again only when its student says so', async () => {
  const livre = {flPaga: true, flPerguntado: false};
  await entrar('1');
  expect(await tentar(7002)).toEqual(livre);
  await (await pagamentoNoAparelho({boleto: 7002})).anotar();
  // As after a restart of the app.
  await entrar('1');
  expect(await tentar(7002)).toEqual({flPaga: false, flPerguntado: true});
  expect(await tentar(7002, 'Sim')).toEqual({flPaga: true, flPerguntado: true});
  expect(await tentar(7003)).toEqual(livre);

  // Notes belong to a student: the second one is not asked about a charge that the first one paid.
  await entrar('2');
  expect(await tentar(7002)).toEqual(livre);
  await entrar('1');
  await (await pagamentoNoAparelho({boleto: 7002})).esquecer();
  expect(await tentar(7002)).toEqual(livre);
});

test('an agreement is known by either number; a payment by NuPay can be asked for during a day', async () => {
  jest.useFakeTimers();
  await entrar('1');
  await (await pagamentoNoAparelho({boleto: 91})).anotar({code: 'NU1'});
  // The note lies under 91, which this charge has as its second number.
  const doAcordo = await pagamentoNoAparelho({boleto: 8001, marelva: '91'});
  expect(doAcordo.emCurso()).toEqual({code: 'NU1'});
  // After 25 hours the payment no longer counts as running, but its note is kept for 60 days.
  jest.setSystemTime(Date.now() + 25 * 60 * 60 * 1000);
  expect(doAcordo.emCurso()).toBeUndefined();
  expect(doAcordo.isAnotado()).toBe(true);
});

test('a payment that fails takes back its own note, never that of another one', async () => {
  await entrar('3');
  const cobranca = await pagamentoNoAparelho({boleto: 7002});
  const esquecer = await cobranca.iniciar();
  // The failure of the first payment must not remove the note of the second.
  await cobranca.iniciar();
  // Two starts make a count of 2, and taking one back leaves 1, so the charge is still noted.
  await esquecer();
  expect(cobranca.isAnotado()).toBe(true);
  await cobranca.esquecer();
  expect(cobranca.isAnotado()).toBe(false);

  await cobranca.iniciar();
  await cobranca.anotar({code: 'NU2'});
  // The undone start takes the count from 2 back to 1 and leaves the stored code alone.
  await (
    await cobranca.iniciar()
  )();
  expect(cobranca.emCurso()).toEqual({code: 'NU2'});
  // A payment by card is refused. The bank can still be asked about the NuPay payment.
  await cobranca.iniciar();
  await cobranca.esquecer();
  expect(cobranca.emCurso()).toEqual({code: 'NU2'});
  await cobranca.esquecer({code: 'NU2'});
  expect(cobranca.isAnotado()).toBe(false);
});
