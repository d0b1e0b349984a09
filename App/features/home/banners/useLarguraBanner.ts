/*
 * Keeps the banner width across renders and works it out again when the number of banners or the
 * window width changes.
 */
import {useState} from 'react';
import {useWindowDimensions} from 'react-native';

import {device} from '@/core/platform/phone/device';
import {larguraDoBanner, larguraInicial} from './larguraBanner';

const {isTablet} = device.facts();

export function useLarguraBanner(quantidade: number): number {
  const tela = {largura: useWindowDimensions().width, isTablet};
  const [atual, setAtual] = useState({quantidade: 0, largura: tela.largura, banner: larguraInicial(tela)});
  if (atual.quantidade === quantidade && atual.largura === tela.largura) return atual.banner;

  // After a change of window width, such as a rotation, the kept width belongs to the old window,
  // so it starts afresh.
  const anterior = atual.largura === tela.largura ? atual.banner : larguraInicial(tela);
  const banner = larguraDoBanner(anterior, quantidade, tela);
  // Setting state while rendering makes React render again at once; the comparison above then
  // matches and ends the loop.
  setAtual({quantidade, largura: tela.largura, banner});
  return banner;
}
