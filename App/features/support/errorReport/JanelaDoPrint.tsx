/*
 * Lets the student pick a picture for the error report in a window over the form; the list stays
 * with the caller, and nothing is uploaded from here.
 */
import {AnexoComponent} from '@/shared/attachments/AnexoComponent';
import {AnexoLayout, type ArquivoAnexo} from '@/shared/attachments/ArquivoAnexo';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {CardWindow} from '@/shared/sheets/CardWindow';

interface Props {
  arquivos: ArquivoAnexo[];
  setArquivos: (arquivos: ArquivoAnexo[]) => void;
  onFechar: () => void;
}

export function JanelaDoPrint({arquivos, setArquivos, onFechar}: Props) {
  return (
    <CardWindow>
      <AnexoComponent
        layout={AnexoLayout.PADRAO}
        texto="Incluir anexo"
        fileType="images"
        arquivos={arquivos}
        updateArquivosState={(lista, enviar) => {
          // A new array makes React see a change even if the component passes the same list again.
          setArquivos([...lista]);
          // Runs after the list is handed over, and may be missing.
          enviar?.();
        }}
        // The picture is sent as a part of the report.
        apiUploadArquivo={() => undefined}
      />
      <SharedButtonComponent onPress={onFechar}>OK</SharedButtonComponent>
    </CardWindow>
  );
}
