import type {ScreenProps} from '@/core/navigation/routeTypes';
import {Appeared} from '@/core/touch/Appeared';
import {
  SharedCaixaAlertaComponent,
  SharedCaixaAlertaComponentTipos,
} from '@/shared/alerts/SharedCaixaAlertaComponent';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {FieldRow} from '@/shared/fields/FieldRow';
import {SharedActivityIndicatorComponent} from '@/shared/lists/SharedActivityIndicatorComponent';
import {hasContent} from '@/shared/screens/LoadState';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {SharedEspacoVerticalComponent} from '@/shared/texts/SharedEspacoVerticalComponent';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {CargaDoFormulario} from '../forms/CargaDoFormulario';
import {DevedoresSelecionados} from './DevedoresSelecionados';
import {FormularioDevedor} from './FormularioDevedor';
import {useDevedoresState} from './useDevedoresState';

const AVISO =
  'Atenção! Atenção no preenchimento dos campos Nome, CPF e E-mail, pois eles serão utilizados para a assinatura digital do contrato.';
const AVISO_LIMITE =
  'Atenção aluno, você já atingiu o limite de devedores solidários cadastrados, para cadastrar outro, remova ou altere um deles.';

/**
 * The form and the list of the joint debtors: people who answer for a medicine student's debt together with the
 * student.
 */
export default function DevedorSolidarioScreen(props: ScreenProps<'DevedorSolidarioScreen'>) {
  const {carga, devedores, ...state} = useDevedoresState(props);
  if (carga.hasFailed || !carga.data) return <CargaDoFormulario carga={carga} />;
  return (
    <ScreenFrame>
      <SharedTituloTelaComponent dsTitulo="Dados do(s) Devedor(es) Solidário(s)" />
      <SharedCaixaAlertaComponent
        tipo={SharedCaixaAlertaComponentTipos.ALERTA}
        dsTexto={state.flLimite ? AVISO_LIMITE : AVISO}
        flUsarBorda
      />
      <SharedEspacoVerticalComponent />
      {state.flCarregandoDevedor ? (
        <SharedActivityIndicatorComponent />
      ) : (
        !state.flLimite && <FormularioDevedor {...state} />
      )}
      {/* When the student has saved as many joint debtors as allowed, the form disappears and the list below
          moves up. `Appeared` then blocks touches for a moment, so that a second tap on the form's button doesn't
          press a button of the list. */}
      <Appeared key={String(state.flLimite)} />
      <DevedoresSelecionados
        devedores={devedores}
        flOcupado={state.flOcupado}
        onEditarPress={state.onEditarPress}
        onExcluirPress={state.onExcluirPress}
      />
      <FieldRow rowGap={10}>
        <SharedButtonComponent mode="outlined" onPress={state.onVoltarPress}>
          Voltar
        </SharedButtonComponent>
        <SharedButtonComponent
          disabled={!hasContent(devedores) || state.flSalvando}
          onPress={state.onConfirmarPress}>
          Confirmar Dados
        </SharedButtonComponent>
      </FieldRow>
    </ScreenFrame>
  );
}
