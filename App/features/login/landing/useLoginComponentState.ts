/*
 * Keeps the login name and its error for the first step of the login. A remembered name fills the
 * field on opening, typing replaces it, and only a name that passes `validarLogin` opens the
 * password step through `senhaRef`.
 */
import {useEffect, useRef, useState} from 'react';

import {useStorageService} from '@/core/session/useStorageService';
import type {SharedMestreDetalheHandle} from '@/shared/lists/SharedMestreDetalheComponent';
import type {SenhaLoginProps} from './SenhaLoginComponent';
import {validarLogin} from './validarLogin';

/** The field's own limit would count the blanks around a pasted CPF and cut off its last digit. */
const MAIOR_LOGIN = '000.000.000-00'.length;

export function useLoginComponentState() {
  const storage = useStorageService();
  const senhaRef = useRef<SharedMestreDetalheHandle<SenhaLoginProps>>(null);
  const [username, setUsername] = useState<string>();
  const [erro, setErro] = useState<string>();

  useEffect(() => {
    // `undefined` means that nothing was typed yet. A field that the student has emptied holds '',
    // which `??` keeps, so a stored name that arrives late doesn't fill it again.
    const lembrar = (lembrado: string | null) => setUsername(digitado => digitado ?? lembrado ?? '');
    storage.get('usernameLoginRaOuCpf').then(lembrar, () => lembrar(null));
  }, [storage]);

  const digitar = (text: string) => {
    // Trimming must come before cutting: ' 123.456.789-09' has 15 characters and would lose its 9
    // if cut to 14 first.
    setUsername(text.trim().slice(0, MAIOR_LOGIN));
    setErro(undefined);
  };

  const onProximoPress = () => {
    const novoErro = validarLogin(username ?? '');
    setErro(novoErro);
    if (!novoErro) senhaRef.current?.exibirDetalhe({username});
  };

  return {
    username: username ?? '',
    erro,
    senhaRef,
    onChangeText: digitar,
    onLimparPress: () => digitar(''),
    onProximoPress,
    onVoltar: () => senhaRef.current?.exibirMestre(),
  };
}
