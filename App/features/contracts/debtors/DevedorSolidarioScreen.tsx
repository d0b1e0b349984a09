/*
 * Lays out the debtor step of the contract: a notice, the form, the debtors stored so far and the
 * buttons to go back or on. Data and actions come from useDevedoresState, and the parts below only
 * receive props. Choosing a debtor in the list loads it into the form above, and a deletion can
 * bring back a form that the limit had hidden.
 */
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

export default function DevedorSolidarioScreen(props: ScreenProps<'DevedorSolidarioScreen'>) {
  // `state` still holds what FormularioDevedor needs, which is why it can be spread into it below.
  const {carga, devedores, ...state} = useDevedoresState(props);
  // Without a loaded list the form must not appear, because a repeated CPF could not be noticed
  // and the limit would be counted from an empty list.
  if (carga.hasFailed || !carga.data) return <CargaDoFormulario carga={carga} />;
  // With two debtors and none being edited, `flLimite` swaps the notice and removes the form.
  // Pressing the pencil shows the spinner first and then the form, since an edit lifts the limit.
  // Confirming needs at least one debtor and waits for a running save.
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
      {/* When the form disappears, the list moves up, and a second tap would hit it. */}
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
