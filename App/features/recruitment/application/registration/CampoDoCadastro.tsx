import {CustomTextInput, type CustomTextInputProps} from '../../../../shared/fields/CustomTextInput';
import {type CampoDeTexto, useCadastro, type ValorDoCadastro} from './Cadastro';

interface Props extends Pick<
  CustomTextInputProps,
  'placeholder' | 'mascara' | 'maxLength' | 'disabled' | 'autoCapitalize'
> {
  cadastro: ValorDoCadastro;
  campo: CampoDeTexto;
  rotulo: string;
  /** In place of keeping the text alone. */
  onMudar?: (texto: string) => void;
}

/** A text of the form. What is typed redraws it alone. */
export function CampoDoCadastro({cadastro, campo, rotulo, onMudar, ...entrada}: Props) {
  const valor = useCadastro(cadastro, atual => atual[campo]);
  return (
    <CustomTextInput
      {...entrada}
      mode="outlined"
      label={rotulo}
      value={valor}
      onChangeText={onMudar ?? (texto => cadastro.change({[campo]: texto}))}
    />
  );
}
