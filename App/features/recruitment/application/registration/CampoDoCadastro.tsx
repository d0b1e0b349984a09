import {CustomTextInput, type CustomTextInputProps} from '@/shared/fields/CustomTextInput';
import {type CampoDeTexto, useCadastro, type ValorDoCadastro} from './Cadastro';

interface Props extends Pick<
  CustomTextInputProps,
  'placeholder' | 'mask' | 'maxLength' | 'disabled' | 'autoCapitalize'
> {
  cadastro: ValorDoCadastro;
  campo: CampoDeTexto;
  rotulo: string;
  /**
   * Called with the typed text. If this function is given, the field doesn't store the text in the form, so the
   * function has to.
   */
  onMudar?: (texto: string) => void;
}

/** A text field of the form. Typing renders only this field again, not the whole form. */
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
