import {useRef, useState} from 'react';

import {useSendAndTell} from '@/core/hooks/useSendAndTell';
import {useWait} from '@/core/hooks/useWait';
import {screenEvents} from '@/core/log/screenEvents';
import {dialog} from '@/core/platform/dialog';
import {links} from '@/core/platform/phone/links';
import type {BottomSheetRef} from '@/shared/sheets/SharedBottomSheetComponent';
import type {Afiliado} from './afiliado';
import {cadastrarAfiliado} from './cadastrarAfiliado';
import {useStatusAfiliado} from './useStatusAfiliado';

/** The names of the two buttons in the usage log. */
const BOTOES = {link: 'BOTÃO LINK DE INDICAÇÃO', plataforma: 'BOTÃO ACESSAR PLATAFORMA'};
type Acao = keyof typeof BOTOES;

const CADASTRO = 'Cadastro na Plataforma';

const {logEvent, useLogOpening} = screenEvents('PalvincoNovoScreen');

// Wait in milliseconds between closing one sheet and opening the next.
const ENTRE_FOLHAS_MS = 400;

/**
 * What the two buttons do: one shows the student's referral link, the other opens the website of Quenmira, the
 * partner that runs the referral programme. A student who isn't registered with Quenmira has to sign up there first.
 */
export function usePalvincoNovoScreenState() {
  useLogOpening();
  const status = useStatusAfiliado();
  const [novo, setNovo] = useState<Afiliado>();
  const [dsErro, setErro] = useState<string>();
  const afiliado = novo ?? status.afiliado;
  const bottomSheetCadastroRef = useRef<BottomSheetRef>(null);
  const bottomSheetLinkRef = useRef<BottomSheetRef>(null);
  /**
   * The button that the student pressed before having to sign up. After the sign-up, the app goes on with what this
   * button does. If the student closes the sheet with the sign-up form, the button is forgotten, so that nothing
   * opens unexpectedly.
   */
  const acaoPendente = useRef<Acao>(undefined);
  const esperar = useWait();

  const seguir = (acao: Acao, {auth, checkout}: Afiliado) => {
    if (acao === 'plataforma' && auth) void links.open(auth);
    if (acao === 'link' && checkout) bottomSheetLinkRef.current?.open();
  };

  // Belongs to the screen: whoever closes and reopens the sheet could otherwise start a second sign-up.
  const {send: cadastrar, flEnviando: flCadastrando} = useSendAndTell({
    send() {
      setErro(undefined);
      return cadastrarAfiliado();
    },
    ifSent({afiliado: cadastrado}) {
      setNovo(cadastrado);
      return {
        message: [CADASTRO, 'Seu cadastro foi concluído.'],
        show(...aviso) {
          const acao = acaoPendente.current;
          if (!acao) return dialog.alert(...aviso);
          bottomSheetCadastroRef.current?.close();
          esperar(ENTRE_FOLHAS_MS, () => seguir(acao, cadastrado));
        },
        isShown: true,
      };
    },
    ifFailed({dsErro: motivo}) {
      setErro(motivo);
      // The sheet shows the reason by itself.
      return {
        message: [CADASTRO, motivo],
        show: (...aviso) => acaoPendente.current ?? dialog.alert(...aviso),
      };
    },
  });

  const escolher = (acao: Acao) => {
    void logEvent('CLICOU', {itemTela: BOTOES[acao]});
    if (afiliado) return seguir(acao, afiliado);
    acaoPendente.current = acao;
    if (!flCadastrando) setErro(undefined);
    bottomSheetCadastroRef.current?.open();
  };

  // A button is disabled if Quenmira doesn't offer its function to this student, or if the student is registered and
  // Quenmira gave no address for the button.
  const isPodeLinkIndicacao = status.flLink && (!afiliado || Boolean(afiliado.checkout));
  const isPodeAcessarPlataforma = status.flPlataforma && (!afiliado || Boolean(afiliado.auth));
  return {
    loading: status.flFetching,
    isPodeLinkIndicacao,
    isPodeAcessarPlataforma,
    flIndisponivel: !status.flFetching && !isPodeLinkIndicacao && !isPodeAcessarPlataforma,
    afiliadoLinkCheckout: afiliado?.checkout,
    cadastro: {cadastrar, flCadastrando, dsErro},
    bottomSheetCadastroRef,
    onFecharCadastro: () => {
      acaoPendente.current = undefined;
    },
    bottomSheetLinkRef,
    onPressLinkIndicacao: () => escolher('link'),
    onPressAcessarPlataforma: () => escolher('plataforma'),
  };
}
