/*
 * Checks that an activity certificate gives way to a psychometric one with the same id, although
 * one id is the number 7 and the other the string '7', and that the group name decides the half.
 */
import {juntarCertificados} from './juntarCertificados';

test('a certificate known to both systems counts once and stands at the end', () => {
  const {comuns, competencias} = juntarCertificados(
    [
      {idCertificado: 7, descricao: 'Palestra'},
      {idCertificado: 8, descricao: 'Oficina'},
    ],
    [
      {idCertificado: '7', dsDescricao: 'Semana acadêmica'},
      {idCertificado: 9, dsDescricao: 'Liderança', dsGrupoSimulado: 'G1'},
    ],
  );
  expect(comuns.map(({descricao}) => descricao)).toEqual(['Oficina', 'Semana acadêmica']);
  expect(competencias.map(({descricao}) => descricao)).toEqual(['Liderança']);
});
