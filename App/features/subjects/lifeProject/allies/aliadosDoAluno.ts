import type {AliadoPlanoDeEstudo} from '@/api/ava/projetoDeVida';
import {createValue} from '@/core/basics/createValue';
import {toldAsDone} from '@/core/hooks/toldAsDone';
import {session} from '@/core/session/session';
import {isSameId} from '@/core/texts/isSameId';
import {type Formulario, mesmosDados, NOVO} from './formularioDoAliado';
import type {AliadoListado} from './listaDeAliados';

interface Estado {
  lista: readonly AliadoListado[];
  formulario: Formulario;
}

const INICIO: Estado = {lista: [], formulario: NOVO};

/** Outside the component, so that an ally still being saved is listed when the section opens again. */
export const aliadosDoAluno = createValue(INICIO);
session.onRaise(() => aliadosDoAluno.change(INICIO));

const feitos = toldAsDone<readonly AliadoPlanoDeEstudo[]>();

/** A list that was just loaded may still lack the student's latest changes. */
export const comOsFeitos = (salvos: readonly AliadoPlanoDeEstudo[]) => feitos.over(salvos);

export function foiSalvo(salvo: AliadoPlanoDeEstudo): void {
  const id = salvo.ID_PLANO_DE_ESTUDO_ALIADOS;
  if (!id) return;
  const isEste = (outro: AliadoPlanoDeEstudo) => isSameId(outro.ID_PLANO_DE_ESTUDO_ALIADOS, id);
  feitos.tell(id, salvos =>
    salvos.some(outro => isEste(outro) && mesmosDados(outro, salvo))
      ? salvos
      : [...salvos.filter(outro => !isEste(outro)), salvo],
  );
}

export function foiRemovido(id: string | number): void {
  feitos.tell(id, salvos => {
    const outros = salvos.filter(outro => !isSameId(outro.ID_PLANO_DE_ESTUDO_ALIADOS, id));
    return outros.length < salvos.length ? outros : salvos;
  });
}
