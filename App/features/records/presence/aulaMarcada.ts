import type {AulaDada} from '@/api/gateway/frequenciaTypes';
import {isPresente, momentosAbertos, type NumeroAula, temAsPresencas, temMarcas} from './presenca';

/** `dita` is the class as the student was last told, `aula` the one with the marks on the screen. */
export interface AulaMarcada {
  dita: AulaDada;
  aula: AulaDada;
}

const isNova = ({dita, aula}: AulaMarcada, numero: NumeroAula) =>
  isPresente(aula[`aula${numero}`]) !== isPresente(dita[`aula${numero}`]);

const temNovas = (marcada: AulaMarcada) =>
  momentosAbertos(marcada.aula).some(({numero}) => isNova(marcada, numero));

/** Marks of parts that the teacher has closed meanwhile are dropped. */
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

/** If the student has just changed marks, the parts that they have left unmarked don't count. */
function faltaPresenca(marcada: AulaMarcada, guardada: AulaDada): boolean {
  const vistos = temNovas(marcada) ? momentosAbertos(marcada.aula).map(({numero}) => numero) : [];
  return momentosAbertos(guardada).some(
    ({numero, momento}) => !isPresente(momento) && !vistos.includes(numero),
  );
}

/** `guardada` is what the attendance service has saved, undefined if it couldn't be read. */
export function fimDoRegistro(marcada: AulaMarcada, flAceito: boolean, guardada?: AulaDada) {
  if (guardada ? !temAsPresencas(marcada.aula, guardada, flAceito) : !flAceito) return 'falhou';
  if (!temMarcas(marcada.aula)) return 'semMarcas';
  return guardada && faltaPresenca(marcada, guardada) ? 'faltam' : 'registrado';
}
