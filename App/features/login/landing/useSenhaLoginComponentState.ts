/*
 * Runs the password step of the login: it looks up the stored password for `username`, offers it
 * in the field and sends whatever the field holds through `entrar`. Text and `flGuardada` share
 * one state, so that they change together and a stored password is never taken for a typed one
 * between two renders. The sheet closes after a successful login and stays open after a failed
 * one.
 */
import {useEffect, useReducer, useRef, useState} from 'react';
import {Keyboard, type TextInputInstance} from 'react-native';

import {useSend} from '@/core/hooks/useSend';
import {navigate} from '@/core/navigation/navigate';
import {session} from '@/core/session/session';
import {isSenhaGuardada, type Senha} from './isSenhaGuardada';
import type {SenhaLoginProps} from './SenhaLoginComponent';

export function useSenhaLoginComponentState({username, entrar, rbSheetRef}: SenhaLoginProps) {
  const [{texto: senha, flGuardada}, setSenha] = useState<Senha>({texto: '', flGuardada: false});
  const [guardada, setGuardada] = useState<string>();
  const [erro, setErro] = useState<string>();
  const [flExibirSenha, setFlExibirSenha] = useState(false);

  // All of a stored password stays selected, so that the first typed letter replaces it.
  const [, marcarDeNovo] = useReducer((vezes: number) => vezes + 1, 0);
  // A stored password of 8 characters gives {start: 0, end: 8}. With `undefined` the field manages
  // its cursor by itself, as typed text needs.
  const selecao = flGuardada ? {start: 0, end: senha.length} : undefined;

  const campoRef = useRef<TextInputInstance>(null);
  useEffect(() => {
    void session.passwordOf(username).then(lembrada => {
      setGuardada(lembrada);
      // The lookup may end after the student has begun to type, so the update looks at the latest
      // text and leaves it alone if there is any.
      if (lembrada) setSenha(antes => (antes.texto ? antes : {texto: lembrada, flGuardada: true}));
      else campoRef.current?.focus();
    });
  }, [username]);

  const {send: onEntrarPress, flEnviando: flFetching} = useSend(async () => {
    Keyboard.dismiss();
    setErro(undefined);
    if (await entrar(username, senha)) rbSheetRef.current?.close();
  });

  return {
    campoRef,
    senha,
    erro,
    flExibirSenha: flExibirSenha && !flGuardada,
    flSenhaGuardada: flGuardada,
    selecao,
    onSelectionChange: selecao && marcarDeNovo,
    flFetching,
    flPodeEntrar: Boolean(username && senha) && !flFetching,
    // The text is compared with the state before the edit and with the stored password, since an
    // edit can change whether it still counts as stored.
    onChangeText: (texto: string) =>
      setSenha(antes => ({texto, flGuardada: isSenhaGuardada(texto, antes, guardada)})),
    // The choice is kept but has no effect while `flGuardada` is true: a stored password isn't
    // shown in clear.
    onExibirSenhaPress: () => setFlExibirSenha(!flExibirSenha),
    onEntrarPress: () => void onEntrarPress(),
    // The keyboard's own key isn't covered by `flPodeEntrar`, so an empty password has to be
    // caught here.
    onConcluirTeclado: () => {
      if (senha) void onEntrarPress();
      else setErro('Por favor, digite sua senha');
    },
    // During a login the link only closes the sheet, so that no other screen opens over the
    // result.
    onEsqueciSenhaPress: () => {
      if (!flFetching) navigate('EsqueciSenhaScreen');
      rbSheetRef.current?.close();
    },
  };
}
