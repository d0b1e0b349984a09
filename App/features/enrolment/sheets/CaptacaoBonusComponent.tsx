/*
 * Shows the bonus items of the enrolment's course as a column of cards. The course code drives the
 * load, and its outcome leads either to a message with a retry or to one `Bonus` card per item.
 * The type of the item then decides whether its link is opened on a press or played inside the
 * card.
 */
import {StyleSheet, View} from 'react-native';

import type {InscricaoCaptacao} from '@/api/gateway/candidatoTypes';
import type {BonusCurso} from '@/api/gateway/captacaoTypes';
import {gatewayApi} from '@/api/gateway/GatewayApi';
import {useLoad} from '@/core/hooks/useLoad';
import {links} from '@/core/platform/phone/links';
import {sentenceCase} from '@/core/texts/names';
import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {SemConteudoComponentRefresh} from '@/shared/lists/SemConteudoComponentRefresh';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {readableWidth} from '@/shared/screens/readableWidth';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {ERRO_AO_CARREGAR} from '../erroAoCarregar';
import {VideoDaFolha} from './VideoDaFolha';

export function CaptacaoBonusComponent({inscricao: {cdCurso}}: {inscricao: InscricaoCaptacao}) {
  const {getPainelInformacoesCursoBonus} = gatewayApi();
  // Without a course code no request is made: the loader returns success with no data. The code is
  // also the key of the load.
  const {data, hasFailed, flFetching, fetch} = useLoad<BonusCurso[]>(
    async () => (cdCurso ? getPainelInformacoesCursoBonus(cdCurso) : {ok: true}),
    {key: cdCurso},
  );
  // Once loading has ended, an empty list is treated like a failure, but not if the course code is
  // absent, as a retry would have nothing to ask for.
  if (hasFailed || (!flFetching && cdCurso && !data?.length))
    return <SemConteudoComponentRefresh texto={ERRO_AO_CARREGAR} onRefresh={() => void fetch()} />;
  return (
    <View style={[readableWidth, styles.lista]}>
      {data?.map((bonus, posicao) => (
        <Bonus key={posicao} {...bonus} />
      ))}
    </View>
  );
}

/**
 * A `TUTORIAL` item with a link opens it on a press. For any other type the card has no press
 * action, so that touches belong to the video it contains.
 */
function Bonus({tpBonus, dsTitulo, lkBonus}: BonusCurso) {
  const flTutorial = tpBonus === 'TUTORIAL';
  return (
    <SharedContainerListagemComponent
      containerStyle={styles.bonus}
      onPress={flTutorial && lkBonus ? () => void links.open(lkBonus) : undefined}>
      <View style={styles.titulo}>
        <SharedTextoBody1Component style={styles.texto}>{sentenceCase(dsTitulo)}</SharedTextoBody1Component>
        {flTutorial && <SharedIconComponent name="chevron-right" />}
      </View>
      {!flTutorial && lkBonus && <VideoDaFolha endereco={lkBonus} />}
    </SharedContainerListagemComponent>
  );
}

const styles = StyleSheet.create({
  lista: {padding: 16},
  bonus: {gap: 10},
  titulo: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8},
  texto: {flexShrink: 1},
});
