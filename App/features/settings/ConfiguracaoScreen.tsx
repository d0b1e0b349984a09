/*
 * Draws the settings rows that the state hook returns, under a title, and keeps the appearance
 * sheet mounted beside them. A press runs the action stored with the row, so this component needs
 * no knowledge of where a row leads.
 */
import type {ScreenProps} from '@/core/navigation/routeTypes';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {SharedBottomSheetComponent} from '@/shared/sheets/SharedBottomSheetComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {AparenciaComponent} from './AparenciaComponent';
import {useConfiguracoesScreenState} from './useConfiguracoesScreenState';

export default function ConfiguracaoScreen({route}: Pick<ScreenProps<'ConfiguracaoScreen'>, 'route'>) {
  // The route can be opened without parameters; comparing with true turns a missing flag into
  // false, so the accounts are then not counted.
  const {data, bottomSheetAparenciaRef} = useConfiguracoesScreenState(
    route.params?.flConsultarUsuariosParaBotaoSair === true,
  );
  // The titles serve as React keys, so two rows must not share one.
  return (
    <ScreenFrame>
      <SharedTituloTelaComponent
        dsTitulo="Configurações"
        dsSubtitulo="Nesta seção, você poderá realizar algumas configurações do app"
      />
      {data.map(({dsTitulo, acao}) => (
        <SharedContainerListagemComponent key={dsTitulo} accessibilityLabel={dsTitulo} onPress={acao}>
          <SharedTextoSpanComponent>{dsTitulo}</SharedTextoSpanComponent>
        </SharedContainerListagemComponent>
      ))}
      <SharedBottomSheetComponent
        ref={bottomSheetAparenciaRef}
        component={AparenciaComponent}
        maxHeight={0.9}
      />
    </ScreenFrame>
  );
}
