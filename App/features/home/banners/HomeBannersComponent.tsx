/*
 * Puts the home banners together: it waits for all their sources, works out one common width and
 * then shows the row with its two bottom sheets. A press in the row comes back through callbacks,
 * which open the commitments sheet or fill and open the subjects sheet. Until loading is over, the
 * placeholder takes the place of all three.
 */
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

export function HomeBannersComponent() {
  const {state, banners, setDisciplinaSelecionadas, flFetchingControleServicos, flFetchingPermissoes} =
    useHomeBannersComponentState();
  const compromissosRef = useRef<BottomSheetRef>(null);
  const disciplinasRef = useRef<BottomSheetRef>(null);

  // `useCallback` keeps both handlers the same from render to render; new ones each time would
  // defeat the `memo` of `LinhaBannersComponent`.
  const abrirCompromissos = useCallback(() => compromissosRef.current?.open(), []);
  const abrirDisciplinas = useCallback(
    (disciplinas: Disciplina[]) => {
      // The sheet lists whatever is in this state, so the pressed banner's subjects must be set
      // along with opening it, or the previous banner's would show.
      setDisciplinaSelecionadas(disciplinas);
      disciplinasRef.current?.open();
    },
    [setDisciplinaSelecionadas],
  );

  // Banners that appear one by one would move the others.
  const flCarregando =
    state.fetchingDisciplinasNaoCurriculares ||
    state.fetchinngTipoAluno ||
    flFetchingControleServicos ||
    flFetchingPermissoes;
  // Until everything has loaded, the number of banners can still change.
  const larguraItem = useLarguraBanner(flCarregando ? 0 : banners.quantidadeBanners);
  // Must stay below every hook call, because React needs the same hooks in the same order on each
  // render. The sheets aren't mounted on this path, so their refs are empty until loading ends.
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
