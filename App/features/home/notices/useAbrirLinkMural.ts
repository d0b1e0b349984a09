import {pause} from '../../../core/hooks/pause';
import {useOnTop} from '../../../core/hooks/useOnTop';
import {useSend} from '../../../core/hooks/useSend';
import {navigate} from '../../../core/navigation/navigate';
import {links} from '../../../core/platform/phone/links';
import {EnvironmentConfig} from '../../../core/settings/EnvironmentConfig';
import {useRegraAcessoService} from '../../login/public/useRegraAcessoService';

// The platform's URL class is incomplete on the phone.
const [, hostPortal] = /^\w+:\/\/([^/:?#]+)/.exec(EnvironmentConfig.baseURLWeb) ?? [];

const levaAoPortal = (dsLink: string) => dsLink.includes(hostPortal) && !dsLink.includes('/cpa/redirect');

// Until the other app has come up, a second tap still meets this one.
const ESPERA_DO_OUTRO_APP = 1000;

/**
 * Opens a notice's link outside the app. One into the students' web portal, which the app stands for, leads to what
 * the student has to do first, if there is anything.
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
