/*
 * Pins down the exact bodies that are sent at the start and the end of a day, and the distance
 * used when none can be computed. `toStrictEqual` tells a missing key from one that is undefined,
 * so the tests also fix which fields must be absent.
 */
import type {EstagioAluno} from '@/api/main/ambiente/estagioTypes';
import {distanciaDoEstagio, registroDeInicio, registroDoFim} from './registroDePresenca';

/**
 * Without `cdDisciplina` the internship counts as paid. Its coordinates are texts, yet name the
 * same point as the numbers in `aqui`, hence the distance of 0.
 */
const remunerado: EstagioAluno = {nrContrato: 7, cdRa: '1-1', nrLatitude: '-23', nrLongitude: '-51'};
const obrigatorio = {...remunerado, cdDisciplina: 'EST', idTipoEstagio: 3};
const aqui = {lat: -23, lon: -51} as const;
const semPosicao = {lat: '', lon: ''} as const;

const doObrigatorio = {cdRa: '1-1', nrContrato: 7, tipoEstagio: 'ESTAGIO_OBRIGATORIO', token: 'T'};
/**
 * The token must become null here even though the tests pass 'T' for each internship.
 */
const doRemunerado = {...doObrigatorio, tipoEstagio: 'ESTAGIO_REMUNERADO', token: null};
const inicio = {
  idEstagioFrequenciaAluno: null,
  tpLocalizacao: 'OUTRO_LUGAR',
  distanciaMetros: 0,
  dsLatitude: -23,
  dsLongitude: -51,
  hrInicio: '08:00',
  hrFim: null,
  horarioAlteradoPeloAluno: false,
  dsAtividadesRealizadas: null,
};

// The paid internship has an `idTipoEstagio` of 3 as well, but its body must not contain that key.
// A mandatory one without a type sends null instead of leaving the key out.
test.each([
  ['a mandatory internship', obrigatorio, aqui, {...doObrigatorio, ...inicio, idTipoEstagio: 3}],
  [
    'one without a type',
    {...obrigatorio, idTipoEstagio: undefined},
    aqui,
    {...doObrigatorio, ...inicio, idTipoEstagio: null},
  ],
  [
    'a paid one, without a position',
    {...remunerado, idTipoEstagio: 3},
    semPosicao,
    {...doRemunerado, ...inicio, dsLatitude: '', dsLongitude: '', distanciaMetros: 501},
  ],
])('the start of a day at %s', (_, estagio, coordenadas, body) =>
  expect(
    registroDeInicio({estagio, coordenadas, tipoEndereco: 'OUTRO_LUGAR', token: 'T', hrInicio: '08:00'}),
  ).toStrictEqual(body),
);

const fim = {idEstagioFrequenciaAluno: 9, hrFim: '12:00'};

// Undefined leaves the activities out of the body, while an erased text is sent as ''. The start
// time and `lat` of the day's record must not slip into the body.
test.each([
  ['with nothing typed', obrigatorio, undefined, {...doObrigatorio, ...fim}],
  ['with a text erased again', remunerado, '', {...doRemunerado, ...fim, dsAtividadesRealizadas: ''}],
  [
    'without its angry face',
    obrigatorio,
    'Aula\u{1F621}',
    {...doObrigatorio, ...fim, dsAtividadesRealizadas: 'Aula'},
  ],
])('the end of a day %s', (_, estagio, dsAtividades, body) =>
  expect(
    registroDoFim({
      estagio,
      frequencia: {idEstagioFrequenciaAluno: 9, hrInicio: '08:00', lat: '1'},
      token: 'T',
      dsAtividades,
      hrFim: '12:00',
    }),
  ).toStrictEqual(body),
);

test.each([
  ['at the workplace', aqui, obrigatorio, 0],
  ['without a position', semPosicao, obrigatorio, 501],
  ['to a workplace that nobody has placed', aqui, {...obrigatorio, nrLatitude: null}, 501],
  ['to a coordinate that is no number', aqui, {...obrigatorio, nrLatitude: '-23,42'}, 501],
])('the distance %s', (_, coordenadas, estagio, metros) =>
  expect(distanciaDoEstagio(coordenadas, estagio)).toBe(metros),
);
