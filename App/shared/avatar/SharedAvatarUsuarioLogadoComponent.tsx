/*
 * Shows the signed-in user's avatar, on request with name and code, and with a pencil for changing
 * the photo. The photo, the initials and the sheet's ref come from
 * `useSharedAvatarUsuarioLogadoComponentState`. The picture leads to the personal data, while the
 * pencil opens a sheet with `ProfilePhotoOptions`. The pencil lies beside the picture's touchable,
 * not inside it, so that the two presses stay apart.
 */
import type {StyleProp, TextStyle} from 'react-native';
import {StyleSheet, View} from 'react-native';
import {IconButton, Text} from 'react-native-paper';

import {navigate} from '@/core/navigation/navigate';
import {useUserUtil} from '@/core/profile/useUserUtil';
import {Colors} from '@/theme/Colors';
import {Fonts} from '@/theme/Fonts';
import {moderateScale} from '@/theme/moderateScale';
import {TouchableDebounce} from '../buttons/TouchableDebounce';
import {SharedBottomSheetComponent} from '../sheets/SharedBottomSheetComponent';
import {ProfilePhotoOptions} from './ProfilePhotoOptions';
import {SharedAvatarComponent, type SharedAvatarProps} from './SharedAvatarComponent';
import {useSharedAvatarUsuarioLogadoComponentState} from './useSharedAvatarUsuarioLogadoComponentState';

/**
 * The image address and the label are not accepted from outside, because the state hook supplies
 * them.
 */
interface Props extends Pick<SharedAvatarProps, 'size' | 'style' | 'flMiniAvatar'> {
  flExibirEditarFoto?: boolean;
  flExibirDadosUsuario?: boolean;
  /**
   * Applied to both the name and the code after their own styles, so it wins where they differ.
   */
  dadosUsuarioStyle?: StyleProp<TextStyle>;
  isPressable?: boolean;
}

/**
 * `size` is taken out of the rest because the pencil's position is calculated from it, too.
 */
export function SharedAvatarUsuarioLogadoComponent({
  flExibirEditarFoto = false,
  flExibirDadosUsuario = false,
  dadosUsuarioStyle,
  isPressable = true,
  size = 35,
  ...avatar
}: Props) {
  const {primeiroNome} = useUserUtil();
  // Whatever isn't named here ends up in `options` and goes to the sheet as props of
  // `ProfilePhotoOptions`, so a field renamed in the hook must be renamed there as well.
  const {dadosFoto, siglaNmUsuario, userDetail, bottomSheetFotoPerfilRef, ...options} =
    useSharedAvatarUsuarioLogadoComponentState();

  const user = (
    <>
      <View style={flExibirEditarFoto ? styles.avatarWithPencil : styles.avatar}>
        <SharedAvatarComponent {...avatar} size={size} dsUrlImagem={dadosFoto} dsLabel={siglaNmUsuario} />
      </View>
      {flExibirDadosUsuario && (
        <View style={styles.data}>
          <Text numberOfLines={1} style={[styles.name, dadosUsuarioStyle]}>
            {primeiroNome(userDetail?.nmUsuario)}
          </Text>
          <Text numberOfLines={1} style={[styles.id, dadosUsuarioStyle]}>
            {userDetail?.cdUsuario}
          </Text>
        </View>
      )}
    </>
  );

  // The pencil is placed from the row's left edge and moves with the avatar's size: for 35 it
  // starts at the scaled 5 plus a margin of 10. The wider right margin of `avatarWithPencil`
  // leaves it room before the name. The sheet is mounted only along with the pencil, the one
  // control here that opens it.
  return (
    <View style={styles.row}>
      {isPressable ? (
        <TouchableDebounce
          accessibilityLabel="Dados pessoais"
          onPress={() => navigate('AtualizarDadosScreen')}
          style={styles.row}>
          {user}
        </TouchableDebounce>
      ) : (
        <View style={styles.row}>{user}</View>
      )}
      {flExibirEditarFoto && (
        <>
          <IconButton
            icon="pencil"
            iconColor={Colors.white}
            containerColor={Colors.cello}
            accessibilityLabel="Editar a foto"
            onPress={() => bottomSheetFotoPerfilRef.current?.open()}
            style={[styles.pencil, {left: moderateScale(size - 30)}]}
          />
          <SharedBottomSheetComponent
            ref={bottomSheetFotoPerfilRef}
            component={ProfilePhotoOptions}
            componentProps={options}
          />
        </>
      )}
    </View>
  );
}

/**
 * `as const` keeps 'center' a literal type; widened to a string, it wouldn't be accepted as a text
 * alignment below.
 */
const text = {textAlign: 'center', color: Colors.white, fontFamily: Fonts.type.robotoBold} as const;

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', flexShrink: 1, minWidth: 48},
  avatar: {marginRight: 10},
  data: {flexShrink: 1, alignItems: 'center'},
  name: {...text, fontSize: moderateScale(Fonts.size.small)},
  id: {...text, fontSize: moderateScale(Fonts.size.caption)},
  avatarWithPencil: {marginRight: 30},
  pencil: {position: 'absolute', bottom: 0, margin: 0, marginLeft: 10},
});
