import {pause} from '@/core/basics/pause';
import {useOnTop} from '@/core/hooks/useOnTop';
import {useSend} from '@/core/hooks/useSend';
import {navigate} from '@/core/navigation/navigate';
import {links} from '@/core/platform/phone/links';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {useRegraAcessoService} from '@/features/login/public/useRegraAcessoService';

// React Native's `URL` class is incomplete.
const [, hostPortal] = /^\w+:\/\/([^/:?#]+)/.exec(EnvironmentConfig.baseURLWeb) ?? [];

// Students use the app in place of the portal, so such a link only shows pending access rules.
const levaAoPortal = (dsLink: string) => dsLink.includes(hostPortal) && !dsLink.includes('/cpa/redirect');

// In milliseconds. Until the other app appears, a second tap would open the link again.
const ESPERA_DO_OUTRO_APP = 1000;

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
