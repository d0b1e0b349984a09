/*
 * Shows the student's situation in the ENADE, from a load and the subject that prepares for the
 * exam. Without that subject the card says that nothing was found, even if the load brought a
 * status. With both, Situacao shows the details and a button that opens the subject.
 */
import type {Disciplina} from '@/api/main/ambiente/disciplinasTypes';
import {dateUtil} from '@/core/dates/dateUtil';
import type {Load} from '@/core/hooks/useLoad';
import {useAbrirDisciplina} from '@/features/subjects/public/useAbrirDisciplina';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SemConteudoComponent} from '@/shared/lists/SemConteudoComponent';
import {SemConteudoComponentRefresh} from '@/shared/lists/SemConteudoComponentRefresh';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {CartaoElevado} from './CartaoElevado';
import type {SituacaoEnade} from './situacaoEnade';

const NAO_ENCONTRADO = 'Não foi possível encontrar dados referente ao ENADE';

interface Props {
  carga: Load<SituacaoEnade>;
  /** The subject that prepares the student for the national exam (ENADE). */
  preparatoria?: Disciplina;
}

export function CartaoEnade({carga: {data, flFetching, hasFailed, fetch}, preparatoria}: Props) {
  // Not even the title is drawn while fetching, so neither of the messages below can show before
  // there is an answer.
  if (flFetching) return null;
  return (
    <CartaoElevado titulo="ENADE">
      {hasFailed && <SemConteudoComponentRefresh texto={NAO_ENCONTRADO} onRefresh={() => void fetch()} />}
      {!hasFailed && !preparatoria && <SemConteudoComponent texto={NAO_ENCONTRADO} />}
      {!hasFailed && preparatoria && data && <Situacao {...data} preparatoria={preparatoria} />}
    </CartaoElevado>
  );
}

/**
 * A value that comes out empty shows as "- -". That happens when situacaoEnade finds no usable
 * record, as it then gives an empty enade and an empty statusAluno.
 */
function Situacao({enade, statusAluno, preparatoria}: SituacaoEnade & {preparatoria: Disciplina}) {
  const {abrirPorShortname, cdShortnameBuscando} = useAbrirDisciplina();
  // Without a cdShortname there is no subject to open, so the button is disabled.
  const {cdShortname} = preparatoria;
  return (
    <>
      <SharedTextoBody1Component>
        {`Situação do Aluno: ${enade.situacaoEnade || '- -'}`}
      </SharedTextoBody1Component>
      <SharedTextoBody1Component>
        {`Data da prova: ${dateUtil().ddmmyy(enade.data) || '- -'}\nStatus do Aluno: ${statusAluno || '- -'}`}
      </SharedTextoBody1Component>
      <SharedButtonComponent
        mode="text"
        disabled={!cdShortname}
        loading={Boolean(cdShortnameBuscando)}
        onPress={() => void abrirPorShortname(cdShortname)}>
        Acesse aqui
      </SharedButtonComponent>
    </>
  );
}
