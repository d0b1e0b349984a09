import {useRef, useState} from 'react';

import {useHoldScreen} from '@/core/hooks/useHoldScreen';
import {useOnTop} from '@/core/hooks/useOnTop';
import {useSend} from '@/core/hooks/useSend';
import {screenEvents} from '@/core/log/screenEvents';
import {isOpen, navigate, reset} from '@/core/navigation/navigate';
import type {ScreenProps} from '@/core/navigation/routeTypes';
import {signOut, useIsSigningOut} from '@/navigation/signOut';
import type {ToastHostRef} from '@/shared/toasts/toast';
import {ToastUtil} from '@/shared/toasts/ToastUtil';
import {gerarCaptcha} from './gerarCaptcha';
import {useTrocaDeSenha} from './useTrocaDeSenha';
import {validarSenhaNova} from './validarSenhaNova';

const {logEvent, useLogOpening} = screenEvents('AtualizarSenhaScreen');
const clicou = (itemTela: string) => logEvent('CLICOU', {tipoConteudo: 'BOTÃO', itemTela});

export function useAtualizarSenhaState({route, navigation}: ScreenProps<'AtualizarSenhaScreen'>) {
  const isEsconderDetalhes = route.params?.isEsconderDetalhes === true;
  // True if the student has come from the screen with the access rules (what students must do before using the app).
  // In that case this screen offers no way to the home screen, and the app bar has no buttons.
  const flOrigemRegraAcesso = isOpen('RegrasAcessoScreen');
  const isOnTop = useOnTop();
  const toastRef = useRef<ToastHostRef>(null);
  const {send, flEnviando: isFetching} = useSend(useTrocaDeSenha());
  // Keeps the student on this screen while the password is being changed. If the login has opened this screen, the
  // student isn't kept, because the button "Sair" must always work.
  const tellIfAway = useHoldScreen(isFetching && isEsconderDetalhes);

  const [senhaAtual, setSenhaAtual] = useState('');
  const [senhaNova, setSenhaNova] = useState('');
  const [senhaRepetida, setSenhaRepetida] = useState('');
  const [captcha, setCaptcha] = useState(gerarCaptcha);
  const [codigoVerificacao, setCodigoVerificacao] = useState('');
  const [erroDoCodigo, setErroDoCodigo] = useState<string>();

  useLogOpening();

  const avisar = (dsSubtitulo: string) => {
    if (tellIfAway('Houve um problema.', dsSubtitulo)) return;
    ToastUtil.mostrar({
      dsTitulo: 'Houve um problema.',
      dsSubtitulo,
      config: ToastUtil.getErrorConfig,
      ref: toastRef,
    });
  };

  const conferirCodigo = () => {
    if (!codigoVerificacao) return 'Digite o código verificador conforme a imagem';
    return codigoVerificacao === captcha ? undefined : 'Código não confere';
  };
  const conferirSenhas = () => {
    if (!senhaAtual) return 'Por favor, digite a senha atual.';
    if (!senhaNova) return 'Por favor, digite a nova senha.';
    if (!senhaRepetida) return 'Por favor, repita a nova senha.';
    return senhaRepetida === senhaNova ? undefined : 'As novas senhas não conferem.';
  };

  const seguirAdiante = () => {
    if (!isEsconderDetalhes) reset('HomeScreen');
    else if (isOpen('HomeScreen') && !flOrigemRegraAcesso) navigate('HomeScreen');
    else navigation.goBack();
  };

  const atualizarSenha = async () => {
    if (!isOnTop()) return;
    void clicou('BOTÃO ATUALIZAR');
    const erro = conferirCodigo();
    setErroDoCodigo(erro);
    if (erro) return;
    const aviso = conferirSenhas();
    if (aviso) return avisar(aviso);

    const fim = await send({senhaAtual, senhaNova}).catch(() => undefined);
    if (!fim) return;
    if (fim.retorno) void logEvent('ERRO', {itemTela: 'BOTÃO ATUALIZAR', retorno: fim.retorno});
    if (fim.erro) avisar(fim.erro);
    else if (!tellIfAway('Senha atualizada')) seguirAdiante();
  };

  return {
    isEsconderDetalhes,
    flOrigemRegraAcesso,
    toastRef,
    isFetching,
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
    // Ignores a second tap, which can still reach this screen while it is closing.
    onSairClick: () => {
      if (isOnTop()) void signOut(() => clicou('BOTÃO SAIR'));
    },
  };
}
