import {pause} from '@/core/basics/pause';
import {useOnTop} from '@/core/hooks/useOnTop';
import {useSend} from '@/core/hooks/useSend';
import {navigate} from '@/core/navigation/navigate';
import {links} from '@/core/platform/phone/links';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {useRegraAcessoService} from '@/features/login/public/useRegraAcessoService';

// The host name of the students' web portal. It is read with a regular expression, because React Native's `URL` class
// is incomplete.
const [, hostPortal] = /^\w+:\/\/([^/:?#]+)/.exec(EnvironmentConfig.baseURLWeb) ?? [];

const levaAoPortal = (dsLink: string) => dsLink.includes(hostPortal) && !dsLink.includes('/cpa/redirect');

// For how many milliseconds a second tap on a link is ignored. It takes a moment until the other app appears, and a
// second tap during this time would open the link again.
const ESPERA_DO_OUTRO_APP = 1000;

/**
 * Opens the link of a notice outside the app. Links to the students' web portal are an exception: students are meant
 * to use the app instead of that portal. After a tap on such a link, the app only checks whether there are tasks that
 * the student must do first (`regras de acesso`), and shows them.
 */
export function useAbrirLinkMural(): (dsLink: string | null | undefined) => void {
  const isOnTop = useOnTop();
  const {buscarRegrasAcesso, gerenciarRegrasAtivas} = useRegraAcessoService();

  const {send: abrirRegrasAcesso} = useSend(async () => {
    const {ok, data} = await buscarRegrasAcesso();
    const regrasAcesso = ok ? gerenciarRegrasAtivas(data) : undefined;
    if (regrasAcesso?.length && isOnTop()) navigate('RegrasAcessoScreen', {regrasAcesso});
  });

  const {send: abrirFora} = useSend(async (dsLink: string) => {
    if ((await links.canOpen(dsLink)) && (await links.open(dsLink))) await pause(ESPERA_DO_OUTRO_APP);
  });

  return dsLink => {
    if (dsLink) void (levaAoPortal(dsLink) ? abrirRegrasAcesso() : abrirFora(dsLink));
  };
}
