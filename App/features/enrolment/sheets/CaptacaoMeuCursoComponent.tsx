/*
 * Draws the sheet about the enrolment's course: the price card, the highlights, up to two videos
 * and the expandable texts. The hook loads the data and supplies the actions, and this component
 * picks the retry message, the placeholder or the content, in that order. The hook's state is
 * spread into the card, which takes the price, the polo and the press handlers from it.
 */
import {StyleSheet, View} from 'react-native';

import type {InscricaoCaptacao} from '@/api/gateway/candidatoTypes';
import {IconesDeDestaque} from '@/features/recruitment/public/curso';
import {SemConteudoComponentRefresh} from '@/shared/lists/SemConteudoComponentRefresh';
import {readableWidth} from '@/shared/screens/readableWidth';
import {ERRO_AO_CARREGAR} from '../erroAoCarregar';
import {CaptacaoMeuCursoPlaceholderComponent} from './CaptacaoMeuCursoPlaceholderComponent';
import {CartaoDoCurso} from './CartaoDoCurso';
import {SecoesDoMeuCurso} from './SecoesDoMeuCurso';
import {useCaptacaoMeuCursoComponentState} from './useCaptacaoMeuCursoComponentState';
import {VideoDaFolha} from './VideoDaFolha';

const DESTAQUE = {width: 1 / 3.5, height: 1 / 3.5};

export function CaptacaoMeuCursoComponent({inscricao}: {inscricao: InscricaoCaptacao}) {
  const state = useCaptacaoMeuCursoComponentState(inscricao);
  const {meuCurso, flPossuiErro} = state;
  // Checked before the missing data below, because after a failed load `meuCurso` can be absent
  // too and the placeholder would hide the retry.
  if (flPossuiErro)
    return <SemConteudoComponentRefresh texto={ERRO_AO_CARREGAR} onRefresh={state.carregar} />;
  if (state.flFetching || !meuCurso) return <CaptacaoMeuCursoPlaceholderComponent />;
  const videos = [meuCurso.lkVideoCurso01, meuCurso.lkVideoCurso02];
  return (
    <View style={[readableWidth, styles.folha]}>
      <CartaoDoCurso {...state} inscricao={inscricao} meuCurso={meuCurso} />
      <IconesDeDestaque painel={meuCurso} tamanho={DESTAQUE} />
      {videos.map((endereco, posicao) => endereco && <VideoDaFolha key={posicao} endereco={endereco} />)}
      <SecoesDoMeuCurso meuCurso={meuCurso} coordenador={state.coordenador} />
    </View>
  );
}

const styles = StyleSheet.create({folha: {padding: 16, gap: 16}});
