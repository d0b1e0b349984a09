/*
 * Checks the rules for debtors without a screen or server: what is required, what is sent, what
 * counts as a repeated CPF and how a refusal is worded. Most cases change a few fields of one
 * valid Brazilian debtor, so a failure points to the fields named in the case.
 */
import type {DevedorSolidario} from '@/api/main/lyceum/documentosTypes';
import {conferirDevedor, isRepetido, montarDevedor, motivoDaRecusa, paraEditar} from './devedor';

/**
 * Complete for an unmarried debtor in Brazil; the sex, the complement and the issuing state are
 * left out because they are optional. The country is in lower case to show that case doesn't
 * matter.
 */
const brasileiro: DevedorSolidario = {
  nmDevedor: 'JOANA',
  dtNascimento: '10/05/1970',
  dsNacionalidade: 'Brasileira',
  dsEmail: 'joana@example.com',
  dsEstadoCivil: 'Solteiro',
  nmPais: 'brasil',
  dsCpf: '529.982.247-25',
  dsRg: '1',
  dsOrgaoExp: 'SSP',
  dsEstado: 'PR',
  dsMunicipio: 'Londrina',
  dsEndereco: 'Rua A',
  dsBairro: 'Centro',
  nrResidencia: '1',
  dsCep: '87013-000',
};
const conjuge: DevedorSolidario = {
  dsEstadoCivil: 'Casado',
  nmConjuge: 'PAULO',
  dsEmailConjuge: 'paulo@example.com',
  dsCpfConjuge: '123.456.789-09',
  dsRgConjuge: '2',
  dsOrgaoExpConjuge: 'SSP',
  dsEstadoExpConjuge: 'PR',
};

// The expected value is true for a valid debtor, false if fields are only missing, and otherwise
// the name of the first wrong field. The first of January 17 years ago gives an age of exactly 17
// on whatever day the test runs.
it.each<[string, DevedorSolidario, boolean | string]>([
  ['nothing missing', {}, true],
  ['no city', {dsMunicipio: ''}, false],
  ['no city abroad', {nmPais: 'Portugal', dsMunicipio: '', dsEstado: '', dsCep: '', dsOrgaoExp: ''}, true],
  ['no spouse though married', {dsEstadoCivil: 'União Estável'}, false],
  ['a spouse', conjuge, true],
  ['a wrong e-mail of the spouse', {...conjuge, dsEmailConjuge: 'paulo@example'}, 'dsEmailConjuge'],
  ['an impossible birth date', {dtNascimento: '31/02/1970', dsRg: ''}, 'dtNascimento'],
  ['less than 18 years', {dtNascimento: `01/01/${new Date().getFullYear() - 17}`}, 'dtNascimento'],
])('a debtor with %s', (_caso, mudancas, esperado) => {
  const {flValido, errados} = conferirDevedor({...brasileiro, ...mudancas});
  expect(flValido || (errados[0] ?? false)).toBe(esperado);
});

// The birthday goes out as 03:00 UTC, which is midnight at UTC−3. Abroad the punctuation stays,
// since the number need not be a CPF.
it.each<[string, DevedorSolidario, object]>([
  ['in Brazil', conjuge, {dsCpf: '52998224725', dsCep: '87013000', dsCpfConjuge: '12345678909'}],
  ['abroad', {...conjuge, nmPais: 'Portugal'}, {dsCpf: '529.982.247-25', dsCpfConjuge: '123.456.789-09'}],
  ['without a spouse', {...conjuge, dsEstadoCivil: 'Viuvo'}, {nmConjuge: null, dsCpfConjuge: null}],
  ['with further fields', {idAlunoDevSolidario: 5, extra: 1} as object, {idAlunoDevSolidario: 5, extra: 1}],
])('sends a debtor %s', (_caso, mudancas, esperado) =>
  expect(montarDevedor({...brasileiro, ...mudancas})).toMatchObject({
    ...esperado,
    dtNascimento: '1970-05-10T03:00:00.000Z',
  }),
);

// The listed debtor has id 5, so only the last case is compared with itself and left out.
it.each<[string, DevedorSolidario, boolean]>([
  ['the CPF of a listed one', {dsCpf: '52998224725'}, true],
  ['the CPF of a listed spouse', {dsCpf: '12345678909'}, true],
  ['a spouse who is listed', {dsCpf: '1', dsCpfConjuge: '529.982.247-25'}, true],
  ['a CPF of its own', {dsCpf: '1'}, false],
  ['its own CPF while it is edited', {idAlunoDevSolidario: 5, dsCpf: '52998224725'}, false],
])('finds a repetition: %s', (_caso, devedor, esperado) =>
  expect(isRepetido(devedor, [{...brasileiro, ...conjuge, idAlunoDevSolidario: 5}])).toBe(esperado),
);

it('sends a debtor who came as numbers with the whole CPF and the same birthday', () => {
  // The number has ten digits because the leading zero is lost. The date is midnight UTC on 10 May
  // (month 4 counts from zero), which is still 9 May at UTC−3, so a conversion to local time would
  // send the wrong day.
  const recebido = {...brasileiro, dsCpf: 1234567890, dtNascimento: Date.UTC(1970, 4, 10)} as object;
  expect(montarDevedor(paraEditar(recebido))).toMatchObject({
    dsCpf: '01234567890',
    dtNascimento: '1970-05-10T03:00:00.000Z',
  });
  expect(isRepetido({dsCpf: '012.345.678-90'}, [recebido])).toBe(true);
});

// Only the first ": " separates the field from the reason, so a later one survives.
it.each([
  [{errors: [{message: 'dsCpf: CPF: repetido'}]}, 'CPF: repetido'],
  [{errors: [{message: 'Recusado'}]}, 'Recusado'],
  [{errors: [null]}, 'Tivemos um problema ao salvar o devedor solidário. Tente novamente.'],
  ['<html>', 'Tivemos um problema ao salvar o devedor solidário. Tente novamente.'],
])('tells why %j refuses', (data, esperado) => expect(motivoDaRecusa(data)).toBe(esperado));
