import {path} from '../http/path';
import {dialog} from '../platform/dialog';
import {links} from '../platform/phone/links';

const isAddress = (text: string) => /^(http|whatsapp)/.test(text);

async function openOr(refusal: string, address: string) {
  if (!(await links.canOpen(address)) || !(await links.open(address))) dialog.alert(refusal);
}

async function abrirWhatsApp(destino: string): Promise<void> {
  if (isAddress(destino)) return openOr('Link inválido ou não suportado', destino);
  const installed = await links.canOpen('whatsapp://send?text=Olá');
  const address = installed
    ? path`whatsapp://send?phone=${destino}`
    : path`https://api.whatsapp.com/send?phone=${destino}`;
  await links.open(address.text);
}

const abrirTelefone = (telefone: string): Promise<void> =>
  openOr('Número de telefone não disponível', path`tel:${telefone}`.text);

export const LinkingUtil = () => ({abrirWhatsApp, abrirTelefone});
