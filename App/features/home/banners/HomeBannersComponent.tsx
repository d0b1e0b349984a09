import {useCallback, useRef} from 'react';
import {View} from 'react-native';

import type {Disciplina} from '@/api/main/ambiente/disciplinasTypes';
import {type BottomSheetRef, SharedBottomSheetComponent} from '@/shared/sheets/SharedBottomSheetComponent';
import {SharedMeusCompromissosComponent} from '../agenda/SharedMeusCompromissosComponent';
import {BannerPromovidoDisciplinasComponent} from './BannerPromovidoDisciplinasComponent';
import {BannerPromovidoPlaceholderComponent} from './BannerPromovidoPlaceholderComponent';
import {LinhaBannersComponent} from './LinhaBannersComponent';
import {useHomeBannersComponentState} from './useHomeBannersComponentState';
import {useLarguraBanner} from './useLarguraBanner';

/** The banners of the home screen, with the sheets that they open. */
export function HomeBannersComponent() {
  const {state, banners, setDisciplinaSelecionadas, flFetchingControleServicos, flFetchingPermissoes} =
    useHomeBannersComponentState();
  const compromissosRef = useRef<BottomSheetRef>(null);
  const disciplinasRef = useRef<BottomSheetRef>(null);

  const abrirCompromissos = useCallback(() => compromissosRef.current?.open(), []);
  const abrirDisciplinas = useCallback(
    (disciplinas: Disciplina[]) => {
      setDisciplinaSelecionadas(disciplinas);
      disciplinasRef.current?.open();
    },
    [setDisciplinaSelecionadas],
  );

  // The banners appear only when everything that decides on them has loaded. Otherwise they would appear one by one
  // and move the others.
  const flCarregando =
    state.fetchingDisciplinasNaoCurriculares ||
    state.fetchinngTipoAluno ||
    flFetchingControleServicos ||
    flFetchingPermissoes;
  // The width of the banners depends on their number, so it isn't calculated while that number can still change.
  const larguraItem = useLarguraBanner(flCarregando ? 0 : banners.quantidadeBanners);
  if (flCarregando) return <BannerPromovidoPlaceholderComponent />;
  return (
    <View>
      <LinhaBannersComponent
        banners={banners}
        larguraItem={larguraItem}
        abrirCompromissos={abrirCompromissos}
        abrirDisciplinas={abrirDisciplinas}
      />
      <SharedBottomSheetComponent ref={compromissosRef} component={SharedMeusCompromissosComponent} />
      <BannerPromovidoDisciplinasComponent ref={disciplinasRef} disciplinas={state.disciplinasSelecionadas} />
    </View>
  );
}
