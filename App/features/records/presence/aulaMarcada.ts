import type {AulaDada} from '../../../api/gateway/frequenciaTypes';
import {isPresente, momentosAbertos, type NumeroAula, temAsPresencas, temMarcas} from './presenca';

/**
 * A class with the student's marks: `dita` as the service has sent it, `aula` with the changes that the student has
 * made since.
 */
export interface AulaMarcada {
  dita: AulaDada;
  aula: AulaDada;
}

const isNova = ({dita, aula}: AulaMarcada, numero: NumeroAula) =>
  isPresente(aula[`aula${numero}`]) !== isPresente(dita[`aula${numero}`]);

/** Whether the student has changed any mark since the service sent the class. */
const temNovas = (marcada: AulaMarcada) =>
  momentosAbertos(marcada.aula).some(({numero}) => isNova(marcada, numero));

/**
 * Applies the student's changes to the class as the service sends it now. A change is kept as long as its moment is
 * open.
 */
export function levarMarcas(marcada: AulaMarcada, agora: AulaDada): AulaMarcada {
  if (marcada.aula.idAula !== agora.idAula) return {dita: agora, aula: agora};
  const novas = momentosAbertos(agora).filter(({numero}) => isNova(marcada, numero));
  const comAsDe = (outra: AulaDada): AulaDada => ({
    ...agora,
    ...Object.fromEntries(
      novas.map(({numero, momento}) => [
        `aula${numero}`,
        {...momento, frequencia: outra[`aula${numero}`]?.frequencia},
      ]),
    ),
  });
  return {dita: comAsDe(marcada.dita), aula: comAsDe(marcada.aula)};
}

/**
 * Whether the service has an open moment in which the student counts as absent without knowing it. If the student has
 * just changed marks, the moments visible on the screen don't count: the student has left them out on purpose.
 */
function faltaPresenca(marcada: AulaMarcada, guardada: AulaDada): boolean {
  const vistos = temNovas(marcada) ? momentosAbertos(marcada.aula).map(({numero}) => numero) : [];
  return momentosAbertos(guardada).some(
    ({numero, momento}) => !isPresente(momento) && !vistos.includes(numero),
  );
}

/**
 * The result of a registration. It depends on whether the service has accepted the request, and on what the service
 * has saved (`guardada`), if that could be read.
 */
export function fimDoRegistro(marcada: AulaMarcada, flAceito: boolean, guardada?: AulaDada) {
  // The service also accepts marks for a moment that the teacher has just closed, but doesn't save them. So the saved
  // data decides, if it could be read.
  if (guardada ? !temAsPresencas(marcada.aula, guardada) : !flAceito) return 'falhou';
  if (!temMarcas(marcada.aula)) return 'semMarcas';
  if (guardada) return faltaPresenca(marcada, guardada) ? 'faltam' : 'registrado';
  // If the student has changed no mark, an accepted request says nothing about moments that were opened since.
  return temNovas(marcada) ? 'registrado' : 'falhou';
}
