/*
 * Leads the student through a digital exam on one screen, from the instructions to the questions.
 * The state comes from useAvaliacaoDigitalScreenState, and Prova picks the view that fits it, so
 * moving on is a change of state and not a navigation.
 */
import {useEffect, useRef} from 'react';
import type {ScrollViewInstance} from 'react-native';

import type {ScreenProps} from '@/core/navigation/routeTypes';
import {SemConteudoComponentRefresh} from '@/shared/lists/SemConteudoComponentRefresh';
import {SharedListagemPlaceHolderComponent} from '@/shared/lists/SharedListagemPlaceHolderComponent';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {InstrucoesDaProva} from './InstrucoesDaProva';
import {ProvaEmAndamento} from './ProvaEmAndamento';
import {ToleranciaParaInicio} from './ToleranciaParaInicio';
import {type EstadoDaProva, useAvaliacaoDigitalScreenState} from './useAvaliacaoDigitalScreenState';

export default function AvaliacaoDigitalScreen(props: ScreenProps<'AvaliacaoDigitalScreen'>) {
  const {navigation} = props;
  const tela = useRef<ScrollViewInstance>(null);
  // The hook gets a callback for scrolling to the top, since the ref to the scroll view belongs to
  // this screen.
  const prova = useAvaliacaoDigitalScreenState(props, () => tela.current?.scrollTo({y: 0, animated: true}));
  useEffect(() => navigation.setParams({appBar: {title: 'Avaliação'}}), [navigation]);

  return (
    <ScreenFrame ref={tela}>
      <Prova prova={prova} />
    </ScreenFrame>
  );
}

/**
 * The order of the checks matters: loading hides an earlier error, and an error hides the exam
 * even if it has started. The instructions also need leitura, so without it the tolerance notice
 * stands alone.
 */
function Prova({prova}: {prova: EstadoDaProva}) {
  const {flFetching, dsMensagemErro, flIniciada, leitura} = prova;
  if (flFetching) return <SharedListagemPlaceHolderComponent qtItens={5} />;
  if (dsMensagemErro)
    return (
      <SemConteudoComponentRefresh
        texto={dsMensagemErro}
        textButton="Tentar novamente"
        onRefresh={prova.tentarNovamente}
      />
    );
  if (flIniciada) return <ProvaEmAndamento prova={prova} />;
  return (
    <>
      <ToleranciaParaInicio tolerancia={prova.tolerancia} />
      {leitura && <InstrucoesDaProva {...prova} info={leitura.info} />}
    </>
  );
}
