import {NavigationContainer} from '@react-navigation/native';
import {View} from 'react-native';

import {SharedAvatarComponent} from '../../../shared/avatar/SharedAvatarComponent';
import {SharedAvatarUsuarioLogadoComponent} from '../../../shared/avatar/SharedAvatarUsuarioLogadoComponent';
import {Colors} from '../../../theme/Colors';
import {Exemplo} from '../Exemplo';
import {Pagina} from '../Pagina';

const RETRATO = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 3 4"><rect width="3" height="4" fill="teal"/><circle cx="1.5" cy="1.5" r=".8" fill="wheat"/></svg>',
)}`;

export default function AvatarPage() {
  return (
    <NavigationContainer>
      <Pagina>
        <View style={{gap: 24, padding: 16, backgroundColor: Colors.cello}}>
          <Exemplo titulo="Iniciais e foto">
            <SharedAvatarComponent dsLabel="MS" flMiniAvatar />
            <SharedAvatarComponent dsLabel="MS" size={90} />
            <SharedAvatarComponent dsLabel="MS" size={90} dsUrlImagem={RETRATO} />
          </Exemplo>
          <Exemplo titulo="Quem entrou">
            <SharedAvatarUsuarioLogadoComponent flMiniAvatar flExibirDadosUsuario />
            <SharedAvatarUsuarioLogadoComponent size={100} flExibirEditarFoto />
          </Exemplo>
        </View>
      </Pagina>
    </NavigationContainer>
  );
}
