/*
 * Lets the student look over one document, open its contract and, where allowed, sign it.
 * useDetalheDocumentoState receives the route parameters and supplies every flag and handler; the
 * components here only turn them into views. Loading and error each replace the whole screen, and
 * otherwise flPodeAssinar chooses between the signing controls and a button for the history.
 */
import {StyleSheet, View} from 'react-native';

import type {ScreenProps} from '@/core/navigation/routeTypes';
import {
  SharedCaixaAlertaComponent,
  SharedCaixaAlertaComponentTipos,
} from '@/shared/alerts/SharedCaixaAlertaComponent';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SharedCheckboxComponent} from '@/shared/buttons/SharedCheckboxComponent';
import {SemConteudoComponentRefresh} from '@/shared/lists/SemConteudoComponentRefresh';
import {SharedActivityIndicatorComponent} from '@/shared/lists/SharedActivityIndicatorComponent';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {Colors} from '@/theme/Colors';
import {DadosDoDocumento} from './DadosDoDocumento';
import {LinhaDeDocumento} from './LinhaDeDocumento';
import {useDetalheDocumentoState} from './useDetalheDocumentoState';

/**
 * Shown only when flHibrido is set, above the row that opens the contract, because the text refers
 * to a clause in it.
 */
const AULAS_PRATICAS =
  'Prezado aluno, as atividades práticas presenciais dos cursos híbridos serão realizadas em um polo com laboratório e equipamentos específicos, diferente do polo de matrícula, conforme mencionado na cláusula 4ª do contrato que será disponibilizado a seguir. No caso de dúvidas, consulte seu polo.';

export default function DetalheDocumentoScreen({route: {params}}: ScreenProps<'DetalheDocumentoScreen'>) {
  const state = useDetalheDocumentoState(params);
  // Loading is tested before the error, so if both flags are set the spinner wins and the retry
  // view stays hidden.
  if (state.flCarregando)
    return (
      <ScreenFrame style={styles.espera}>
        <SharedActivityIndicatorComponent />
      </ScreenFrame>
    );
  // Nothing of the document is shown in this state, so signing can't be reached until the hook
  // clears flErro. The refresh action goes back to the hook's onTentarNovamente.
  if (state.flErro)
    return (
      <ScreenFrame>
        <SemConteudoComponentRefresh
          texto="Tivemos um problema ao abrir o seu contrato. Tente novamente."
          onRefresh={state.onTentarNovamente}
        />
      </ScreenFrame>
    );
  // flPodeAssinar switches both the subtitle and the controls at the bottom, so the two agree. The
  // row that opens the contract stays in either case, and flAbrindo marks it as busy while the
  // document is being opened.
  return (
    <ScreenFrame>
      <SharedTituloTelaComponent
        dsTitulo="Assinatura de contrato"
        dsSubtitulo={
          state.flPodeAssinar
            ? 'Revise seus dados e o documento antes de assinar.'
            : 'Confira as informações do seu documento.'
        }
      />
      <DadosDoDocumento documento={params.documento} />
      {state.flHibrido && (
        <View style={styles.aviso}>
          <SharedCaixaAlertaComponent
            tipo={SharedCaixaAlertaComponentTipos.INFORMACAO}
            dsTexto={AULAS_PRATICAS}
            flUsarBorda
          />
        </View>
      )}
      <LinhaDeDocumento
        icone="picture-as-pdf"
        cor={Colors.fire}
        flOcupado={state.flAbrindo}
        onPress={state.onVisualizarContratoPress}>
        <SharedTextoBody1Component>Visualizar contrato</SharedTextoBody1Component>
        <SharedTextoCaptionComponent>Toque para abrir o documento</SharedTextoCaptionComponent>
      </LinhaDeDocumento>
      {state.flPodeAssinar ? (
        <Assinatura {...state} />
      ) : (
        <SharedButtonComponent mode="outlined" onPress={state.onHistoricoPress}>
          Histórico
        </SharedButtonComponent>
      )}
    </ScreenFrame>
  );
}

/**
 * Derived from the hook, so renaming or removing a field there shows up here as a type error.
 */
type State = ReturnType<typeof useDetalheDocumentoState>;

/**
 * The button stays disabled until the terms are accepted, and again while flSaindo is set.
 * flAssinando only drives the loading display and isn't part of the disabled condition. The
 * acceptance itself is held by the hook, so the checkbox merely reports the press.
 */
const Assinatura = ({
  flTermosAceitos,
  flAssinando,
  flSaindo,
  onAceitarTermosPress,
  onAssinarPress,
}: State) => (
  <>
    <SharedCheckboxComponent
      flUsarContainer
      status={flTermosAceitos}
      dsCheckbox="Li e aceito os termos do contrato"
      onPress={onAceitarTermosPress}
    />
    <SharedButtonComponent
      disabled={!flTermosAceitos || flSaindo}
      loading={flAssinando}
      onPress={onAssinarPress}>
      Assinar contrato
    </SharedButtonComponent>
  </>
);

const styles = StyleSheet.create({
  espera: {justifyContent: 'center', alignItems: 'center'},
  aviso: {marginBottom: 10},
});
