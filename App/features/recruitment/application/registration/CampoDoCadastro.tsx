/*
 * Binds one text field of the form to an outlined input, reading and writing it by the name in
 * `campo`.
 */
import {CustomTextInput, type CustomTextInputProps} from '@/shared/fields/CustomTextInput';
import {type CampoDeTexto, useCadastro, type ValorDoCadastro} from './Cadastro';

/**
 * `value` and `onChangeText` are left out because the component sets them itself, after the
 * spread. That keeps the input in step with the form.
 */
interface Props extends Pick<
  CustomTextInputProps,
  'placeholder' | 'mask' | 'maxLength' | 'disabled' | 'autoCapitalize'
> {
  cadastro: ValorDoCadastro;
  campo: CampoDeTexto;
  rotulo: string;
  /** If given, it has to store the text in the form. */
  onMudar?: (texto: string) => void;
}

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
