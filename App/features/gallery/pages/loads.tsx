import {useRef} from 'react';

import type {LoadAnswer} from '../../../core/hooks/settle';
import {useLoad} from '../../../core/hooks/useLoad';
import {SharedContainerListagemComponent} from '../../../shared/lists/SharedContainerListagemComponent';
import {Conteudo} from '../../../shared/screens/Conteudo';
import {Tela} from '../../../shared/screens/Tela';
import {SharedTextoSpanComponent} from '../../../shared/texts/SharedTextoSpanComponent';
import {SharedTituloTelaComponent} from '../../../shared/texts/SharedTituloTelaComponent';
import {Exemplo} from '../Exemplo';
import {respostaLenta} from '../respostaLenta';

const NOTAS = ['Cálculo I: 8,5', 'Física: 7,0'];
const RECUSADA: LoadAnswer<string[]> = {ok: false, dsFalha: 'A prova ainda não foi liberada.'};

/** A load that gives the next of these answers each time. After the last one, it repeats it. */
function useRespostas(...respostas: LoadAnswer<string[]>[]) {
  const cargas = useRef(0);
  return useLoad(() => respostaLenta(respostas[Math.min(cargas.current++, respostas.length - 1)]));
}

/**
 * Shows how a screen looks while it loads, with data, without data and after a failure. Pulling it down loads
 * everything again.
 */
export default function LoadsPage() {
  const notas = useRespostas({ok: true, data: NOTAS}, {ok: false});
  const provas = useRespostas(RECUSADA, {ok: true, data: ['Prova 1: 10 questões']});
  const vazias = useRespostas({ok: true, data: []});
  const lenta = useLoad<string[]>(() => new Promise(() => {}));
  return (
    <Tela cargas={[notas, provas, vazias]} style={{gap: 24}}>
      <SharedTituloTelaComponent dsTitulo="Notas" dsSubtitulo="Puxe para baixo para recarregar" />
      <Exemplo titulo="Cheio">
        <Conteudo carga={notas}>{Cartoes}</Conteudo>
      </Exemplo>
      <Exemplo titulo="Falhou, com o motivo">
        <Conteudo carga={provas}>{Cartoes}</Conteudo>
      </Exemplo>
      <Exemplo titulo="Vazio">
        <Conteudo carga={vazias} vazio="Nenhuma nota lançada">
          {Cartoes}
        </Conteudo>
      </Exemplo>
      <Exemplo titulo="Carregando">
        <Conteudo carga={lenta}>{Cartoes}</Conteudo>
      </Exemplo>
    </Tela>
  );
}

const Cartoes = (textos: string[]) =>
  textos.map(texto => (
    <SharedContainerListagemComponent key={texto}>
      <SharedTextoSpanComponent>{texto}</SharedTextoSpanComponent>
    </SharedContainerListagemComponent>
  ));
