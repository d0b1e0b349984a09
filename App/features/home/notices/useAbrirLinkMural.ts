import {pause} from '../../../core/hooks/pause';
import {useOnTop} from '../../../core/hooks/useOnTop';
import {useSend} from '../../../core/hooks/useSend';
import {navigate} from '../../../core/navigation/navigate';
import {links} from '../../../core/platform/phone/links';
import {EnvironmentConfig} from '../../../core/settings/EnvironmentConfig';
import {useRegraAcessoService} from '../../login/public/useRegraAcessoService';

// The host is read with a regular expression, because React Native's `URL` class is incomplete.
const [, hostPortal] = /^\w+:\/\/([^/:?#]+)/.exec(EnvironmentConfig.baseURLWeb) ?? [];

const levaAoPortal = (dsLink: string) => dsLink.includes(hostPortal) && !dsLink.includes('/cpa/redirect');

// It takes a moment until the other app appears. A second tap during this time must not open the link again.
const ESPERA_DO_OUTRO_APP = 1000;

/**
 * Opens the link of a notice outside the app. A link to the students' web portal isn't opened, because the app
 * replaces that portal. Instead the student sees the tasks that they must do first (`regras de acesso`), if there are
 * any.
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
