/*
 * Builds the list of settings rows and the ref that opens the appearance sheet. The password row
 * is fixed, while the others depend on the environment and on the number of accounts.
 */
import {useRef} from 'react';

import {useLoad} from '@/core/hooks/useLoad';
import {navigate} from '@/core/navigation/navigate';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {useAuthService} from '@/shared/access/useAuthService';
import type {BottomSheetRef} from '@/shared/sheets/SharedBottomSheetComponent';

interface ItemConfiguracao {
  dsTitulo: string;
  acao: () => void;
}

const {flDev, flHmg} = EnvironmentConfig;

export function useConfiguracoesScreenState(flConsultarUsuarios: boolean) {
  const {getQuantidadeUsuarios} = useAuthService();
  const bottomSheetAparenciaRef = useRef<BottomSheetRef>(null);
  // When no count is wanted the load succeeds without data, so the number below falls back to 0
  // and the course row stays out. The flag becomes 0 or 1 to serve as the load's key.
  const usuarios = useLoad(async () => (flConsultarUsuarios ? getQuantidadeUsuarios() : {ok: true}), {
    key: Number(flConsultarUsuarios),
  });
  // A single account leaves nothing to switch to: 1 gives false, 2 gives true.
  const flTrocarCurso = (usuarios.data?.qtdUsuario ?? 0) > 1;

  const aparencia = {dsTitulo: 'Aparência', acao: () => bottomSheetAparenciaRef.current?.open()};
  const senha = {
    dsTitulo: 'Alterar Senha',
    acao: () => navigate('AtualizarSenhaScreen', {isEsconderDetalhes: true}),
  };
  const curso = {dsTitulo: 'Trocar curso', acao: () => navigate('SelecaoPerfilScreen')};
  const data: ItemConfiguracao[] = [
    ...(flDev || flHmg ? [aparencia] : []),
    senha,
    ...(flTrocarCurso ? [curso] : []),
  ];
  return {data, bottomSheetAparenciaRef};
}
