/*
 * Runs both office account helpers over one table of users. A row ends with the expected
 * registration number and digits, or null where the helper must return undefined.
 */
import {EnvironmentConfig} from '../settings/EnvironmentConfig';
import {montarEmailOffice, montarSenhaOffice} from './officeAccount';

/**
 * Taken from the settings, so the expectations follow whatever domain and prefix are configured.
 */
const {dominioEmailAluno, prefixoSenhaInicialOffice} = EnvironmentConfig;

// The registration number keeps its dash, while the CPF loses all but its digits.
test.each([
  ['a CPF with dots and a dash', {cdUsuario: '123456-7', cpf: '529.982.247-25'}, '123456-7', '52998224725'],
  ['bare digits', {cdUsuario: '99', cpf: '52998224725'}, '99', '52998224725'],
  ['neither code nor CPF', {cdUsuario: '', cpf: ''}, null, null],
  ['a CPF without digits', {cdUsuario: '99', cpf: '.-'}, '99', null],
  ['no record yet', undefined, null, null],
])('office account with %s', (_, user, ra, digits) => {
  expect(montarEmailOffice(user)).toBe(ra ? `ra${ra}@${dominioEmailAluno}` : undefined);
  expect(montarSenhaOffice(user)).toBe(digits ? prefixoSenhaInicialOffice + digits : undefined);
});
