/*
 * Fixes the text about automatic Pix as the explanation of the shared header, leaving title and
 * subtitle to the caller.
 */
import {CabecalhoComExplicacao} from '../CabecalhoComExplicacao';
import {FinanceiroPixAutomaticoMensagemSobreComponent} from './FinanceiroPixAutomaticoMensagemSobreComponent';

interface Props {
  dsTitulo: string;
  dsSubtitulo: string;
}

export const CabecalhoPixAutomatico = (titulo: Props) => (
  <CabecalhoComExplicacao {...titulo} explicacao={FinanceiroPixAutomaticoMensagemSobreComponent} />
);
