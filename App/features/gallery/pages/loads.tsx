/*
 * Shows how a screen presents loads that succeed, fail, come back empty or never finish.
 * useRespostas scripts the answers of a load, ScreenFrame receives three of the loads, and
 * LoadedContent shows each one, using Cartoes to turn its strings into cards. Reloading moves a
 * scripted load on to its next answer.
 */
import {useRef} from 'react';

import type {LoadAnswer} from '@/core/basics/settle';
import {useLoad} from '@/core/hooks/useLoad';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {LoadedContent} from '@/shared/screens/LoadedContent';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {Exemplo} from '../Exemplo';
import {respostaLenta} from '../respostaLenta';

const NOTAS = ['Cálculo I: 8,5', 'Física: 7,0'];
const RECUSADA: LoadAnswer<string[]> = {ok: false, failureText: 'A prova ainda não foi liberada.'};

/** Each load gives the next of the answers, and later ones always the last. */
function useRespostas(...respostas: LoadAnswer<string[]>[]) {
  // A ref keeps the count across renders, and raising it causes none.
  const cargas = useRef(0);
  // The index is capped at the last answer. With two answers, loads one to four use indexes 0, 1,
  // 1, 1, so notas succeeds once and then keeps failing. At least one answer is needed, or the
  // index would be -1.
  return useLoad(() => respostaLenta(respostas[Math.min(cargas.current++, respostas.length - 1)]));
}

export default function LoadsPage() {
  const notas = useRespostas({ok: true, data: NOTAS}, {ok: false});
  const provas = useRespostas(RECUSADA, {ok: true, data: ['Prova 1: 10 questões']});
  const vazias = useRespostas({ok: true, data: []});
  // This promise never settles, which holds the section in its loading state. It is left out of
  // the loads given to ScreenFrame, since nothing could ever wait for it to end.
  const lenta = useLoad<string[]>(() => new Promise(() => {}));
  return (
    <ScreenFrame loads={[notas, provas, vazias]} style={{gap: 24}}>
      <SharedTituloTelaComponent dsTitulo="Notas" dsSubtitulo="Puxe para baixo para recarregar" />
      <Exemplo titulo="Cheio">
        <LoadedContent load={notas}>{Cartoes}</LoadedContent>
      </Exemplo>
      <Exemplo titulo="Falhou, com o motivo">
        <LoadedContent load={provas}>{Cartoes}</LoadedContent>
      </Exemplo>
      <Exemplo titulo="Vazio">
        <LoadedContent load={vazias} empty="Nenhuma nota lançada">
          {Cartoes}
        </LoadedContent>
      </Exemplo>
      <Exemplo titulo="Carregando">
        <LoadedContent load={lenta}>{Cartoes}</LoadedContent>
      </Exemplo>
    </ScreenFrame>
  );
}

/**
 * Called as a function with the loaded strings, not rendered as an element. Each text is its own
 * key, so the texts of one load must differ.
 */
const Cartoes = (textos: string[]) =>
  textos.map(texto => (
    <SharedContainerListagemComponent key={texto}>
      <SharedTextoSpanComponent>{texto}</SharedTextoSpanComponent>
    </SharedContainerListagemComponent>
  ));
