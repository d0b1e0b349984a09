/*
 * Joins everything the class player does: its visible form, the class being played, saving the
 * position and the actions on the link and opinion. The form lives in the shared context, while
 * the fast-changing playback data lives in `aula`, a store that can be read without rendering. New
 * data in the context starts or updates a class, and a change or close first saves the position of
 * the class that is left.
 */
import {useEffect, useEffectEvent, useLayoutEffect, useRef, useState, useSyncExternalStore} from 'react';

import {useHoldBack} from '@/core/hooks/useHoldBack';
import {openAddress} from '@/shared/files/openAddress';
import type {ToastHostRef} from '@/shared/toasts/toast';
import type {DadosAulaPlayer} from '../public/EstadoPlayerAula';
import {useWrapperAssistirAula} from '../public/WrapperAssistirAulaContext';
import {criarAulaEmVigor} from './criarAulaEmVigor';
import {flMesmaAula, statusDa} from './dadosDaAula';
import {flYoutube} from './enderecos';
import {PLAYER_STATES} from './EstadoDaAula';
import {type Posicao, posicaoASalvar, posicaoNoInicio} from './posicaoASalvar';
import {entrarEmTelaCheia, expandir, fechar, minimizar, sairDaTelaCheia} from './transicoes';
import {useLinkDaAula} from './useLinkDaAula';
import {useOpiniao} from './useOpiniao';
import {useResolverAula} from './useResolverAula';
import {useSalvarLugar} from './useSalvarLugar';

export function useWrapperAssistirAulaComponentState() {
  const [estado, setEstado] = useWrapperAssistirAula();
  // The state initialiser runs once, so the same store serves all renders.
  const [aula] = useState(criarAulaEmVigor);
  const toastRef = useRef<ToastHostRef>(null);
  const {resolver, repetir} = useResolverAula(aula);

  const salvar = useSalvarLugar(aula);
  // The default value reads the position at the call, before `entrar` clears the class.
  const fecharPlayer = (posicao: Posicao | undefined = posicaoASalvar(aula.ler())) => {
    void salvar(posicao);
    // A second tap on "close" must not save the position again.
    aula.entrar();
    setEstado(fechar);
  };

  // The same class can arrive again with fresh data. It then keeps its position, and its links are
  // searched again only if there is no active one or the status has changed.
  const aoReceberAula = useEffectEvent((data: DadosAulaPlayer) => {
    const antes = aula.ler();
    if (!flMesmaAula(antes.data, data)) {
      void salvar(posicaoASalvar(antes));
      aula.entrar(data);
      resolver(data);
      return;
    }
    aula.mudar({data, curtiu: data.aula.curtiu});
    if (!antes.dsLinkAtivo || statusDa(antes.data) !== statusDa(data)) resolver(data);
  });
  const {data} = estado;
  // A layout effect, so the store has the new class before the screen is drawn.
  useLayoutEffect(() => {
    if (data) aoReceberAula(data);
  }, [data]);

  const dsLinkAtivo = useSyncExternalStore(aula.assinar, () => aula.ler().dsLinkAtivo);
  const assistirFora = useEffectEvent(async (link: string) => {
    const {data: daAula} = aula.ler();
    if ((await openAddress(link)) !== 'aberto') return;
    // Opening the address takes time, and the student may have chosen another class by then, which
    // must stay open.
    const agora = aula.ler();
    if (agora.data && flMesmaAula(agora.data, daAula)) fecharPlayer(posicaoNoInicio(agora.data));
  });
  useEffect(() => {
    if (dsLinkAtivo && flYoutube(dsLinkAtivo)) void assistirFora(dsLinkAtivo);
  }, [dsLinkAtivo]);

  const onSairDaTelaCheia = () => {
    setEstado(sairDaTelaCheia);
    aula.mudar({playerState: PLAYER_STATES.PLAYING});
  };
  // From full screen, "back" leads to the expanded player, then to the minimised one; after that
  // it isn't handled here.
  useHoldBack(() => {
    if (estado.flFullScreen) onSairDaTelaCheia();
    else if (estado.flExpandirPlayer) setEstado(minimizar);
    else return false;
    return true;
  }, true);

  return {
    estado,
    aula,
    toastRef,
    onMaximizar: () => setEstado(expandir),
    onMinimizar: () => setEstado(minimizar),
    onTelaCheia: () => setEstado(entrarEmTelaCheia),
    onSairDaTelaCheia,
    // Wrapped, so that a press event from a button can't be taken for `posicao`.
    fecharPlayer: () => fecharPlayer(),
    onRefresh: () => void repetir(),
    ...useLinkDaAula(aula, toastRef),
    ...useOpiniao(aula),
  };
}
