/*
 * Holds the state of the credit transfer step and its actions. It combines the question, the
 * chosen type of course, the document list and the acceptance of the declaration into one object,
 * which the step passes down to its form. Sending builds the form data from that state, and
 * viewing a result opens a report in the browser after a confirmation.
 */
import {useState} from 'react';

import {useQuestion} from '@/core/hooks/useQuestion';
import {path, raw} from '@/core/http/path';
import {links} from '@/core/platform/phone/links';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import type {PropsDaEtapa} from '../../timeline/EtapaTimelineCaptacao';
import {usePerguntaAproveitamento} from '../PerguntaAproveitamento';
import {formularioDosDocumentos} from '../uploads/documentos';
import {useDocumentos} from '../uploads/useDocumentos';
import {useEnvioDaEtapa} from '../uploads/useEnvioDaEtapa';
import type {TipoDeCurso} from './tipos';

const RELATORIO = raw(
  '/portal/relatorioPhp/APROVEITAMENTO_ESTUDOS/REL_APROVEITAMENTO_ESTUDO_ACOMPANHAMENTO_ANALISE.php',
);

/** The server has already encoded all other characters. */
const codigoNoEndereco = (criptCode: string) => raw(criptCode.replace(/[ +&#]/g, encodeURIComponent));

export function useEtapaAproveitamentoComponentState(props: PropsDaEtapa) {
  const {inscricao, dadosAproveitamento} = props;
  const perguntar = useQuestion();
  const [tipoCurso, setTipoCurso] = useState<TipoDeCurso>();
  const [flAceiteAproveitamento, setFlAceiteAproveitamento] = useState(false);
  const documentos = useDocumentos();
  const {flEnviando, perguntarEEnviar} = useEnvioDaEtapa('aproveitamento', props);

  const abrirRelatorio = () => {
    // An absent code becomes an empty string. In a present one, spaces and the characters `+`, `&`
    // and `#` are encoded and the rest stays: `a+b c%2F` becomes `a%2Bb%20c%2F`, where encoding
    // everything would turn `%2F` into `%252F`.
    const codigo = codigoNoEndereco(String(dadosAproveitamento?.criptCode ?? ''));
    void links.open(`${EnvironmentConfig.baseSistemasEadURL}${path`${RELATORIO}?cod=${codigo}`}`);
  };

  // `usePerguntaAproveitamento` is a hook although it is called inside the object, so this return
  // must stay unconditional.
  return {
    pergunta: usePerguntaAproveitamento(props),
    tipoCurso,
    onSelecionarTipoCurso: setTipoCurso,
    ...documentos,
    flAceiteAproveitamento,
    onAceitePress: () => setFlAceiteAproveitamento(!flAceiteAproveitamento),
    flEnviando,
    // Does nothing without a type of course. The form data is passed as a function, so it isn't
    // built here at the moment of the press.
    onEnviarDocumentos: () =>
      tipoCurso &&
      perguntarEEnviar('Deseja enviar os documentos para análise?', () =>
        formularioDosDocumentos({
          inscricao,
          Token: EnvironmentConfig.tokenUploadAproveitamento,
          cboTipoDocumento2: tipoCurso.cboTipoDocumento2,
          documentos: documentos.documentos,
        }),
      ),
    // The report opens from the OK button; cancelling has no handler and leaves the step as it is.
    onVisualizarResultado: () =>
      perguntar(
        'Aviso de redirecionamento',
        'Você será redirecionado para uma página externa ao App Norvel.',
        [
          {text: 'Cancelar', style: 'cancel'},
          {text: 'OK', onPress: abrirRelatorio},
        ],
      ),
  };
}

/**
 * Derived from the hook, so a field added to its result is available to the form without a second
 * declaration.
 */
export type EstadoDoAproveitamento = ReturnType<typeof useEtapaAproveitamentoComponentState>;
