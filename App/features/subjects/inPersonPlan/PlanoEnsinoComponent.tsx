/*
 * Shows the teaching plan of the open subject as one page. A single load gathers the whole plan
 * through buscarPlanoPresencial, and the section components pick their fields out of that object.
 * A part that failed to load leaves dashes while the others stay readable, and a notice at the top
 * offers to load again.
 */
import {StyleSheet, View} from 'react-native';

import {useLoad} from '@/core/hooks/useLoad';
import {LoadFailure} from '@/shared/screens/LoadFailure';
import {SharedSeparatorComponent} from '@/shared/texts/SharedSeparatorComponent';
import {useDisciplina} from '../public/DisciplinaContext';
import {buscarPlanoPresencial, type PlanoPresencial} from './buscarPlanoPresencial';
import {Docente, Item, Lista, Secao, Texto} from './partesDoPlano';
import {PlanoEnsinoPlaceHolderComponent} from './PlanoEnsinoPlaceHolderComponent';

export default function PlanoEnsinoComponent() {
  const disciplina = useDisciplina();
  // Answers ok even when parts are missing, since those are reported in the plan's own
  // flIncompleto. The key ties the load to the subject.
  const carga = useLoad(async () => ({ok: true, data: await buscarPlanoPresencial(disciplina)}), {
    key: disciplina.cdShortname,
  });
  const {data: plano, flFetching} = carga;
  // A reload brings the placeholder back too, so the incomplete plan and its notice are gone while
  // the new one is fetched.
  if (!plano || flFetching) return <PlanoEnsinoPlaceHolderComponent />;
  // hasFailed is overridden with flIncompleto, because the load's own flag knows nothing of the
  // missing parts.
  return (
    <View style={styles.pagina}>
      <LoadFailure
        load={{...carga, hasFailed: plano.flIncompleto}}
        defaultFailureText="Não foi possível carregar todo o plano de ensino."
      />
      <Cabecalho {...plano} />
      <SharedSeparatorComponent />
      <Docentes {...plano} />
      <Partes {...plano} />
      <Bibliografias {...plano} />
      <Secao titulo="HABILIDADES/COMPETÊNCIAS" />
      <Lista itens={plano.habilidadesCompetencias} />
      {plano.habilidadesCompetencias && <SharedSeparatorComponent />}
    </View>
  );
}

/**
 * 2026 and 2 give "2026/2", a missing semestre gives "2026/-", and without ano the Item receives
 * undefined and draws its dashes.
 */
function Cabecalho({curso: {ano, semestre, idCurso, cdTurma, nmDisciplina}}: PlanoPresencial) {
  return (
    <>
      <Item titulo="Ano/Semestre" texto={ano ? `${ano}/${semestre ?? '-'}` : undefined} />
      <Item titulo="Curso" texto={idCurso?.nmCurso} />
      <Item titulo="Turma" texto={cdTurma} />
      <Item titulo="Disciplina" texto={nmDisciplina} />
    </>
  );
}

/**
 * Of coordenacaoCurso only the first entry is shown. A coordinator without a degree passes an
 * empty text and leaves the place blank, while no coordinator at all passes undefined and gets the
 * dashes. For the teacher, an empty degree gets the dashes as well.
 */
function Docentes({diretorCurso, coordenacaoCurso, professorAtivo}: PlanoPresencial) {
  const coordenador = coordenacaoCurso?.[0]?.lyDocente;
  // A record without a name counts as no teacher, so that no degree stands beside a missing name.
  const professor = professorAtivo?.nome ? professorAtivo : undefined;
  return (
    <>
      <Docente cargo="Diretor" nome={diretorCurso?.nome} />
      <Docente
        cargo="Coordenador(a) do Curso"
        nome={coordenador?.nomeCompl}
        titulacao={coordenador ? (coordenador.titulacao ?? '') : undefined}
      />
      <Docente cargo="Docente" nome={professor?.nome} titulacao={professor?.titulacao || undefined} />
    </>
  );
}

/**
 * Passes the record along with the text, so that Texto can tell a record that is missing from one
 * whose field is empty.
 */
function Partes({parteComum, parteEspecifica}: PlanoPresencial) {
  return (
    <>
      <Secao titulo="PARTE COMUM" />
      <Texto titulo="1 - EMENTA" parte={parteComum} texto={parteComum?.ementa} />
      <Texto titulo="2 - OBJETIVO" parte={parteComum} texto={parteComum?.objetivo} />
      <Texto titulo="3 - JUSTIFICATIVA" parte={parteComum} texto={parteComum?.justificativa} />
      <Secao titulo="PARTE ESPECÍFICA" />
      <Texto titulo="4 - AVALIAÇÃO" parte={parteEspecifica} texto={parteEspecifica?.avaliacao} />
      <Texto titulo="5 - PERIÓDICOS" parte={parteEspecifica} texto={parteEspecifica?.periodico} />
    </>
  );
}

/**
 * If either list is undefined, flAmbas is undefined and both show dashes. An empty list is truthy
 * and doesn't hold back the other.
 */
function Bibliografias({bibliografiaComum, bibliografiaEspecifico}: PlanoPresencial) {
  // One bibliography alone would look like the complete list.
  const flAmbas = bibliografiaComum && bibliografiaEspecifico;
  return (
    <>
      <Secao titulo="BIBLIOTECA" />
      <Lista titulo="Bibliografia comum" itens={flAmbas && bibliografiaComum} />
      <Lista titulo="Bibliografia específica" itens={flAmbas && bibliografiaEspecifico} />
    </>
  );
}

const styles = StyleSheet.create({pagina: {padding: 10}});
