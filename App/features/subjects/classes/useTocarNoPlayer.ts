import type {DadosAulaPlayer} from '@/features/player/public/EstadoPlayerAula';
import {useAcessoAoPlayer} from '@/features/player/public/WrapperAssistirAulaContext';
import type {ContextoDaAula, PropsDaLista} from './AulasDaDisciplina';
import type {LinhaAula} from './LinhaAula';

type DadosDaLista = Pick<
  DadosAulaPlayer,
  'dsLabel' | 'cdTela' | 'renderListagem' | 'listagemProps' | 'flLista'
>;

/** Plays a class in the app's own player. Closes the sheet with the list, which would cover the player. */
export function useTocarNoPlayer({rbSheetRef}: PropsDaLista, dadosDaLista: DadosDaLista) {
  const {setEstadoPlayer} = useAcessoAoPlayer();

  return ({dados}: LinhaAula, {disciplina, templateUrl}: ContextoDaAula) => {
    const data = {...dadosDaLista, ...dados, disciplina, cdShortName: disciplina.cdShortname ?? ''};
    setEstadoPlayer(antes => ({
      ...antes,
      flPlayerPrimeiroPlano: true,
      flExpandirPlayer: true,
      flMinimizado: false,
      templateUrl,
      data,
    }));
    rbSheetRef?.current?.close();
  };
}
