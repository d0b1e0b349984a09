import {StyleSheet, View} from 'react-native';

import type {ScreenProps} from '../../../../core/navigation/routeTypes';
import {SharedActivityIndicatorComponent} from '../../../../shared/lists/SharedActivityIndicatorComponent';
import {Conteudo} from '../../../../shared/screens/Conteudo';
import {Tela} from '../../../../shared/screens/Tela';
import {VerMais} from '../VerMais';
import {AtendimentoDaLista} from './AtendimentoDaLista';
import {FormularioDaBusca} from './FormularioDaBusca';
import {useListaSaeScreenState} from './useListaSaeScreenState';

const POR_PAGINA = 3;

/** Lists the student's tickets at the support desk, with a search form. */
export default function ListaSaeScreen(props: ScreenProps<'ListaSaeScreen'>) {
  const state = useListaSaeScreenState(props);
  const {lista, atualizar, pagina, verMais, isExpandida, alternar, abrirDetalhes} = state;
  return (
    <Tela cargas={[{...lista, fetch: atualizar}]}>
      <FormularioDaBusca {...state} />
      <View style={styles.lista}>
        <Conteudo
          carga={lista}
          carregando={<SharedActivityIndicatorComponent />}
          vazio="Nenhum atendimento encontrado"
          textoFalha="Não foi possível carregar as informações.">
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
        </Conteudo>
      </View>
    </Tela>
  );
}

const styles = StyleSheet.create({lista: {marginTop: 20, paddingBottom: 20}});
