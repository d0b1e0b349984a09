/*
 * Hands a tapped lesson to the player: the returned function merges the list's fields with those
 * of the row, writes them into the player's state, brings the player to the front and closes the
 * sheet.
 */
import type {DadosAulaPlayer} from '@/features/player/public/EstadoPlayerAula';
import {useAcessoAoPlayer} from '@/features/player/public/WrapperAssistirAulaContext';
import type {ContextoDaAula, PropsDaLista} from './AulasDaDisciplina';
import type {LinhaAula} from './LinhaAula';

type DadosDaLista = Pick<
  DadosAulaPlayer,
  'dsLabel' | 'cdTela' | 'renderListagem' | 'listagemProps' | 'flLista'
>;

export function useTocarNoPlayer({rbSheetRef}: PropsDaLista, dadosDaLista: DadosDaLista) {
  const {setEstadoPlayer} = useAcessoAoPlayer();

  return ({dados}: LinhaAula, {disciplina, templateUrl}: ContextoDaAula) => {
    // The spread order matters: a field that both carry comes from the row, and disciplina and
    // cdShortName override both.
    const data = {...dadosDaLista, ...dados, disciplina, cdShortName: disciplina.cdShortname ?? ''};
    setEstadoPlayer(antes => ({
      ...antes,
      flPlayerPrimeiroPlano: true,
      flExpandirPlayer: true,
      flMinimizado: false,
      templateUrl,
      data,
    }));
    // The sheet with the list would cover the player.
    rbSheetRef?.current?.close();
  };
}
