import type {ScreenProps} from '@/core/navigation/routeTypes';
import {SharedListagemPlaceHolderComponent} from '@/shared/lists/SharedListagemPlaceHolderComponent';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {ListaDeAgendamentos} from './ListaDeAgendamentos';
import {TituloDaListagem} from './TituloDaListagem';
import {useAgendamentoAvaliacaoDigitalScreenState} from './useAgendamentoAvaliacaoDigitalScreenState';

export default function AgendamentoAvaliacaoDigitalScreen(
  props: ScreenProps<'AgendamentoAvaliacaoDigitalScreen'>,
) {
  const estado = useAgendamentoAvaliacaoDigitalScreenState(props);
  // The list mounts anew after each visible load, so that it begins with the active exams and no open sheets.
  if (!estado.flFetchingAtivos) return <ListaDeAgendamentos estado={estado} />;
  const carga = {data: undefined, flFetching: true, hasFailed: false, fetch: async () => estado.fetch()};
  return (
    <ScreenFrame loads={[carga]}>
      <TituloDaListagem onFaq={estado.abrirFaq} />
      <SharedListagemPlaceHolderComponent qtItens={5} />
    </ScreenFrame>
  );
}
