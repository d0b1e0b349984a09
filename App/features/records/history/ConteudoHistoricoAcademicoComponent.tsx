import type {DisciplinaHistorico} from '../../../api/main/lyceum/notasTypes';
import {useLoad} from '../../../core/hooks/useLoad';
import {SharedListagemPlaceHolderComponent} from '../../../shared/lists/SharedListagemPlaceHolderComponent';
import {Conteudo} from '../../../shared/screens/Conteudo';
import {useHistoricoAcademicoService} from '../public/useHistoricoAcademicoService';
import {ItensAvaliativos} from './ItensAvaliativos';

/** The assessments of a completed subject. */
export function ConteudoHistoricoAcademicoComponent({
  historicoSelecionado: {disciplina, ano, semestre},
}: {
  historicoSelecionado: DisciplinaHistorico;
}) {
  const {getConteudoHistoricoAcademico} = useHistoricoAcademicoService();
  const carga = useLoad(() => getConteudoHistoricoAcademico(disciplina, ano, semestre));
  return (
    <Conteudo
      carga={carga}
      carregando={<SharedListagemPlaceHolderComponent qtItens={4} height={36} />}
      textoFalha="Ocorreu um erro ao carregar os seus dados de histórico acadêmico."
      vazio="Não há detalhes para esta disciplina">
      {itens => <ItensAvaliativos itens={itens} />}
    </Conteudo>
  );
}
