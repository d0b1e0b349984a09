/*
 * Shows the events of one calendar tab with a button for more. Each instance calls
 * useAbaCalendario itself, so the tabs have separate pages, counts and failures. The header is
 * drawn outside the loaded content and therefore stays visible while loading, on failure and when
 * there are no events.
 */
import type {ReactElement} from 'react';
import {StyleSheet, View} from 'react-native';

import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {TouchableDebounce} from '@/shared/buttons/TouchableDebounce';
import {NextPage} from '@/shared/lists/NextPage';
import {SemConteudoComponentRefresh} from '@/shared/lists/SemConteudoComponentRefresh';
import {SharedListagemPlaceHolderComponent} from '@/shared/lists/SharedListagemPlaceHolderComponent';
import {LoadedContent} from '@/shared/screens/LoadedContent';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import type {AbaCalendario} from './CalendarioService';
import {EventoDoCalendario} from './EventoDoCalendario';
import {useAbaCalendario} from './useAbaCalendario';

interface Props {
  /**
   * Holds the tab chips, so it has to be present in each list for the user to be able to leave it.
   */
  cabecalho: ReactElement;
  aba: AbaCalendario;
  cdShortName: string;
}

export function ListaEventos({cabecalho, aba, cdShortName}: Props) {
  // The second value is already false during a fetch, which hides the button while a page is on
  // its way.
  const {eventos, possuiMaisRegistros} = useAbaCalendario(aba, cdShortName);
  const textoFalha = 'Ocorreu um erro ao carregar os eventos.';
  // After a further page has failed the button is hidden too, and NextPage, which has the same
  // load and failure text, is left to deal with it. The events are keyed by position, which fits a
  // list that grows at its end.
  return (
    <ScreenFrame loads={[eventos]}>
      {cabecalho}
      <LoadedContent
        load={eventos}
        placeholder={<SharedListagemPlaceHolderComponent qtItens={4} />}
        defaultFailureText={textoFalha}
        empty={
          <SemConteudoComponentRefresh
            texto="Não há eventos para este período"
            onRefresh={() => void eventos.fetch()}
          />
        }>
        {itens => (
          <View>
            {itens.map((evento, posicao) => (
              <EventoDoCalendario key={posicao} evento={evento} aba={aba} />
            ))}
            <NextPage load={eventos} defaultFailureText={textoFalha} />
            {possuiMaisRegistros && !eventos.hasFetchMoreFailed && (
              <TouchableDebounce style={styles.mais} onPress={() => void eventos.fetchMore()}>
                <SharedTextoBody1Component style={styles.negrito}>Ver mais</SharedTextoBody1Component>
                <SharedIconComponent type="MaterialCommunityIcons" name="menu-down" />
              </TouchableDebounce>
            )}
          </View>
        )}
      </LoadedContent>
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  mais: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center'},
  negrito: {fontWeight: 'bold'},
});
