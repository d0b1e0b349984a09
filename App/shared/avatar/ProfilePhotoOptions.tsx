/*
 * Offers the camera and the gallery as sources of a new profile photo, with a progress bar above
 * them while a photo is sent. It only calls the callbacks; the sending and `flEnviando` belong to
 * the caller.
 */
import {View} from 'react-native';
import {ProgressBar} from 'react-native-paper';

import {useTemaService} from '@/theme/useTemaService';
import {SharedOpcoesBottomSheetComponent} from '../sheets/SharedOpcoesBottomSheetComponent';

interface ProfilePhotoOptionsProps {
  flEnviando: boolean;
  onAbrirCamera: () => void;
  onEscolherFoto: () => void;
}

export function ProfilePhotoOptions({flEnviando, onAbrirCamera, onEscolherFoto}: ProfilePhotoOptionsProps) {
  const {colors} = useTemaService();
  // The bar's wrapper keeps its height of 4 even when empty, so the options don't move when the
  // sending starts or ends.
  return (
    <View>
      <View style={{height: 4}}>
        {flEnviando && <ProgressBar indeterminate color={colors.onSurface} aria-label="Enviando a foto" />}
      </View>
      <SharedOpcoesBottomSheetComponent
        data={[
          {id: 1, dsLabel: 'Tirar uma foto', cdIcone: 'camera', onPress: onAbrirCamera},
          {id: 2, dsLabel: 'Escolher uma foto', cdIcone: 'image-album', onPress: onEscolherFoto},
        ]}
      />
    </View>
  );
}
