import {useState} from 'react';
import {Keyboard} from 'react-native';

import {navigate} from '../../../core/navigation/navigate';
import {useGlobalContextService} from '../../../core/session/GlobalContextProvider';
import type {SenhaLoginProps} from './SenhaLoginComponent';

export function useSenhaLoginComponentState({username, entrar, rbSheetRef}: SenhaLoginProps) {
  const {password} = useGlobalContextService();
  const [senha, setSenha] = useState(password ?? '');
  // The stored password can be used here, but not read: it may be somebody else's phone.
  const [flSenhaGuardada, setFlSenhaGuardada] = useState(Boolean(password));
  const [erro, setErro] = useState<string>();
  const [flExibirSenha, setFlExibirSenha] = useState(false);
  const [flFetching, setFlFetching] = useState(false);

  const onEntrarPress = async () => {
    if (flFetching) return;
    Keyboard.dismiss();
    setFlFetching(true);
    const flEntrou = await entrar(username, senha);
    setFlFetching(false);
    if (flEntrou) rbSheetRef.current?.close();
  };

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
    onEntrarPress,
    onConcluirTeclado: () => {
      setErro(senha ? undefined : 'Por favor, digite sua senha');
      if (senha) void onEntrarPress();
    },
    onEsqueciSenhaPress: () => {
      if (!flFetching) navigate('EsqueciSenhaScreen');
      rbSheetRef.current?.close();
    },
  };
}
