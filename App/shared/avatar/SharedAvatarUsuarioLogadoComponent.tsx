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
}

export function SharedAvatarUsuarioLogadoComponent({
  flExibirEditarFoto = false,
  flExibirDadosUsuario = false,
  dadosUsuarioStyle,
  size = 35,
  ...avatar
}: SharedAvatarUsuarioLogadoProps) {
  const {primeiroNome} = useUserUtil();
  const {dadosFoto, siglaNmUsuario, userDetail, bottomSheetFotoPerfilRef, ...opcoes} =
    useSharedAvatarUsuarioLogadoComponentState();

  return (
    <View style={styles.linha}>
      <TouchableDebounce
        accessibilityLabel="Dados pessoais"
        onPress={() => navigate('AtualizarDadosScreen')}
        style={styles.linha}>
        <View style={flExibirEditarFoto ? styles.avatarComLapis : styles.avatar}>
          <SharedAvatarComponent {...avatar} size={size} dsUrlImagem={dadosFoto} dsLabel={siglaNmUsuario} />
        </View>
        {flExibirDadosUsuario && (
          <View style={styles.dados}>
            <Text style={[styles.nome, dadosUsuarioStyle]}>{primeiroNome(userDetail?.nmUsuario)}</Text>
            <Text style={[styles.codigo, dadosUsuarioStyle]}>{userDetail?.cdUsuario}</Text>
          </View>
        )}
      </TouchableDebounce>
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
  linha: {flexDirection: 'row', alignItems: 'center', minWidth: 48},
  avatar: {marginRight: 10},
  dados: {alignItems: 'center'},
  nome: {...texto, fontSize: moderateScale(Fonts.size.small)},
  codigo: {...texto, fontSize: moderateScale(Fonts.size.tiny)},
  avatarComLapis: {marginRight: 30},
  // Over the picture's lower right corner, but beside what the picture's press opens.
  lapis: {position: 'absolute', bottom: 0, margin: 0, marginLeft: 10},
});
