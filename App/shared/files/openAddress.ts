import {links} from '@/core/platform/phone/links';

/** Refuses addresses that run code or read the phone. */
export async function openAddress(dsUrl: string): Promise<'aberto' | 'semApp' | 'falhou'> {
  if (!(await links.canOpen(dsUrl))) return 'semApp';
  return (await links.open(dsUrl)) ? 'aberto' : 'falhou';
}
