/*
 * Runs the link operations on a phone that can open just the listed schemes. The first table looks
 * at the address opened last, the second at the dialog shown when nothing can be opened.
 */
import {dialogQueue} from '../platform/dialogQueue';
import {norvelPort} from '../platform/norvelPort';
import {LinkingUtil} from './LinkingUtil';

const util = LinkingUtil();
const withWhatsApp = ['https', 'whatsapp', 'tel'];

// The same number leads to the app or to the web, depending on the `whatsapp` scheme; a complete
// address is opened unchanged.
test.each([
  ['abrirWhatsApp', '5547999990000', withWhatsApp, 'whatsapp://send?phone=5547999990000'],
  ['abrirWhatsApp', '5547999990000', ['https'], 'https://api.whatsapp.com/send?phone=5547999990000'],
  [
    'abrirWhatsApp',
    'https://wa.me/5547999990000?text=Olá',
    ['https'],
    'https://wa.me/5547999990000?text=Olá',
  ],
  ['abrirTelefone', '08006420000', withWhatsApp, 'tel:08006420000'],
] as const)('%s of %s on a phone with %j', async (operation, destino, schemes, address) => {
  norvelPort.values.schemes = [...schemes];
  await util[operation](destino);
  // Takes the last `open`, whatever earlier cases have left in the list.
  expect(norvelPort.calls.filter(call => call.operation === 'open').at(-1)?.args).toEqual([address]);
  expect(dialogQueue.current()).toBeUndefined();
});

test.each([
  ['abrirWhatsApp', 'whatsapp://send?phone=1', 'Link inválido ou não suportado'],
  ['abrirTelefone', '08006420000', 'Número de telefone não disponível'],
] as const)('%s tells when the phone cannot open %s', async (operation, destino, title) => {
  norvelPort.values.schemes = [];
  await util[operation](destino);
  const shown = dialogQueue.current();
  expect(shown).toMatchObject({title, buttons: [{text: 'OK'}]});
  // A dialog left in the queue would still be the current one in the next case.
  if (shown) dialogQueue.remove(shown);
});
