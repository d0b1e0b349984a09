import {CabecalhoComExplicacao} from '../CabecalhoComExplicacao';
import {FinanceiroPixAutomaticoMensagemSobreComponent} from './FinanceiroPixAutomaticoMensagemSobreComponent';

interface Props {
  dsTitulo: string;
  dsSubtitulo: string;
}

/** The title of both automatic Pix screens. Tapping it opens an explanation of automatic Pix. */
export const CabecalhoPixAutomatico = (titulo: Props) => (
  <CabecalhoComExplicacao {...titulo} explicacao={FinanceiroPixAutomaticoMensagemSobreComponent} />
);
