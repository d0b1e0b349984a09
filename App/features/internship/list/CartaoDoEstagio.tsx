/*
 * Draws one internship as a pressable card: a heading, then the unit and the contract's start and
 * end dates. What a press does is left to the caller.
 */
import type {EstagioAluno} from '@/api/main/ambiente/estagioTypes';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {isEstagioObrigatorio} from '../contratoDoEstagio';
import {dataDoContrato} from '../dataDoContrato';

interface Props {
  estagio: EstagioAluno;
  onPress: () => void;
}

export function CartaoDoEstagio({estagio, onPress}: Props) {
  // Each pair is a label and its value. The label ends in a space because the value follows it
  // directly, and it is also the React key, so it can't repeat. A line with a missing value is
  // left out along with its label. The heading depends on the kind: the subject for a mandatory
  // internship, the integration agent for any other.
  const linhas = [
    ['Unidade: ', estagio.nmUnidade],
    ['Início: ', dataDoContrato(estagio.dtInicioContrato)],
    ['Fim: ', dataDoContrato(estagio.dtFimContrato)],
  ];
  return (
    <SharedContainerListagemComponent onPress={onPress}>
      <SharedTextoSpanComponent>
        {isEstagioObrigatorio(estagio) ? estagio.nmDisciplina : estagio.nmAgenteIntegracao}
      </SharedTextoSpanComponent>
      {linhas.map(
        ([rotulo, valor]) =>
          valor && (
            <SharedTextoCaptionComponent key={rotulo}>
              {rotulo}
              {valor}
            </SharedTextoCaptionComponent>
          ),
      )}
    </SharedContainerListagemComponent>
  );
}
