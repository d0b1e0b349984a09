import {useState} from 'react';

import {removeCaracteresASCII} from '../../../core/texts/emoji';
import {SharedButtonComponent} from '../../../shared/buttons/SharedButtonComponent';
import {CustomTextAreaInput} from '../../../shared/fields/CustomTextAreaInput';
import {SemConteudoComponent} from '../../../shared/lists/SemConteudoComponent';
import {Colors} from '../../../theme/Colors';
import {moderateScale} from '../../../theme/moderateScale';
import type {RespostaProps} from './Alteracao';
import {TituloResposta} from './TituloResposta';

const EXPIRADA =
  'Não há resposta para esta questão. Você não poderá respondê-la, pois a questão está expirada.';

/** An essay. Emoji go as they are typed. */
export function QuestaoDissertativaComponent({
  questao,
  disabled,
  flEncerrada,
  flEnviando,
  onAlterar,
  onResponder,
}: RespostaProps) {
  const guardada = questao.resposta?.resposta ?? '';
  const [texto, setTexto] = useState(guardada);
  const onDigitar = (digitado: string) => {
    const resposta = removeCaracteresASCII(digitado);
    setTexto(resposta);
    onAlterar(resposta && resposta !== guardada ? {resposta} : undefined);
  };
  return (
    <>
      {flEncerrada && !texto ? (
        <SemConteudoComponent texto={EXPIRADA} />
      ) : (
        <>
          <TituloResposta>SUA RESPOSTA</TituloResposta>
          <CustomTextAreaInput
            mode="outlined"
            multiline
            height={moderateScale(300)}
            accessibilityLabel="Sua resposta"
            placeholder="Deixe sua resposta aqui"
            value={texto}
            onChangeText={onDigitar}
            editable={!disabled && !flEnviando}
          />
        </>
      )}
      <SharedButtonComponent
        buttonColor={Colors.cello}
        textColor={Colors.white}
        disabled={disabled || !texto}
        loading={flEnviando}
        onPress={() => onResponder({resposta: texto})}>
        Responder
      </SharedButtonComponent>
    </>
  );
}
