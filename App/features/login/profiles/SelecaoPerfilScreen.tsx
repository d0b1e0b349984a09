/*
 * Lets a student with several accounts choose the one to open. The hook supplies the accounts, the
 * loading flag and the press handler, and the screen shows placeholders, cards or a message with a
 * way back.
 */
import {StyleSheet, View} from 'react-native';

import {goBack} from '@/core/navigation/goBack';
import type {ScreenProps} from '@/core/navigation/routeTypes';
import {HeaderComponent} from '@/navigation/bar/HeaderComponent';
import {SemConteudoComponentRefresh} from '@/shared/lists/SemConteudoComponentRefresh';
import {SharedListagemPlaceHolderComponent} from '@/shared/lists/SharedListagemPlaceHolderComponent';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {SelecaoPerfilItemComponent} from './SelecaoPerfilItemComponent';
import {useSelecaoPerfilScreenState} from './useSelecaoPerfilScreenState';

export default function SelecaoPerfilScreen({route}: ScreenProps<'SelecaoPerfilScreen'>) {
  // `flFetching` is also true while the chosen account is being opened. The placeholders then take
  // the place of the cards, so no second account can be pressed meanwhile.
  const {contas, flFetching, onAcessarClick} = useSelecaoPerfilScreenState(route.params?.perfis);
  // Three accounts give '03', twelve give '12' and an empty list gives '00'. A single '0' stands
  // there while the list is still unknown.
  const quantidade = contas ? String(contas.length).padStart(2, '0') : '0';

  return (
    <View style={styles.tela}>
      <HeaderComponent flExibirVoltar flExibirBotoes={false} />
      <ScreenFrame>
        <SharedTituloTelaComponent
          dsTitulo="Escolha o perfil para acessar"
          dsSubtitulo={`Você tem ${quantidade} curso(s).`}
        />
        {flFetching ? (
          <SharedListagemPlaceHolderComponent qtItens={3} />
        ) : contas?.length ? (
          contas.map(perfil => (
            <SelecaoPerfilItemComponent
              key={perfil.cdUsuario}
              perfil={perfil}
              onPress={() => onAcessarClick(perfil)}
            />
          ))
        ) : (
          <SemConteudoComponentRefresh
            texto="Não foi possível carregar os cursos, por favor, tente fazer o login novamente."
            icone="account-group"
            textButton="Voltar"
            onRefresh={goBack}
          />
        )}
      </ScreenFrame>
    </View>
  );
}

const styles = StyleSheet.create({tela: {flex: 1}});
