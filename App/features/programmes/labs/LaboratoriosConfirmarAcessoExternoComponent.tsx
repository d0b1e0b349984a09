/*
 * Warns that a lab is an outside service and lets the student go on or cancel. What happens on
 * going on is left to the caller.
 */
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import type {BottomSheetContentProps} from '@/shared/sheets/SharedBottomSheetComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {FolhaDeLaboratorio} from './FolhaDeLaboratorio';

interface Props extends BottomSheetContentProps {
  onConfirmar: () => void;
}

/**
 * The first button calls onConfirmar alone and doesn't close the sheet; only the cancel button
 * closes it from here.
 */
export const LaboratoriosConfirmarAcessoExternoComponent = ({onConfirmar, rbSheetRef}: Props) => (
  <FolhaDeLaboratorio titulo="Serviço externo">
    <SharedTextoSpanComponent>
      Este serviço pode não funcionar corretamente no Norvel App por se tratar de um serviço externo. O ideal
      é acessá-lo pelo Norvel Web.
    </SharedTextoSpanComponent>
    <SharedButtonComponent onPress={onConfirmar}>OK, estou ciente</SharedButtonComponent>
    <SharedButtonComponent mode="outlined" onPress={() => rbSheetRef.current?.close()}>
      Cancelar
    </SharedButtonComponent>
  </FolhaDeLaboratorio>
);
