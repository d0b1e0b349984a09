import type {ReactElement} from 'react';
import {StyleSheet, View} from 'react-native';

import {SharedIconComponent} from '../../../shared/buttons/SharedIconComponent';
import {TouchableDebounce} from '../../../shared/buttons/TouchableDebounce';
import {ProximaPagina} from '../../../shared/lists/ProximaPagina';
import {SemConteudoComponentRefresh} from '../../../shared/lists/SemConteudoComponentRefresh';
import {SharedListagemPlaceHolderComponent} from '../../../shared/lists/SharedListagemPlaceHolderComponent';
import {Conteudo} from '../../../shared/screens/Conteudo';
import {Tela} from '../../../shared/screens/Tela';
import {SharedTextoBody1Component} from '../../../shared/texts/SharedTextoBody1Component';
import type {AbaCalendario} from './CalendarioService';
import {EventoDoCalendario} from './EventoDoCalendario';
import {useAbaCalendario} from './useAbaCalendario';

interface Props {
  /** Shown above the events; it scrolls with them. */
  cabecalho: ReactElement;
  aba: AbaCalendario;
  cdShortName: string;
}

/** The events of one tab of the calendar. */
export function ListaEventos({cabecalho, aba, cdShortName}: Props) {
  const {eventos, possuiMaisRegistros} = useAbaCalendario(aba, cdShortName);
  const textoFalha = 'Ocorreu um erro ao carregar os eventos.';
  return (
    <Tela cargas={[eventos]}>
      {cabecalho}
      <Conteudo
        carga={eventos}
        carregando={<SharedListagemPlaceHolderComponent qtItens={4} />}
        textoFalha={textoFalha}
        vazio={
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
            <ProximaPagina carga={eventos} textoFalha={textoFalha} />
            {possuiMaisRegistros && !eventos.flFalhouMais && (
              <TouchableDebounce style={styles.mais} onPress={() => void eventos.fetchMais()}>
                <SharedTextoBody1Component style={styles.negrito}>Ver mais</SharedTextoBody1Component>
                <SharedIconComponent type="MaterialCommunityIcons" name="menu-down" />
              </TouchableDebounce>
            )}
          </View>
        )}
      </Conteudo>
    </Tela>
  );
}

const styles = StyleSheet.create({
  mais: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center'},
  negrito: {fontWeight: 'bold'},
});
