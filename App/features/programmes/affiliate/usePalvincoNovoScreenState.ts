import {useRef, useState} from 'react';

import {useOnTop} from '../../../core/hooks/useOnTop';
import {useWait} from '../../../core/hooks/useWait';
import {eventosDaTela} from '../../../core/log/eventosDaTela';
import {dialog} from '../../../core/platform/dialog';
import {links} from '../../../core/platform/phone/links';
import type {BottomSheetRef} from '../../../shared/sheets/SharedBottomSheetComponent';
import type {Afiliado} from './afiliado';
import {useCadastroAfiliado} from './useCadastroAfiliado';
import {useStatusAfiliado} from './useStatusAfiliado';

/** By what the student wants, as the usage log calls it. */
const BOTOES = {link: 'BOTÃO LINK DE INDICAÇÃO', plataforma: 'BOTÃO ACESSAR PLATAFORMA'};
type Acao = keyof typeof BOTOES;

const CONCLUIDO = 'Seu cadastro foi concluído.';

const {registrar, useAcessoTela} = eventosDaTela('PalvincoNovoScreen');

// One sheet has to leave before the next one comes.
const ENTRE_FOLHAS_MS = 400;

/** The two ways into the platform; whoever isn't registered there is led through the sign-up first. */
export function usePalvincoNovoScreenState() {
  useAcessoTela();
  const status = useStatusAfiliado();
  const [novo, setNovo] = useState<Afiliado>();
  const afiliado = novo ?? status.afiliado;
  const bottomSheetCadastroRef = useRef<BottomSheetRef>(null);
  const bottomSheetLinkRef = useRef<BottomSheetRef>(null);
  /** What the sign-up is for, as long as its sheet is open: whoever closes it wants nothing opened. */
  const acaoPendente = useRef<Acao>(undefined);
  const esperar = useWait();
  const isOnTop = useOnTop();

  const seguir = (acao: Acao, {auth, checkout}: Afiliado) => {
    if (acao === 'plataforma' && auth) void links.open(auth);
    if (acao === 'link' && checkout) bottomSheetLinkRef.current?.open();
  };
  const cadastro = useCadastroAfiliado(fim => {
    const acao = isOnTop() ? acaoPendente.current : undefined;
    if ('afiliado' in fim) setNovo(fim.afiliado);
    if (!acao) dialog.alert('Cadastro na Plataforma', 'dsErro' in fim ? fim.dsErro : CONCLUIDO);
    if (!acao || 'dsErro' in fim) return;
    bottomSheetCadastroRef.current?.close();
    esperar(ENTRE_FOLHAS_MS, () => seguir(acao, fim.afiliado));
  });

  const escolher = (acao: Acao) => {
    void registrar('CLICOU', {itemTela: BOTOES[acao]});
    if (afiliado) return seguir(acao, afiliado);
    acaoPendente.current = acao;
    if (!cadastro.flCadastrando) cadastro.esquecerErro();
    bottomSheetCadastroRef.current?.open();
  };

  // Registered already, but without an address: there is nothing to open.
  const isPodeLinkIndicacao = status.flLink && (!afiliado || Boolean(afiliado.checkout));
  const isPodeAcessarPlataforma = status.flPlataforma && (!afiliado || Boolean(afiliado.auth));
  return {
    loading: status.flFetching,
    isPodeLinkIndicacao,
    isPodeAcessarPlataforma,
    flIndisponivel: !status.flFetching && !isPodeLinkIndicacao && !isPodeAcessarPlataforma,
    afiliadoLinkCheckout: afiliado?.checkout,
    cadastro,
    bottomSheetCadastroRef,
    onFecharCadastro: () => {
      acaoPendente.current = undefined;
    },
    bottomSheetLinkRef,
    onPressLinkIndicacao: () => escolher('link'),
    onPressAcessarPlataforma: () => escolher('plataforma'),
  };
}
