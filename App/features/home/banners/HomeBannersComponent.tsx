import {useRef} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';

import type {Disciplina} from '../../../api/main/ambiente/disciplinasTypes';
import {navigate} from '../../../core/navigation/navigate';
import {useGlobalContextService} from '../../../core/session/GlobalContextProvider';
import {
  type BottomSheetRef,
  SharedBottomSheetComponent,
} from '../../../shared/sheets/SharedBottomSheetComponent';
import {SharedMeusCompromissosComponent} from '../agenda/SharedMeusCompromissosComponent';
import {abrirExtensao} from './abrirExtensao';
import {BannerPromovidoComponent} from './BannerPromovidoComponent';
import {BannerPromovidoDisciplinasComponent} from './BannerPromovidoDisciplinasComponent';
import {BannerPromovidoPlaceholderComponent} from './BannerPromovidoPlaceholderComponent';
import {BannerVaveravId} from './BannerVaveravId';
import {gradientes} from './gradientes';
import {MARGEM_LINHA} from './medidasBanner';
import {useHomeBannersComponentState} from './useHomeBannersComponentState';
import {useLarguraBanner} from './useLarguraBanner';

/** The promoted banners of the home screen, the agenda first. */
export function HomeBannersComponent() {
  const {state, setDisciplinaSelecionadas, flFetchingControleServicos, flFetchingPermissoes} =
    useHomeBannersComponentState();
  const {token, refreshToken} = useGlobalContextService();
  const larguraItem = useLarguraBanner(state.quantidadeBanners);
  const compromissosRef = useRef<BottomSheetRef>(null);
  const disciplinasRef = useRef<BottomSheetRef>(null);
  // Shown one by one, as their data land, the banners would jump.
  const flCarregando =
    state.fetchingDisciplinasNaoCurriculares ||
    state.fetchinngTipoAluno ||
    flFetchingControleServicos ||
    flFetchingPermissoes;
  if (flCarregando) return <BannerPromovidoPlaceholderComponent />;

  const abrirDisciplinas = (disciplinas: Disciplina[]) => {
    setDisciplinaSelecionadas(disciplinas);
    disciplinasRef.current?.open();
  };
  return (
    <View>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.linha}>
        <BannerPromovidoComponent
          visible
          titulo="Meus Compromissos"
          subtitulo="Confira todos os eventos gerais do curso"
          cdICone="COMPROMISSOS"
          gradientColors={gradientes.compromissos}
          larguraItem={larguraItem}
          onPress={() => compromissosRef.current?.open()}
        />
        <BannerPromovidoComponent
          visible={state.aulasInaugurais}
          titulo="Aula Inaugural"
          subtitulo="Fique ligado(a)"
          cdICone="INAUGURAL"
          gradientColors={gradientes.inaugural}
          larguraItem={larguraItem}
          onPress={() => abrirDisciplinas(state.aulasInaugurais)}
        />
        <BannerPromovidoComponent
          visible={state.isExibirPalvincoNovo}
          titulo="Palvinco - Afiliado"
          subtitulo="Indique amigos e ganhe bonificação!"
          cdICone="PALVINCO"
          gradientColors={gradientes.palvinco}
          larguraItem={larguraItem}
          onPress={() => navigate('PalvincoNovoScreen')}
        />
        <BannerPromovidoComponent
          visible={state.isExibirPalvinco}
          titulo="Palvinco"
          subtitulo="Você ganha e seus amigos também"
          cdICone="PALVINCO"
          gradientColors={gradientes.palvinco}
          larguraItem={larguraItem}
          onPress={() => navigate('PalvincoScreen')}
        />
        <BannerPromovidoComponent
          visible={state.disciplinasSGC}
          titulo="Semana de Conhecimentos Gerais"
          subtitulo="Acesse o conteúdo"
          cdICone="SGC"
          gradientColors={gradientes.sgc}
          larguraItem={larguraItem}
          onPress={() => abrirDisciplinas(state.disciplinasSGC)}
        />
        {state.disciplinasPreparese.length > 0 && (
          <BannerVaveravId disciplinasPreparese={state.disciplinasPreparese} larguraItem={larguraItem} />
        )}
        <BannerPromovidoComponent
          visible={state.isExibirProjetoExtensao}
          titulo={'Projeto de\nExtensão'}
          subtitulo="Atividades Acadêmicas de Extensão"
          cdICone="EXTENSAO"
          gradientColors={gradientes.extensao}
          larguraItem={larguraItem}
          onPress={() => abrirExtensao(token, refreshToken)}
        />
        {state.quantidadeBanners > 1 && <View style={styles.fim} />}
      </ScrollView>
      <SharedBottomSheetComponent ref={compromissosRef} component={SharedMeusCompromissosComponent} />
      <BannerPromovidoDisciplinasComponent ref={disciplinasRef} disciplinas={state.disciplinasSelecionadas} />
    </View>
  );
}

const styles = StyleSheet.create({linha: {marginVertical: MARGEM_LINHA}, fim: {width: 10}});
