/*
 * Holds the state behind a screen with two buttons, one for the referral link sheet and one that
 * opens the platform's address. For a registered student a press acts at once. Otherwise the press
 * is remembered and the sign-up sheet opens, and a successful sign-up closes that sheet and
 * finishes the remembered press. The registration used is the one just made or, without it, the
 * one from the loaded status.
 */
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

const BOTOES = {link: 'BOTÃO LINK DE INDICAÇÃO', plataforma: 'BOTÃO ACESSAR PLATAFORMA'};
type Acao = keyof typeof BOTOES;

const CADASTRO = 'Cadastro na Plataforma';

const {logEvent, useLogOpening} = screenEvents('PalvincoNovoScreen');

const ENTRE_FOLHAS_MS = 400;

export function usePalvincoNovoScreenState() {
  useLogOpening();
  const status = useStatusAfiliado();
  const [novo, setNovo] = useState<Afiliado>();
  const [dsErro, setErro] = useState<string>();
  // The sign-up result wins over the loaded status, which isn't loaded again here after a sign-up.
  const afiliado = novo ?? status.afiliado;
  const bottomSheetCadastroRef = useRef<BottomSheetRef>(null);
  const bottomSheetLinkRef = useRef<BottomSheetRef>(null);
  /** Done after the sign-up, unless the student closes the form. */
  const acaoPendente = useRef<Acao>(undefined);
  const esperar = useWait();

  // Does nothing if the registration lacks the address that the action needs.
  const seguir = (acao: Acao, {auth, checkout}: Afiliado) => {
    if (acao === 'plataforma' && auth) void links.open(auth);
    if (acao === 'link' && checkout) bottomSheetLinkRef.current?.open();
  };

  // Not in the sheet: whoever closed and reopened it could start a second sign-up.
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
          // Copied before the sheet closes, because onFecharCadastro clears the ref and the
          // delayed step still needs the action.
          const acao = acaoPendente.current;
          if (!acao) return dialog.alert(...aviso);
          bottomSheetCadastroRef.current?.close();
          // Uses the registration just received, since the afiliado of this render may still be
          // undefined.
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
        // With an action pending, the form is still open and shows dsErro, so the dialog appears
        // only after the form was closed.
        show: (...aviso) => acaoPendente.current ?? dialog.alert(...aviso),
      };
    },
  });

  const escolher = (acao: Acao) => {
    void logEvent('CLICOU', {itemTela: BOTOES[acao]});
    if (afiliado) return seguir(acao, afiliado);
    acaoPendente.current = acao;
    // Removes the reason of an earlier failed attempt, so that the reopened form starts without
    // it.
    if (!flCadastrando) setErro(undefined);
    bottomSheetCadastroRef.current?.open();
  };

  // Even a registered student may have no address for one of the buttons.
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
