/*
 * Offers the ways to add evidence that fit its kind: a PDF can only be picked as a file, while the
 * other kinds allow the camera, the gallery or a zip of images. Each option just calls back, and
 * the caller opens the camera or the picker.
 */
import {SharedOpcoesBottomSheetComponent} from '@/shared/sheets/SharedOpcoesBottomSheetComponent';
import {type DsTipoEvidencia, TipoEvidencia} from './tiposDeEvidencia';
import {PDF, ZIP} from './useArquivoDaEvidencia';

interface Props {
  tipoEvidencia: DsTipoEvidencia;
  onAbrirCamera: () => void;
  onEscolherFoto: () => void;
  onEscolherArquivo: (tipos: readonly string[]) => void;
}

export const EscolhaDoArquivo = ({
  tipoEvidencia,
  onAbrirCamera,
  onEscolherFoto,
  onEscolherArquivo,
}: Props) => (
  <SharedOpcoesBottomSheetComponent
    data={
      tipoEvidencia === TipoEvidencia.PDF
        ? [
            {
              id: 3,
              dsLabel: 'Inserir arquivo (.pdf)',
              cdIcone: 'file',
              // `PDF` is the list of file types to accept, unlike `TipoEvidencia.PDF`, which names
              // the kind of evidence.
              onPress: () => onEscolherArquivo(PDF),
            },
          ]
        : [
            {id: 1, dsLabel: 'Tirar uma foto', cdIcone: 'camera', onPress: onAbrirCamera},
            {id: 2, dsLabel: 'Escolher uma foto', cdIcone: 'image-album', onPress: onEscolherFoto},
            {
              id: 3,
              dsLabel: 'Inserir várias imagens (.zip)',
              cdIcone: 'file',
              // The id 3 also occurs in the other menu, but the two are never shown together.
              onPress: () => onEscolherArquivo(ZIP),
            },
          ]
    }
  />
);
