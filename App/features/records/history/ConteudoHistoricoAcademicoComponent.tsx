/*
 * Loads and shows the assessment items of one subject from the academic history, as the content of
 * a bottom sheet. The chosen subject arrives as a prop, and LoadedContent switches between
 * placeholder, failure, empty text and the items.
 */
import type {DisciplinaHistorico} from '@/api/main/lyceum/notasTypes';
import {useLoad} from '@/core/hooks/useLoad';
import {SharedListagemPlaceHolderComponent} from '@/shared/lists/SharedListagemPlaceHolderComponent';
import {LoadedContent} from '@/shared/screens/LoadedContent';
import {useHistoricoAcademicoService} from '../public/useHistoricoAcademicoService';
import {ItensAvaliativos} from './ItensAvaliativos';

export function ConteudoHistoricoAcademicoComponent({
  historicoSelecionado: {disciplina, ano, semestre},
}: {
  historicoSelecionado: DisciplinaHistorico;
}) {
  const {getConteudoHistoricoAcademico} = useHistoricoAcademicoService();
  // Name alone doesn't select the entry: the request takes subject, year and semester together.
  const carga = useLoad(() => getConteudoHistoricoAcademico(disciplina, ano, semestre));
  return (
    <LoadedContent
      load={carga}
      placeholder={<SharedListagemPlaceHolderComponent qtItens={4} height={36} />}
      defaultFailureText="Ocorreu um erro ao carregar os seus dados de histórico acadêmico."
      empty="Não há detalhes para esta disciplina">
      {itens => <ItensAvaliativos itens={itens} />}
    </LoadedContent>
  );
}
