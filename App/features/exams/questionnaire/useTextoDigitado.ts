import {useEffect, useEffectEvent, useRef, useState} from 'react';

import type {Codigo} from '../../../api/types';
import {keyValue} from '../../../core/platform/storage/keyValue';
import {useGlobalContextService} from '../../../core/session/GlobalContextProvider';
import {naSessao} from '../../../core/session/naSessao';
import {parseStored} from '../../../core/session/parseStored';
import {mesmoCodigo} from '../../../core/texts/mesmoCodigo';
import type {RespostaProps} from './Alteracao';

const CHAVE = 'respostaDigitada';
const ESPERA = 500;

interface Digitada {
  cdUsuario?: string;
  idQuestao: Codigo;
  /** The stored answer that it was to replace. */
  guardada: string;
  resposta: string;
}

/**
 * The text of an answer. The phone may end the app while the student looks something up in another one: what was typed
 * is there again afterwards. Leaving the question forgets it.
 */
export function useTextoDigitado({questao, disabled, onAlterar}: RespostaProps) {
  const {userDetail} = useGlobalContextService();
  const {idQuestao, resposta} = questao;
  const guardada = resposta?.resposta ?? '';
  const [texto, setTexto] = useState(guardada);
  const [isNaSessao] = useState(naSessao);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const gravar = (digitada?: Digitada) =>
    void keyValue.set(CHAVE, digitada ? JSON.stringify(digitada) : '').catch(() => undefined);

  const digitar = (novo: string) => {
    setTexto(novo);
    onAlterar(novo && novo !== guardada ? {resposta: novo} : undefined);
    clearTimeout(timer.current);
    const digitada = {cdUsuario: userDetail?.cdUsuario, idQuestao, guardada, resposta: novo};
    timer.current = setTimeout(() => gravar(digitada), ESPERA);
  };

  const retomar = useEffectEvent((digitada: Digitada | null) => {
    const flDaqui =
      digitada?.cdUsuario === userDetail?.cdUsuario && mesmoCodigo(digitada?.idQuestao, idQuestao);
    if (digitada && flDaqui && digitada.guardada === guardada && texto === guardada)
      digitar(digitada.resposta);
  });
  useEffect(() => {
    if (disabled) return undefined;
    let flAtual = true;
    keyValue.get(CHAVE).then(
      valor => flAtual && retomar(parseStored<Digitada>(valor)),
      () => undefined,
    );
    return () => {
      flAtual = false;
    };
  }, [disabled]);

  const esquecer = useEffectEvent(() => {
    // A login that ended under the student's hands is no wish to leave.
    if (!isNaSessao()) return;
    clearTimeout(timer.current);
    gravar();
  });
  useEffect(() => () => esquecer(), []);

  return [texto, digitar] as const;
}
