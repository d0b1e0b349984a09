import {links} from '@/core/platform/phone/links';

/** Opens an address outside the app, in the browser or the app that it belongs to. */
export async function openAddress(dsUrl: string): Promise<'aberto' | 'semApp' | 'falhou'> {
  if (!(await links.canOpen(dsUrl))) return 'semApp';
  return (await links.open(dsUrl)) ? 'aberto' : 'falhou';
}
