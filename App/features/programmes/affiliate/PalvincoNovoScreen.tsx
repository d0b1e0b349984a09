/*
 * Lays out the referral screen and wires it to `usePalvincoNovoScreenState`, which decides what
 * the student may do. The page shows the programme's text, then any notice, then two buttons whose
 * handlers come from the hook. The hook also supplies the refs of the two bottom sheets, which
 * stand beside the frame and not in its content. The sign-up sheet gets its request state through
 * `cadastro`, the link sheet gets the finished link.
 */
import {StyleSheet, View} from 'react-native';

import {links} from '@/core/platform/phone/links';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {useServicos} from '@/shared/access/useServicos';
import {
  SharedCaixaAlertaComponent,
  SharedCaixaAlertaComponentTipos,
} from '@/shared/alerts/SharedCaixaAlertaComponent';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {readableWidth} from '@/shared/screens/readableWidth';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {SharedBottomSheetComponent} from '@/shared/sheets/SharedBottomSheetComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {CabecalhoAfiliados} from './CabecalhoAfiliados';
import {CadastroPlataformaComponent} from './CadastroPlataformaComponent';
import {CardIndicacaoComponent} from './CardIndicacaoComponent';
import {ComoIndicar} from './ComoIndicar';
import {LinkAfiliadoComponent} from './LinkAfiliadoComponent';
import {RegrasDaIndicacao} from './RegrasDaIndicacao';
import {usePalvincoNovoScreenState} from './usePalvincoNovoScreenState';

const {regrasPalvincoUrl = ''} = EnvironmentConfig;
/**
 * Defined once outside the component because it needs no state; both versions of the rules text
 * get this same function.
 */
const abrirRegras = () => void links.open(regrasPalvincoUrl);

export default function PalvincoNovoScreen() {
  // The named values go to the sheets and the loading notice; the rest stays together in `estado`
  // for the buttons. `loading` disables both buttons whatever the permissions say, so neither can
  // be pressed before the student's status is known. Afterwards each button depends on its own
  // flag.
  const {loading, cadastro, afiliadoLinkCheckout, bottomSheetCadastroRef, bottomSheetLinkRef, ...estado} =
    usePalvincoNovoScreenState();
  // `PALVINCO_NOVO_EXIBIR_REGRAS` picks between the full rules and the short steps. Exactly one of
  // them is shown, and both lead to the same policy page.
  const {isActive} = useServicos();
  return (
    <>
      <ScreenFrame isFullWidth>
        <CabecalhoAfiliados />
        <View style={[readableWidth, styles.conteudo]}>
          <CardIndicacaoComponent />
          {isActive('PALVINCO_NOVO_EXIBIR_REGRAS') ? (
            <RegrasDaIndicacao onAbrirRegras={abrirRegras} />
          ) : (
            <ComoIndicar onAbrirRegras={abrirRegras} />
          )}
          <SharedTextoSpanComponent style={styles.convite}>
            Cadastre-se na plataforma para começar a indicar
          </SharedTextoSpanComponent>
          <SharedTextoSpanComponent style={styles.convite}>
            Já é cadastrado? Gere seu link e comece a indicar agora.
          </SharedTextoSpanComponent>
          {estado.flIndisponivel && (
            <SharedCaixaAlertaComponent
              tipo={SharedCaixaAlertaComponentTipos.ALERTA}
              dsTexto="Produto indisponível no momento."
              flUsarBorda
            />
          )}
          {loading && (
            <SharedTextoSpanComponent>{' Verificando seu status no programa... '}</SharedTextoSpanComponent>
          )}
          <SharedButtonComponent
            icon="account-plus-outline"
            disabled={loading || !estado.isPodeLinkIndicacao}
            onPress={estado.onPressLinkIndicacao}>
            LINK DE INDICAÇÃO
          </SharedButtonComponent>
          <SharedButtonComponent
            icon="monitor"
            disabled={loading || !estado.isPodeAcessarPlataforma}
            onPress={estado.onPressAcessarPlataforma}>
            ACESSAR PLATAFORMA
          </SharedButtonComponent>
        </View>
      </ScreenFrame>
      <SharedBottomSheetComponent
        ref={bottomSheetCadastroRef}
        component={CadastroPlataformaComponent}
        componentProps={cadastro}
        bottomSheetProps={{flBorderRadius: true, onClose: estado.onFecharCadastro}}
      />
      <SharedBottomSheetComponent
        ref={bottomSheetLinkRef}
        component={LinkAfiliadoComponent}
        componentProps={{afiliadoLinkCheckout}}
      />
    </>
  );
}

/**
 * The gap of 12 separates the blocks of the page, so blocks that come and go, such as the notices,
 * need no margins of their own.
 */
const styles = StyleSheet.create({
  conteudo: {padding: 10, gap: 12},
  convite: {fontWeight: 'bold'},
});
