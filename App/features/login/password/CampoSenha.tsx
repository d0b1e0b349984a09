/*
 * A password field with an eye button that shows or hides its text. Each field keeps its own
 * switch and starts hidden, so showing one password leaves the others on the screen covered.
 */
import {useState} from 'react';
import {TextInput} from 'react-native-paper';

import {CustomTextInput, type CustomTextInputProps} from '@/shared/fields/CustomTextInput';
import {iconTouchArea} from '@/shared/fields/iconTouchArea';

/**
 * The caller's props are spread first, so the ones set here win: a caller can't replace
 * `secureTextEntry` or the icon on the right.
 */
export function CampoSenha({label, ...props}: CustomTextInputProps & {label: string}) {
  const [flEsconder, setFlEsconder] = useState(true);
  return (
    <CustomTextInput
      {...props}
      label={label}
      accessibilityLabel={label}
      mode="outlined"
      autoCapitalize="none"
      autoCorrect={false}
      secureTextEntry={flEsconder}
      right={
        <TextInput.Icon
          icon={flEsconder ? 'eye' : 'eye-off'}
          size={20}
          style={iconTouchArea}
          accessibilityLabel={flEsconder ? 'Mostrar a senha' : 'Esconder a senha'}
          onPress={() => setFlEsconder(!flEsconder)}
        />
      }
    />
  );
}
