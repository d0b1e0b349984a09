/*
 * Joins the list of accounts with the choice of one and decides what going back means in between.
 */
import {useEffect, useState} from 'react';

import type {PerfilUsuario} from '@/api/main/acessoTypes';
import {useHoldBack} from '@/core/hooks/useHoldBack';
import {screenEvents} from '@/core/log/screenEvents';
import {isOpen} from '@/core/navigation/navigate';
import {desistirDaTroca, sairDoLogin} from '../chain/abrirTelaDeLogin';
import {useContas} from './useContas';
import {useEscolherConta} from './useEscolherConta';

const {logEvent} = screenEvents('SelecaoPerfilScreen');

export function useSelecaoPerfilScreenState(perfis: PerfilUsuario[] | undefined) {
  const {contas, flFetching} = useContas(perfis);
  const {escolher, flEntrando, flEscolheu} = useEscolherConta();
  // Read once, on the first render, because a login can change which screens are open while this
  // one is still shown.
  const [flTrocaDeCurso] = useState(() => isOpen('HomeScreen'));

  useEffect(() => void logEvent('ACESSO A TELA'), [perfis]);

  useHoldBack(() => {
    // Someone switching courses may simply go back until an account is picked. After that, the
    // switch has to be given up through `desistirDaTroca`, and a first login is left through
    // `sairDoLogin`.
    if (flTrocaDeCurso && !flEscolheu) return false;
    void (flTrocaDeCurso ? desistirDaTroca() : sairDoLogin());
    return true;
  });

  return {contas, flFetching: flFetching || flEntrando, onAcessarClick: escolher};
}
