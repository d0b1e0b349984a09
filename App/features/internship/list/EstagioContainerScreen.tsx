/*
 * Main screen of the internships: a title that leads to the instructions, a toggle between
 * mandatory and paid ones, and the list for the active tab. The hook holds the load, the selected
 * internship and the refs. Pressing a card goes through `onEstagioPress`, and the menu sheet
 * receives the selected internship together with the active tab.
 */
import {StyleSheet, View} from 'react-native';

import {navigate} from '@/core/navigation/navigate';
import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {SharedToggleComponent} from '@/shared/buttons/SharedToggleComponent';
import {TouchableDebounce} from '@/shared/buttons/TouchableDebounce';
import {SemConteudoComponentRefresh} from '@/shared/lists/SemConteudoComponentRefresh';
import {SharedListagemPlaceHolderComponent} from '@/shared/lists/SharedListagemPlaceHolderComponent';
import {LoadedContent} from '@/shared/screens/LoadedContent';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {SharedBottomSheetComponent} from '@/shared/sheets/SharedBottomSheetComponent';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {MenuEstagioComponent} from '../sheet/MenuEstagioComponent';
import {CartaoDoEstagio} from './CartaoDoEstagio';
import {useEstagioScreenState} from './useEstagioScreenState';

export function EstagioContainerScreen() {
  // `carga` feeds the list, while `puxar` is the load handed to the screen's frame. `toggle` and
  // `folha` are refs that the hook shares with the toggle and the sheet.
  const {carga, puxar, toggle, folha, indexAbaAtiva, ...estado} = useEstagioScreenState();
  return (
    <>
      <ScreenFrame loads={[puxar]}>
        <TituloComInstrucoes />
        <SharedToggleComponent
          ref={toggle}
          dsLabelPrimario="Obrigatório"
          dsLabelSecundario="Remunerado"
          onChange={estado.onChangeAbaAtiva}
        />
        <View style={styles.lista}>
          <LoadedContent
            load={carga}
            placeholder={<SharedListagemPlaceHolderComponent qtItens={5} />}
            defaultFailureText="Não foi possível carregar os estágios."
            empty={
              <SemConteudoComponentRefresh
                texto="Nenhum estágio encontrado nesta categoria."
                onRefresh={() => void carga.fetch()}
              />
            }>
            {estagios =>
              estagios.map((estagio, posicao) => (
                <CartaoDoEstagio
                  key={posicao}
                  estagio={estagio}
                  onPress={() => estado.onEstagioPress(estagio)}
                />
              ))
            }
          </LoadedContent>
        </View>
      </ScreenFrame>
      <SharedBottomSheetComponent
        ref={folha}
        component={MenuEstagioComponent}
        componentProps={{
          estagio: estado.estagioSelecionado,
          flEstagioObrigatorio: indexAbaAtiva === 0,
          // The ref is read when the function is called, not while rendering, and nothing happens
          // if no sheet is mounted then.
          fecharBottomSheetTelaInicial: () => folha.current?.close(),
          // Reloads the tab that was active at the last render. Index 0 is the mandatory one here
          // as well, in line with the toggle's primary label and with `flEstagioObrigatorio`
          // above.
          buscarDados: () => estado.buscarDados(indexAbaAtiva),
        }}
      />
    </>
  );
}

/**
 * The whole title is pressable, not just the arrow. As a constant it can stand below the screen
 * that uses it, because it is read only when that screen renders, after the module has loaded.
 */
const TituloComInstrucoes = () => (
  <TouchableDebounce style={styles.titulo} onPress={() => navigate('EstagioOpcoesInstrucoesScreen')}>
    <View style={styles.texto}>
      <SharedTituloTelaComponent
        dsTitulo="Estágio"
        dsSubtitulo="Aqui você pode visualizar os dados e se candidatar para os estágios obrigatórios ou remunerados. Para ver as instruções do estágio, clique aqui!"
        flAdicionarPadding={false}
      />
    </View>
    <SharedIconComponent type="MaterialCommunityIcons" name="chevron-right" />
  </TouchableDebounce>
);

/**
 * `flex: 1` on the text gives it the width left in the row, so a long subtitle wraps instead of
 * pushing the arrow off the edge.
 */
const styles = StyleSheet.create({
  titulo: {flexDirection: 'row', alignItems: 'center', marginBottom: 20},
  texto: {flex: 1},
  lista: {marginTop: 20},
});
