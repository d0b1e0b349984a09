/*
 * Lets the student search support tickets and browse the result a few at a time. The hook owns the
 * form, the request, the page and the open card; this screen spreads that state into the form and
 * maps the loaded tickets to cards.
 */
import {StyleSheet, View} from 'react-native';

import type {ScreenProps} from '@/core/navigation/routeTypes';
import {SharedActivityIndicatorComponent} from '@/shared/lists/SharedActivityIndicatorComponent';
import {LoadedContent} from '@/shared/screens/LoadedContent';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {VerMais} from '../VerMais';
import {AtendimentoDaLista} from './AtendimentoDaLista';
import {FormularioDaBusca} from './FormularioDaBusca';
import {useListaSaeScreenState} from './useListaSaeScreenState';

/**
 * The list grows by this step: of 7 tickets, 3 are shown at first, then 6, then 7, at which point
 * the button for more disappears.
 */
const POR_PAGINA = 3;

export default function ListaSaeScreen(props: ScreenProps<'ListaSaeScreen'>) {
  const state = useListaSaeScreenState(props);
  // The frame gets the load with fetch replaced by atualizar, so a reload from there drops the
  // search filter, whereas LoadedContent keeps the original fetch, which repeats the current
  // request.
  const {lista, atualizar, pagina, verMais, isExpandida, alternar, abrirDetalhes} = state;
  return (
    <ScreenFrame loads={[{...lista, fetch: atualizar}]}>
      <FormularioDaBusca {...state} />
      <View style={styles.lista}>
        <LoadedContent
          load={lista}
          placeholder={<SharedActivityIndicatorComponent />}
          empty="Nenhum atendimento encontrado"
          defaultFailureText="Não foi possível carregar as informações.">
          {atendimentos => (
            <>
              {atendimentos.slice(0, POR_PAGINA * pagina).map((sae, posicao) => (
                <AtendimentoDaLista
                  key={posicao}
                  sae={sae}
                  flAberto={isExpandida(sae)}
                  onAlternar={() => alternar(sae)}
                  onDetalhes={() => abrirDetalhes(sae)}
                />
              ))}
              {atendimentos.length > POR_PAGINA * pagina && <VerMais onPress={verMais} />}
            </>
          )}
        </LoadedContent>
      </View>
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({lista: {marginTop: 20, paddingBottom: 20}});
