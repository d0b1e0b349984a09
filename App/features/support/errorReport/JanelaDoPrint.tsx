import {AnexoComponent} from '../../../shared/attachments/AnexoComponent';
import {AnexoLayout, type ArquivoAnexo} from '../../../shared/attachments/ArquivoAnexo';
import {SharedButtonComponent} from '../../../shared/buttons/SharedButtonComponent';
import {JanelaComCartao} from '../../../shared/sheets/JanelaComCartao';

interface Props {
  arquivos: ArquivoAnexo[];
  setArquivos: (arquivos: ArquivoAnexo[]) => void;
  onFechar: () => void;
}

/** Where the student chooses a picture of the fault. Only its button closes it. */
export function JanelaDoPrint({arquivos, setArquivos, onFechar}: Props) {
  return (
    <JanelaComCartao>
      <AnexoComponent
        layout={AnexoLayout.PADRAO}
        texto="Incluir anexo"
        fileType="images"
        arquivos={arquivos}
        updateArquivosState={(lista, enviar) => {
          setArquivos([...lista]);
          enviar?.();
        }}
        // The picture goes with the report.
        apiUploadArquivo={() => undefined}
      />
      <SharedButtonComponent onPress={onFechar}>OK</SharedButtonComponent>
    </JanelaComCartao>
  );
}
