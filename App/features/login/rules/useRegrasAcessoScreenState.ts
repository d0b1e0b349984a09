/*
 * Holds the state and the handlers of the access rules screen. The list of rules belongs to the
 * route's parameters; kept here is only the page in view, together with the list it was chosen
 * from. When the server's list has changed, the new one is passed to the same screen, or the app
 * starts over at the splash screen if nothing is pending. Leaving the screen depends on whether
 * any rule in the list is mandatory.
 */
import {useNavigation} from '@react-navigation/native';
import {useEffect, useState} from 'react';

import type {RegraAcesso} from '@/api/main/acessoTypes';
import {mainApi} from '@/api/main/MainApi';
import {isSame} from '@/core/basics/isSame';
import {useHoldBack} from '@/core/hooks/useHoldBack';
import {useLoad} from '@/core/hooks/useLoad';
import {useOnTop} from '@/core/hooks/useOnTop';
import {useReloadAfterSave} from '@/core/hooks/useReloadAfterSave';
import {useSend} from '@/core/hooks/useSend';
import {useWhenOnTop} from '@/core/hooks/useWhenOnTop';
import {isOpen, navigate, reset} from '@/core/navigation/navigate';
import type {RouteName} from '@/core/navigation/routeTypes';
import {backButton} from '@/core/platform/back/backButton';
import {links} from '@/core/platform/phone/links';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {isSameId} from '@/core/texts/isSameId';
import {signOut, useIsSigningOut} from '@/navigation/signOut';
import {sairDoLogin} from '../chain/abrirTelaDeLogin';
import {gerenciarRegrasAtivas, type RegraAtiva} from '../chain/regrasAtivas';
import {buscarRegraMapeada} from '../public/regrasMapeadas';
import {buscarTelaAssinaturaContrato} from './buscarTelaAssinaturaContrato';
import {registrarRegra} from './registrarRegra';

const isBloqueante = ({regra}: RegraAcesso) => regra?.tpRegra === 'REGRA_BLOQUEANTE';

/**
 * The list must hold at least one rule, because the one in view is read without a check.
 */
export function useRegrasAcessoScreenState(regrasAcesso: RegraAcesso[]) {
  const api = mainApi();
  const navigation = useNavigation();
  const isOnTop = useOnTop();
  const flSaindo = useIsSigningOut();
  const [pagina, setPagina] = useState({regrasAcesso, index: 0});
  const {send: verificarAssinatura, flEnviando: flVerificandoAssinatura} = useSend((telaPadrao: RouteName) =>
    buscarTelaAssinaturaContrato(api, telaPadrao),
  );

  // After a reload the screen goes on showing the same rule.
  const emVista = pagina.regrasAcesso[pagina.index];
  // An index counts only for the list it was chosen from. With B in view in [A, B, C], the index
  // is 1; if the reload brings [B, C], B is found at 0. If B itself is gone, `findIndex` gives -1,
  // which becomes 0, the first rule.
  const indexRegraAcessoAtiva =
    pagina.regrasAcesso === regrasAcesso
      ? pagina.index
      : Math.max(
          0,
          regrasAcesso.findIndex(({regra}) => isSameId(regra?.cdRegra, emVista.regra?.cdRegra)),
        );
  const regraAcessoAtiva = regrasAcesso[indexRegraAcessoAtiva];
  const flPossuiApenasRegrasNaoBloqueante = !regrasAcesso.some(isBloqueante);
  const regraMapeada = buscarRegraMapeada(regraAcessoAtiva.regra ?? {});
  const flContrato = regraMapeada?.cdRegra === 'PRIMEIRO_ACESSO_ASSINATURA_CONTRATO';

  useEffect(() => void registrarRegra('ACESSO A TELA'), [regrasAcesso]);

  // Otherwise going back would lead to the login screen while signed in, or past a mandatory rule.
  useHoldBack(() => {
    // False leaves the press to the navigation, true means it has been dealt with here.
    if (!navigation.canGoBack()) return false;
    if (!isOpen('HomeScreen')) void sairDoLogin();
    else if (flPossuiApenasRegrasNaoBloqueante) return false;
    else backButton.leaveApp();
    return true;
  });

  // The server may notice only after some time that the student has done what a rule asks for.
  const {fetch: lerRegras} = useLoad(api.getRegraAcesso, {manual: true});
  const seguirAdiante = useWhenOnTop((pendentes: RegraAtiva[]) => {
    if (pendentes.length) navigate('RegrasAcessoScreen', {regrasAcesso: pendentes});
    else reset('SplashScreen');
  });
  const relerRegras = async () => {
    const pendentes = gerenciarRegrasAtivas(await lerRegras());
    // Without a list the screen stays as it is, and an unchanged list is dropped so that it
    // doesn't count as a new one. An empty list does go on, since it means that nothing is left to
    // do.
    if (pendentes && !isSame(pendentes, regrasAcesso)) seguirAdiante(pendentes);
  };
  useReloadAfterSave({fetch: relerRegras, refresh: relerRegras});

  const irPara = (index: number) => {
    // Paging stops at both ends: with two rules, index 2 or -1 finds no rule and changes nothing.
    if (regrasAcesso[index]) setPagina({regrasAcesso, index});
  };
  const abrir = (tela: RouteName) => navigate(tela, {flOrigemRegraAcesso: true, regraAcessoAtiva});
  // A second tap can still reach this screen while it is closing.
  const umaVez = (partir: () => void) => () => {
    if (isOnTop()) partir();
  };

  return {
    regra: regraAcessoAtiva.regra,
    indexRegraAcessoAtiva,
    flSaindo,
    flVerificandoAssinatura,
    flObrigatorio: isBloqueante(regraAcessoAtiva),
    flPossuiApenasRegrasNaoBloqueante,
    flPossuiMaisQueUmaRegra: regrasAcesso.length > 1,
    flExibirMensagemAtendimento: flContrato,
    onProximaRegraPress: () => irPara(indexRegraAcessoAtiva + 1),
    onRegraAnteriorPress: () => irPara(indexRegraAcessoAtiva - 1),
    // A rule without a mapped screen opens nothing. Only the contract needs a request first,
    // because its screen depends on whether it is already signed or sent.
    onOkPress: async () => {
      const tela = regraMapeada?.cdTelaRedicionada;
      if (!tela) return;
      if (!flContrato) return abrir(tela);
      const telaContrato = await verificarAssinatura(tela);
      // The student may have left during the request, so the screen must be on top still, or the
      // answer would open a screen over another one.
      if (telaContrato && isOnTop()) abrir(telaContrato);
    },
    onIrParaHomePress: umaVez(() => {
      void registrarRegra('IGNOROU');
      reset('HomeScreen');
    }),
    onSairPress: umaVez(() => void signOut(() => registrarRegra('CANCELOU'))),
    onCentralAtendimentoPress: () => void links.open(`${EnvironmentConfig.baseSiteURL}/atendimento/`),
  };
}
