import {AnexoComponent} from '@/shared/attachments/AnexoComponent';
import {AnexoLayout, type ArquivoAnexo} from '@/shared/attachments/ArquivoAnexo';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {CardWindow} from '@/shared/sheets/CardWindow';

interface Props {
  arquivos: ArquivoAnexo[];
  setArquivos: (arquivos: ArquivoAnexo[]) => void;
  onFechar: () => void;
}

/** A window in which the student picks a screenshot of the error. Only its "OK" button closes it. */
export function JanelaDoPrint({arquivos, setArquivos, onFechar}: Props) {
  return (
    <CardWindow>
      <AnexoComponent
        layout={AnexoLayout.PADRAO}
        texto="Incluir anexo"
        fileType="images"
        arquivos={arquivos}
        updateArquivosState={(lista, enviar) => {
          setArquivos([...lista]);
          enviar?.();
        }}
        // Uploads nothing when the picture is picked, because it is sent as a part of the report.
        apiUploadArquivo={() => undefined}
      />
      <SharedButtonComponent onPress={onFechar}>OK</SharedButtonComponent>
    </CardWindow>
  );
}
