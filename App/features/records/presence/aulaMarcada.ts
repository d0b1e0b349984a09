import type {AulaDada} from '../../../api/gateway/frequenciaTypes';
import {isPresente, momentosAbertos, type NumeroAula, temAsPresencas, temMarcas} from './presenca';

/** A class as the student knows it from the service, and with what he has marked since. */
export interface AulaMarcada {
  dita: AulaDada;
  aula: AulaDada;
}

const isNova = ({dita, aula}: AulaMarcada, numero: NumeroAula) =>
  isPresente(aula[`aula${numero}`]) !== isPresente(dita[`aula${numero}`]);

/** Whether he has marked anything since, or taken it back. */
const temNovas = (marcada: AulaMarcada) =>
  momentosAbertos(marcada.aula).some(({numero}) => isNova(marcada, numero));

/** His marks on the class as the service tells it by now: each stays while its moment is open. */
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
 * Whether the service holds an open moment in which he counts as absent without knowing it: whoever has just marked
 * some has left out the others that he saw.
 */
function faltaPresenca(marcada: AulaMarcada, guardada: AulaDada): boolean {
  const vistos = temNovas(marcada) ? momentosAbertos(marcada.aula).map(({numero}) => numero) : [];
  return momentosAbertos(guardada).some(
    ({numero, momento}) => !isPresente(momento) && !vistos.includes(numero),
  );
}

/** How a registration has ended, by the service's answer and by what it holds since, where that could be read. */
export function fimDoRegistro(marcada: AulaMarcada, flAceito: boolean, guardada?: AulaDada) {
  // The service says yes also to a moment that the teacher has just closed, and keeps nothing.
  if (guardada ? !temAsPresencas(marcada.aula, guardada) : !flAceito) return 'falhou';
  if (!temMarcas(marcada.aula)) return 'semMarcas';
  if (guardada) return faltaPresenca(marcada, guardada) ? 'faltam' : 'registrado';
  // A yes to old marks tells nothing of the moments opened since.
  return temNovas(marcada) ? 'registrado' : 'falhou';
}
