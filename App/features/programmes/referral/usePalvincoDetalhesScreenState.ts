/*
 * Keeps the filter, the list loaded for it and the selected coupon. The filter is the key of the
 * load, so that a new one brings its own list.
 */
import {useRef, useState} from 'react';

import type {CupomPalvinco} from '@/api/main/lyceum/programasTypes';
import {mainApi} from '@/api/main/MainApi';
import {useLoad} from '@/core/hooks/useLoad';
import {isNotNullOrEmpty} from '@/core/texts/values';
import type {BottomSheetRef} from '@/shared/sheets/SharedBottomSheetComponent';

export type Filtro = 'vouchers' | 'matriculas' | 'descontos';

export function usePalvincoDetalhesScreenState() {
  const api = mainApi();
  const buscas = {
    vouchers: api.buscarCuponsUtilizados,
    matriculas: api.buscarCuponsMatriculados,
    descontos: api.buscarCuponsDescontos,
  };
  const [filtro, setFiltro] = useState<Filtro>('vouchers');
  const cupons = useLoad(() => buscas[filtro](), {key: filtro});
  const [cupomSelecionado, setCupomSelecionado] = useState<CupomPalvinco>({});
  const detalheIndicacaoComponentRef = useRef<BottomSheetRef>(null);

  return {
    filtro,
    cupons,
    // Choosing the current filter again would not change the state, so it fetches the list anew
    // instead.
    onMudarFiltro: (novo: Filtro) => (novo === filtro ? void cupons.fetch() : setFiltro(novo)),
    onCupomPress(cupom: CupomPalvinco) {
      // The details are requested by id, so without one the sheet stays closed and the earlier
      // selection is kept.
      if (!isNotNullOrEmpty(cupom.id)) return;
      setCupomSelecionado(cupom);
      detalheIndicacaoComponentRef.current?.open();
    },
    cupomSelecionado,
    detalheIndicacaoComponentRef,
  };
}
