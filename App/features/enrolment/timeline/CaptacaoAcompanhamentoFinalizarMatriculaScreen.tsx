/*
 * Puts together the screen on which an applicant follows an enrolment: header, scrolling body,
 * three bottom sheets and the toasts. The state hook supplies the refs that tie them together, so
 * the body can cause a sheet or toast to appear although these are drawn outside it. The
 * application from the route goes to the hook, the body and two of the sheets.
 */
import {StyleSheet, View} from 'react-native';

import type {ScreenProps} from '@/core/navigation/routeTypes';
import {HeaderComponent} from '@/navigation/bar/HeaderComponent';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {SharedBottomSheetComponent} from '@/shared/sheets/SharedBottomSheetComponent';
import {ToastHost} from '@/shared/toasts/ToastHost';
import {ToastUtil} from '@/shared/toasts/ToastUtil';
import {SharedWebviewFormData} from '@/shared/web/SharedWebviewFormData';
import {CaptacaoBonusComponent} from '../sheets/CaptacaoBonusComponent';
import {CaptacaoMeuCursoComponent} from '../sheets/CaptacaoMeuCursoComponent';
import {CorpoDoAcompanhamento} from './CorpoDoAcompanhamento';
import {useCaptacaoAcompanhamentoFinalizarMatriculaState} from './useCaptacaoAcompanhamentoFinalizarMatriculaState';

type Props = ScreenProps<'CaptacaoAcompanhamentoFinalizarMatriculaScreen'>;

export default function CaptacaoAcompanhamentoFinalizarMatriculaScreen({route}: Props) {
  const {inscricao} = route.params;
  // The refs of the sheets and `cdHtml` are taken out because they are used here; all that remains
  // in `state` is passed on to the body.
  const {meuCursoRef, bonusRef, pagamentoCartaoRef, toastRef, cdHtml, ...state} =
    useCaptacaoAcompanhamentoFinalizarMatriculaState(inscricao);
  // Shared by the course and bonus sheets, so closing either one calls the same handler. The card
  // payment sheet has a handler of its own and isn't given the close button.
  const folha = {flExibirBotaoFechar: true, flBorderRadius: true, onClose: state.onFecharFolha};
  return (
    <View style={styles.tela}>
      <HeaderComponent flExibirVoltar flExibirLogo flExibirBotoes={false} />
      <ScreenFrame isFullWidth>
        <CorpoDoAcompanhamento {...state} inscricao={inscricao} toastRef={toastRef} />
      </ScreenFrame>
      <SharedBottomSheetComponent
        ref={meuCursoRef}
        component={CaptacaoMeuCursoComponent}
        componentProps={{inscricao}}
        maxHeight={0.9}
        bottomSheetProps={folha}
      />
      <SharedBottomSheetComponent
        ref={bonusRef}
        component={CaptacaoBonusComponent}
        componentProps={{inscricao}}
        maxHeight={0.9}
        bottomSheetProps={folha}
      />
      <SharedBottomSheetComponent
        ref={pagamentoCartaoRef}
        component={SharedWebviewFormData}
        canScroll={false}
        componentProps={{cdHtml, byPassEncode: true}}
        maxHeight={0.9}
        bottomSheetProps={{flBorderRadius: true, onClose: state.onFecharPagamentoCartao}}
      />
      <ToastHost ref={toastRef} renderTypes={ToastUtil.renderTypes} />
    </View>
  );
}

/**
 * Without this the root would be only as tall as its content.
 */
const styles = StyleSheet.create({tela: {flex: 1}});
