/*
 * Shows avatars with initials, with a photo and for the logged-in user, on a coloured ground.
 */
import {View} from 'react-native';

import {SharedAvatarComponent} from '@/shared/avatar/SharedAvatarComponent';
import {SharedAvatarUsuarioLogadoComponent} from '@/shared/avatar/SharedAvatarUsuarioLogadoComponent';
import {Colors} from '@/theme/Colors';
import {Exemplo} from '../Exemplo';
import {Pagina} from '../Pagina';

/**
 * A picture that needs no network. At 3 by 4 it isn't square, which shows how the avatar fits a
 * portrait. It is encoded because angle brackets and quotes can't stand raw in a URI.
 */
const RETRATO = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 3 4"><rect width="3" height="4" fill="teal"/><circle cx="1.5" cy="1.5" r=".8" fill="wheat"/></svg>',
)}`;

const fundo = {gap: 16, padding: 16, backgroundColor: Colors.cello};

export default function AvatarPage() {
  return (
    <Pagina>
      <Exemplo titulo="Iniciais e foto">
        <View style={fundo}>
          <SharedAvatarComponent dsLabel="MS" flMiniAvatar />
          <SharedAvatarComponent dsLabel="MS" size={90} />
          <SharedAvatarComponent dsLabel="MS" size={90} dsUrlImagem={RETRATO} />
        </View>
      </Exemplo>
      <Exemplo titulo="Quem entrou">
        <View style={fundo}>
          <SharedAvatarUsuarioLogadoComponent flMiniAvatar flExibirDadosUsuario />
          <SharedAvatarUsuarioLogadoComponent size={100} flExibirEditarFoto />
        </View>
      </Exemplo>
    </Pagina>
  );
}
