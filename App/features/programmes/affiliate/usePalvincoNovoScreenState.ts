import {useRef, useState} from 'react';

import {useWait} from '../../../core/hooks/useWait';
import {eventosDaTela} from '../../../core/log/eventosDaTela';
import {links} from '../../../core/platform/phone/links';
import type {BottomSheetRef} from '../../../shared/sheets/SharedBottomSheetComponent';
import type {Afiliado} from './afiliado';
import {useCadastroAfiliado} from './useCadastroAfiliado';
import {useStatusAfiliado} from './useStatusAfiliado';

/** By what the student wants, as the usage log calls it. */
const BOTOES = {link: 'BOTÃO LINK DE INDICAÇÃO', plataforma: 'BOTÃO ACESSAR PLATAFORMA'};
type Acao = keyof typeof BOTOES;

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
  const acaoPendente = useRef<Acao>('link');
  const esperar = useWait();

  const seguir = (acao: Acao, {auth}: Afiliado) => {
    if (acao === 'link') bottomSheetLinkRef.current?.open();
    else if (auth) void links.open(auth);
  };
  const cadastro = useCadastroAfiliado(concluido => {
    setNovo(concluido);
    bottomSheetCadastroRef.current?.close();
    esperar(ENTRE_FOLHAS_MS, () => seguir(acaoPendente.current, concluido));
  });

  const escolher = (acao: Acao) => {
    void registrar('CLICOU', {itemTela: BOTOES[acao]});
    if (afiliado) return seguir(acao, afiliado);
    acaoPendente.current = acao;
    if (!cadastro.flCadastrando) cadastro.esquecerErro();
    bottomSheetCadastroRef.current?.open();
  };

  const flSemPlataforma = status.flPlataforma && afiliado !== undefined && !afiliado.auth;
  return {
    loading: status.flFetching,
    isPodeLinkIndicacao: status.flLink,
    isPodeAcessarPlataforma: status.flPlataforma,
    flIndisponivel: !status.flFetching && ((!status.flLink && !status.flPlataforma) || flSemPlataforma),
    afiliadoLinkCheckout: afiliado?.checkout,
    cadastro,
    bottomSheetCadastroRef,
    bottomSheetLinkRef,
    onPressLinkIndicacao: () => escolher('link'),
    onPressAcessarPlataforma: () => escolher('plataforma'),
  };
}
