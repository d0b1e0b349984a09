/*
 * Picks the card for the step that is chosen on the graduation screen. Its props are the whole
 * state of useColacaoGrauScreenState, from which each case takes the load and the value of its
 * step. DA, AC and CHC share CartaoDoPasso, while AE and ENADE have cards of their own.
 */
import {navigate} from '@/core/navigation/navigate';
import {CartaoDoPasso} from './CartaoDoPasso';
import {CartaoEnade} from './CartaoEnade';
import {CartaoExtensao} from './CartaoExtensao';
import type {EstadoDaColacao} from './useColacaoGrauScreenState';

export function CartaoDaColacao({
  escolhido,
  valores,
  documentos,
  andamento,
  flExigeExtensao,
  enade,
  preparatoria,
}: EstadoDaColacao) {
  // The cases cover the whole of Passo, so there is no default. A step added to that type needs a
  // case here too.
  switch (escolhido) {
    case 'DA':
      return (
        <CartaoDoPasso
          titulo="DA - Documentação Acadêmica"
          frase="da sua documentação entregue"
          carga={documentos}
          valor={valores.DA}
          onAcessar={() => navigate('DocumentacaoAcademicaScreen')}
        />
      );
    case 'AC':
      return (
        <CartaoDoPasso
          titulo="AC - Atividades Complementares"
          frase="das suas atividades"
          carga={andamento}
          valor={valores.AC}
          onAcessar={() => navigate('HorasProtocoladasScreen')}
        />
      );
    case 'AE':
      return <CartaoExtensao carga={andamento} valor={valores.AE} flExige={flExigeExtensao} />;
    // Shares the load andamento with AC and AE, so a failed request shows in all three cards.
    case 'CHC':
      return (
        <CartaoDoPasso
          titulo="CHC - Carga Horária do Curso"
          frase="do seu curso"
          carga={andamento}
          valor={valores.CHC}
          onAcessar={() => navigate('HorasProtocoladasScreen')}
        />
      );
    case 'ENADE':
      return <CartaoEnade carga={enade} preparatoria={preparatoria} />;
  }
}
