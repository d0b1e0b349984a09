/*
 * Opens WhatsApp and telephone links. Complete addresses and calls go through `openOr`, which
 * alerts on failure; a bare WhatsApp number goes to the app if its scheme can be opened, otherwise
 * to the web.
 */
import {path} from '../http/path';
import {dialog} from '../platform/dialog';
import {links} from '../platform/phone/links';

const isAddress = (text: string) => /^(http|whatsapp)/.test(text);

async function openOr(refusal: string, address: string) {
  // Being able to open an address doesn't mean that opening succeeds, so both answers count.
  if (!(await links.canOpen(address)) || !(await links.open(address))) dialog.alert(refusal);
}

async function abrirWhatsApp(numberOrAddress: string): Promise<void> {
  if (isAddress(numberOrAddress)) return openOr('Link inválido ou não suportado', numberOrAddress);
  const installed = await links.canOpen('whatsapp://send?text=Olá');
  const address = installed
    ? path`whatsapp://send?phone=${numberOrAddress}`
    : path`https://api.whatsapp.com/send?phone=${numberOrAddress}`;
  await links.open(address.text);
}

const abrirTelefone = (number: string): Promise<void> =>
  openOr('Número de telefone não disponível', path`tel:${number}`.text);

export const LinkingUtil = () => ({abrirWhatsApp, abrirTelefone});
