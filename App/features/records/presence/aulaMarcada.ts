import type {AulaDada} from '@/api/gateway/frequenciaTypes';
import {isPresente, momentosAbertos, type NumeroAula, temAsPresencas, temMarcas} from './presenca';

/**
 * Today's class, with the parts (`momentos`) in which the student is marked as present. `dita` holds the marks that
 * the attendance service has sent, `aula` the marks on the screen, which the student may have changed since.
 */
export interface AulaMarcada {
  dita: AulaDada;
  aula: AulaDada;
}

const isNova = ({dita, aula}: AulaMarcada, numero: NumeroAula) =>
  isPresente(aula[`aula${numero}`]) !== isPresente(dita[`aula${numero}`]);

/** Whether the student has changed any mark since the attendance service sent the class. */
const temNovas = (marcada: AulaMarcada) =>
  momentosAbertos(marcada.aula).some(({numero}) => isNova(marcada, numero));

/**
 * Students mark for each part of a class (`momento`) whether they are present. If the attendance service sends the
 * class again (`agora`), this function copies the marks that the student has changed, but not yet sent, into the new
 * data. Marks of parts that the teacher has closed meanwhile are dropped.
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
 * Whether the student should register again, because registration is open for a part of the class (`momento`) in
 * which they aren't registered as present.
 *
 * If the student has just changed marks, parts that were already on the screen don't count, because the student has
 * left them unmarked on purpose.
 */
function faltaPresenca(marcada: AulaMarcada, guardada: AulaDada): boolean {
  const vistos = temNovas(marcada) ? momentosAbertos(marcada.aula).map(({numero}) => numero) : [];
  return momentosAbertos(guardada).some(
    ({numero, momento}) => !isPresente(momento) && !vistos.includes(numero),
  );
}

/**
 * The result of registering the student's presence. It depends on whether the attendance service has accepted the
 * request, and on what it has saved (`guardada`), if that could be read.
 */
export function fimDoRegistro(marcada: AulaMarcada, flAceito: boolean, guardada?: AulaDada) {
  // If the teacher has just closed the registration, the attendance service still accepts the request but doesn't
  // save the presence. So the saved data decides, if it could be read.
  if (guardada ? !temAsPresencas(marcada.aula, guardada) : !flAceito) return 'falhou';
  if (!temMarcas(marcada.aula)) return 'semMarcas';
  if (guardada) return faltaPresenca(marcada, guardada) ? 'faltam' : 'registrado';
  // The attendance service has accepted the request, but the app couldn't read what was saved. If the student has
  // changed a mark, the registration counts as successful. If not, the request contained nothing new, so the
  // registration counts as failed and the student can try again.
  return temNovas(marcada) ? 'registrado' : 'falhou';
}
