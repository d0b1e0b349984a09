/*
 * Checks the router against the real table of endpoints, first that each endpoint can be found by
 * its own path, then that chosen addresses lead to the right name and values. Both go through
 * find, which splits an address as the server would need it.
 */
import {endpoints} from './endpoints.ts';
import {match, routesOf} from './router.ts';

const routes = endpoints.flatMap(endpoint => routesOf(endpoint.method, endpoint));

function find(verb: string, address: string) {
  // The base is there only because URL refuses a bare path. An encoded slash stays encoded in
  // pathname.
  const {pathname, searchParams} = new URL(address, 'http://x');
  return match(routes, verb, pathname, searchParams);
}

test('each request of the table is known by its own name', () => {
  const lost = endpoints.filter(({method, verb, path}) => {
    // Turns "/a[/{semana}]" into "/a/semana", so the optional part is kept and the name serves as
    // the value.
    const address = path.replace(/\{(\w+)\}/g, '$1').replace(/[[\]]/g, '');
    // Endpoints can share a path, so being among the matches is enough.
    return !find(verb, address).some(({route}) => route.name === method);
  });
  expect(lost).toEqual([]);
});

const lesson = '/objeto-ensino-api-controller/api/questionario/disciplina';
const forum = '/forum-api-controller/api/aluno/forum/disciplina';
const courses = '/central-captacao-standalone-api/curso';
const people = '/ambiente-api-controller/api/disciplina-matricula/usuarios';

test.each([
  [
    'a fixed segment wins over a value',
    `${lesson}/CALC1/PRAXA`,
    'getPraxaAlunoHibrido',
    {cdShortname: 'CALC1'},
  ],
  ['a value', `${lesson}/CALC1/3`, 'listarQuestionarios', {cdShortname: 'CALC1', semana: '3'}],
  ['an optional piece left out', `${lesson}/CALC1`, 'listarQuestionarios', {cdShortname: 'CALC1'}],
  ['the query tells two apart', `${courses}?idPais=1`, 'getCursos', {}],
  ['the query tells two apart', `${courses}?idCurso=1&idPolo=2`, 'getCursoDoPolo', {}],
  ['decoded after the cut', `${people}/A%2FB/DOCENTE%20-%20PRESENCIAL`, 'getDocente', {cdShortname: 'A/B'}],
  ['a missing final slash', '/lyceum-api-controller/api/nacionalidade', undefined, undefined],
  ['an empty value at the end', `${forum}/BIO/?page=1`, 'getForumList', {cdShortname: 'BIO', legenda: ''}],
  ['an empty value within', `${forum}//FORUM`, undefined, undefined],
])('%s: %s', (_, address, name, params) => {
  // Without a match, found is undefined, which the rows with two undefined expect.
  const [found] = find('GET', address);
  expect(found?.route.name).toBe(name);
  expect(found?.params).toEqual(params);
});
