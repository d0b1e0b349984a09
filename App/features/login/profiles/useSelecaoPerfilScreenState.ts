import {useNavigation} from '@react-navigation/native';
import {useEffect, useState} from 'react';

import type {PerfilUsuario} from '../../../api/main/acessoTypes';
import {useBackButton} from '../../../core/hooks/useBackButton';
import {useOnTop} from '../../../core/hooks/useOnTop';
import {eventosDaTela} from '../../../core/log/eventosDaTela';
import {isOpen} from '../../../core/navigation/navigate';
import {sairDoLogin} from '../chain/abrirTelaDeLogin';
import {useContas} from './useContas';
import {useEscolherConta} from './useEscolherConta';

const {registrar} = eventosDaTela('SelecaoPerfilScreen');

export function useSelecaoPerfilScreenState(perfis: PerfilUsuario[] | undefined) {
  const {contas, flFetching} = useContas(perfis);
  const {escolher, flEntrando, flEscolheu} = useEscolherConta();
  const navigation = useNavigation();
  const isOnTop = useOnTop();
  const [flTrocaDeCurso] = useState(() => isOpen('HomeScreen'));

  useEffect(() => void registrar('ACESSO A TELA'), [perfis]);

  const flVoltaParaDentro = flTrocaDeCurso && !flEscolheu;
  const onVoltar = () => (flVoltaParaDentro ? navigation.goBack() : void sairDoLogin());
  useBackButton(() => {
    if (flVoltaParaDentro || !isOnTop()) return false;
    onVoltar();
    return true;
  });

  return {contas, flFetching: flFetching || flEntrando, onVoltar, onAcessarClick: escolher};
}
