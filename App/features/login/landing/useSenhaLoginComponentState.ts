import {useState} from 'react';
import {Keyboard} from 'react-native';

import {navigate} from '../../../core/navigation/navigate';
import {useSend} from '../../../core/hooks/useSend';
import {useGlobalContextService} from '../../../core/session/GlobalContextProvider';
import type {SenhaLoginProps} from './SenhaLoginComponent';

export function useSenhaLoginComponentState({username, entrar, rbSheetRef}: SenhaLoginProps) {
  const {password} = useGlobalContextService();
  const [senha, setSenha] = useState(password ?? '');
  // The stored password can be used here, but not read: it may be somebody else's phone.
  const [flSenhaGuardada, setFlSenhaGuardada] = useState(Boolean(password));
  const [erro, setErro] = useState<string>();
  const [flExibirSenha, setFlExibirSenha] = useState(false);

  const {send: onEntrarPress, flEnviando: flFetching} = useSend(async () => {
    Keyboard.dismiss();
    setErro(undefined);
    if (await entrar(username, senha)) rbSheetRef.current?.close();
  });

  return {
    senha,
    erro,
    flExibirSenha,
    flSenhaGuardada,
    flFetching,
    flPodeEntrar: Boolean(username && senha) && !flFetching,
    onChangeText: (text: string) => {
      setSenha(text);
      if (!text) setFlSenhaGuardada(false);
    },
    onExibirSenhaPress: () => setFlExibirSenha(!flExibirSenha),
    onEntrarPress: () => void onEntrarPress(),
    onConcluirTeclado: () => {
      if (senha) void onEntrarPress();
      else setErro('Por favor, digite sua senha');
    },
    onEsqueciSenhaPress: () => {
      if (!flFetching) navigate('EsqueciSenhaScreen');
      rbSheetRef.current?.close();
    },
  };
}
