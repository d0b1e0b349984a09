import {StyleSheet, View} from 'react-native';
import type {StyleProp, TextStyle} from 'react-native';
import {IconButton, Text} from 'react-native-paper';

import {navigate} from '../../core/navigation/navigate';
import {useUserUtil} from '../../core/profile/useUserUtil';
import {Colors} from '../../theme/Colors';
import {Fonts} from '../../theme/Fonts';
import {moderateScale} from '../../theme/moderateScale';
import {TouchableDebounce} from '../buttons/TouchableDebounce';
import {SharedBottomSheetComponent} from '../sheets/SharedBottomSheetComponent';
import {FotoPerfilOpcoes} from './FotoPerfilOpcoes';
import {SharedAvatarComponent, type SharedAvatarProps} from './SharedAvatarComponent';
import {useSharedAvatarUsuarioLogadoComponentState} from './useSharedAvatarUsuarioLogadoComponentState';

interface SharedAvatarUsuarioLogadoProps extends Pick<SharedAvatarProps, 'size' | 'style' | 'flMiniAvatar'> {
  flExibirEditarFoto?: boolean;
  /** The first name and the R.A. beside the picture. */
  flExibirDadosUsuario?: boolean;
  dadosUsuarioStyle?: StyleProp<TextStyle>;
  /** Off: a tap opens nothing. */
  flTocavel?: boolean;
}

export function SharedAvatarUsuarioLogadoComponent({
  flExibirEditarFoto = false,
  flExibirDadosUsuario = false,
  dadosUsuarioStyle,
  flTocavel = true,
  size = 35,
  ...avatar
}: SharedAvatarUsuarioLogadoProps) {
  const {primeiroNome} = useUserUtil();
  const {dadosFoto, siglaNmUsuario, userDetail, bottomSheetFotoPerfilRef, ...opcoes} =
    useSharedAvatarUsuarioLogadoComponentState();

  const usuario = (
    <>
      <View style={flExibirEditarFoto ? styles.avatarComLapis : styles.avatar}>
        <SharedAvatarComponent {...avatar} size={size} dsUrlImagem={dadosFoto} dsLabel={siglaNmUsuario} />
      </View>
      {flExibirDadosUsuario && (
        <View style={styles.dados}>
          <Text numberOfLines={1} style={[styles.nome, dadosUsuarioStyle]}>
            {primeiroNome(userDetail?.nmUsuario)}
          </Text>
          <Text numberOfLines={1} style={[styles.codigo, dadosUsuarioStyle]}>
            {userDetail?.cdUsuario}
          </Text>
        </View>
      )}
    </>
  );

  return (
    <View style={styles.linha}>
      {flTocavel ? (
        <TouchableDebounce
          accessibilityLabel="Dados pessoais"
          onPress={() => navigate('AtualizarDadosScreen')}
          style={styles.linha}>
          {usuario}
        </TouchableDebounce>
      ) : (
        <View style={styles.linha}>{usuario}</View>
      )}
      {flExibirEditarFoto && (
        <>
          <IconButton
            icon="pencil"
            iconColor={Colors.white}
            containerColor={Colors.cello}
            accessibilityLabel="Editar a foto"
            onPress={() => bottomSheetFotoPerfilRef.current?.open()}
            style={[styles.lapis, {left: moderateScale(size - 30)}]}
          />
          <SharedBottomSheetComponent
            ref={bottomSheetFotoPerfilRef}
            component={FotoPerfilOpcoes}
            componentProps={opcoes}
          />
        </>
      )}
    </View>
  );
}

const texto = {textAlign: 'center', color: Colors.white, fontFamily: Fonts.type.robotoBold} as const;

const styles = StyleSheet.create({
  linha: {flexDirection: 'row', alignItems: 'center', flexShrink: 1, minWidth: 48},
  avatar: {marginRight: 10},
  dados: {flexShrink: 1, alignItems: 'center'},
  nome: {...texto, fontSize: moderateScale(Fonts.size.small)},
  codigo: {...texto, fontSize: moderateScale(Fonts.size.caption)},
  avatarComLapis: {marginRight: 30},
  // Over the picture's lower right corner, but beside what the picture's press opens.
  lapis: {position: 'absolute', bottom: 0, margin: 0, marginLeft: 10},
});
