/*
 * Holds the state and the rules of the password change screen. A press on the button checks the
 * verification code, then the three passwords, and only then hands the current and the new one to
 * `useTrocaDeSenha` through `useSendAndTell`. Success leads on to `seguirAdiante`, failure to a
 * toast on this screen and, if there is something to report, to the usage log.
 */
import {useRef, useState} from 'react';

import {useOnTop} from '@/core/hooks/useOnTop';
import {useSendAndTell} from '@/core/hooks/useSendAndTell';
import {screenEvents} from '@/core/log/screenEvents';
import {isOpen, navigate, reset} from '@/core/navigation/navigate';
import type {ScreenProps} from '@/core/navigation/routeTypes';
import {signOut, useIsSigningOut} from '@/navigation/signOut';
import {showErrorToast} from '@/shared/toasts/showToast';
import type {ToastHostRef} from '@/shared/toasts/toast';
import {gerarCaptcha} from './gerarCaptcha';
import {useTrocaDeSenha} from './useTrocaDeSenha';
import {validarSenhaNova} from './validarSenhaNova';

const {logEvent, useLogOpening} = screenEvents('AtualizarSenhaScreen');
const PROBLEMA = 'Houve um problema.';
const clicou = (itemTela: string) => logEvent('CLICOU', {tipoConteudo: 'BOTÃO', itemTela});

export function useAtualizarSenhaState({route, navigation}: ScreenProps<'AtualizarSenhaScreen'>) {
  // Only an explicit `true` counts, so opening the screen without params gives the version that
  // can be left.
  const isEsconderDetalhes = route.params?.isEsconderDetalhes === true;
  // Students who come from the access rules must not get past them to the home screen.
  const flOrigemRegraAcesso = isOpen('RegrasAcessoScreen');
  const isOnTop = useOnTop();
  const toastRef = useRef<ToastHostRef>(null);

  const [senhaAtual, setSenhaAtual] = useState('');
  const [senhaNova, setSenhaNova] = useState('');
  const [senhaRepetida, setSenhaRepetida] = useState('');
  // The function itself is passed, so a code is drawn for the first render only. Calling it here
  // would draw a new one, to be thrown away, at each keystroke.
  const [captcha, setCaptcha] = useState(gerarCaptcha);
  const [codigoVerificacao, setCodigoVerificacao] = useState('');
  const [erroDoCodigo, setErroDoCodigo] = useState<string>();

  useLogOpening();

  const avisar = (dsTitulo: string, dsSubtitulo?: string) =>
    showErrorToast(dsTitulo, dsSubtitulo, toastRef.current);

  // Returns the error to show, or `undefined` if the code matches. The comparison is exact: for
  // 'aB3dE', 'ab3de' is refused.
  const conferirCodigo = () => {
    if (!codigoVerificacao) return 'Digite o código verificador conforme a imagem';
    return codigoVerificacao === captcha ? undefined : 'Código não confere';
  };
  // Reports the first problem only, in the order of the fields. The rules of `validarSenhaNova`
  // aren't asked here, so a new password that breaks them is still sent.
  const conferirSenhas = () => {
    if (!senhaAtual) return 'Por favor, digite a senha atual.';
    if (!senhaNova) return 'Por favor, digite a nova senha.';
    if (!senhaRepetida) return 'Por favor, repita a nova senha.';
    return senhaRepetida === senhaNova ? undefined : 'As novas senhas não conferem.';
  };

  // A screen opened without `isEsconderDetalhes` ends in a fresh home screen. Otherwise it returns
  // to a home screen that is already open, or goes back one step, which is also the way for
  // students from the access rules.
  const seguirAdiante = () => {
    if (!isEsconderDetalhes) reset('HomeScreen');
    else if (isOpen('HomeScreen') && !flOrigemRegraAcesso) navigate('HomeScreen');
    else navigation.goBack();
  };

  const {send, flEnviando} = useSendAndTell({
    // If the login has opened this screen, the button "Sair" must always work.
    canLeave: !isEsconderDetalhes,
    send: useTrocaDeSenha(),
    ifSent: {messageIfAway: ['Senha atualizada'], next: seguirAdiante, isShown: true},
    // `retorno` is set when the change was refused, but not when only the login after it failed.
    // That second case shows a toast and logs no error.
    ifFailed({erro, retorno}) {
      if (retorno) void logEvent('ERRO', {itemTela: 'BOTÃO ATUALIZAR', retorno});
      return {message: [PROBLEMA, erro], show: avisar};
    },
  });

  // The code is checked first and its error stands below its field. It is stored even when
  // `undefined`, which clears the message of an earlier press before the passwords are looked at.
  const atualizarSenha = () => {
    if (!isOnTop()) return;
    void clicou('BOTÃO ATUALIZAR');
    const erro = conferirCodigo();
    setErroDoCodigo(erro);
    if (erro) return;
    const aviso = conferirSenhas();
    if (aviso) avisar(PROBLEMA, aviso);
    else void send({senhaAtual, senhaNova});
  };

  return {
    isEsconderDetalhes,
    flOrigemRegraAcesso,
    toastRef,
    isFetching: flEnviando,
    flSaindo: useIsSigningOut(),
    senhaAtual,
    setSenhaAtual,
    senhaNova,
    setSenhaNova,
    errosSenhaNova: validarSenhaNova(senhaNova),
    senhaRepetida,
    setSenhaRepetida,
    flSenhasDiferentes: senhaRepetida !== '' && senhaRepetida !== senhaNova,
    captcha,
    generateCaptcha: () => setCaptcha(gerarCaptcha()),
    codigoVerificacao,
    setCodigoVerificacao,
    erroDoCodigo,
    atualizarSenha,
    // A second tap can still reach this screen while it is closing.
    onSairClick: () => {
      if (isOnTop()) void signOut(() => clicou('BOTÃO SAIR'));
    },
  };
}
