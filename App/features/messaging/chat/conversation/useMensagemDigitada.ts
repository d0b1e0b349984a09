import {useEffect, useMemo, useState} from 'react';

import type {CentralAnexo} from '@/api/main/anexosTypes';
import type {Texto} from '@/api/types';
import {operations} from '@/core/hooks/operations';
import type {Outcome} from '@/core/http/sendOnce';
import {draftOf} from '@/core/session/draftOf';
import type {TypedText} from '@/shared/fields/useFieldText';
import type {ArquivosAnexados} from '../../useArquivosAnexados';

export function useMensagemDigitada(id: number, cdUsuario: Texto | undefined, operation: string) {
  const rascunhos = useMemo(
    () => ({
      texto: draftOf<TypedText>('mensagemDigitada', cdUsuario, id),
      anexo: draftOf<ArquivosAnexados<CentralAnexo>>('anexoDaMensagem', cdUsuario, id),
    }),
    [cdUsuario, id],
  );
  const [nrEnviadas, setNrEnviadas] = useState(0);
  const onEnviada = () => setNrEnviadas(antes => antes + 1);

  // Otherwise the text field would keep a message that was still being sent when the student came back.
  useEffect(() => {
    void operations.ended(operation).then(desfecho => {
      if ((desfecho as Outcome | undefined)?.end === 'enviado') onEnviada();
    });
  }, [operation]);

  return {
    rascunhos,
    /** Serves as the text field's `key`, so that an empty field follows each sent message. */
    nrEnviadas,
    onEnviada,
  };
}
