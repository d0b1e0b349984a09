/*
 * Shows the heading and the teaching plan of an in-person subject, using one fixed subject. The
 * heading takes its data as props, while the plan gets none and is rendered inside
 * DisciplinaContext, whose value is a list holding that same subject.
 */
import {DisciplinaContext} from '../../subjects/public/DisciplinaContext';
import {PlanoEnsinoComponent, TituloDisciplinaComponent} from '../../subjects/public/presencial';
import {Exemplo} from '../Exemplo';
import {Pagina} from '../Pagina';

const civil = {
  cdShortname: 'DCIV1_51_2026',
  nmDisciplina: 'DIREITO CIVIL I',
  cdDisciplina: 'DCIV1',
  cdTurma: 'DIR-A',
  ano: 2026,
  semestre: 1,
  idCurso: {cdCurso: 'DIR', nmCurso: 'Direito'},
};
/**
 * Built at module level so that the context value keeps its identity; a new array on every render
 * would make the context's consumers render again.
 */
const contexto = [civil];

/** For a student who is signed in. */
export default function InPersonSubjectPage() {
  return (
    <DisciplinaContext value={contexto}>
      <Pagina>
        <Exemplo titulo="Cabeçalho">
          <TituloDisciplinaComponent
            isPresencial
            nmDisciplina={civil.nmDisciplina}
            dsModulo="2026/1"
            cdShortName={civil.cdShortname}
            disciplina={civil}
            cpaVoucher="AVALIA-2026"
          />
        </Exemplo>
        <Exemplo titulo="Plano de ensino">
          <PlanoEnsinoComponent />
        </Exemplo>
      </Pagina>
    </DisciplinaContext>
  );
}
