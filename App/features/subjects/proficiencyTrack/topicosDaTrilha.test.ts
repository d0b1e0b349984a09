/*
 * Checks which topics of a track are shown and which of them are open. Each word of the input
 * string is one topic, its position is the id, and "-" stands for a topic without flags.
 */
import {topicosDaTrilha} from './topicosDaTrilha';

// "C": conditional, "F": finished, "D": deleted.
const curso = (topicos: string) => ({
  id: 1,
  trilhaProficienciaCursoTopico: topicos.split(' ').map((flags, id) => ({
    idTrilhaTopico: {id},
    flCondicional: flags.includes('C'),
    flFinalizado: flags.includes('F') || undefined,
    flDelete: flags.includes('D') || null,
  })),
});

// In "- CF C C" topic 2 is open because 1 is finished, while 3 stays shut because 2 is not.
test.each([
  ['- CF C C', [0, 1, 2]],
  ['C CF', [1]],
  ['C - C', [1]],
  ['F D C', [0, 2]],
  ['- DF C', [0]],
  ['DF C', []],
])('of the topics "%s" these are open: %j', (topicos, abertos) => {
  const mostrados = topicosDaTrilha(curso(topicos));
  expect(mostrados.every(({topico}) => !topico.flDelete)).toBe(true);
  // Shut topics yield an empty array, which flatMap drops, so the ids of the open ones remain.
  expect(
    mostrados.flatMap(({topico, flHabilitado}) => (flHabilitado ? topico.idTrilhaTopico.id : [])),
  ).toEqual(abertos);
});

test('a course without topics has none', () => {
  expect(topicosDaTrilha({id: 1, trilhaProficienciaCursoTopico: null})).toEqual([]);
});
