/*
 * Shows the attachment field in each layout, once empty and once with a file in place. Uploads go
 * through mainApi, so trying one out needs an API that answers.
 */
import {useState} from 'react';

import {mainApi} from '@/api/main/MainApi';
import type {CallConfig} from '@/core/http/types';
import {AnexoComponent} from '@/shared/attachments/AnexoComponent';
import {AnexoLayout, type ArquivoAnexo} from '@/shared/attachments/ArquivoAnexo';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {Exemplo} from '../Exemplo';
import {Pagina} from '../Pagina';

/**
 * The uri carries the percentage, so files at 60 and 100 differ in it. The long name shows how a
 * layout copes with it.
 */
const pronto = (percent: number): ArquivoAnexo => ({
  uri: `exemplo:${percent}`,
  file: 'Relatorio_final_do_estagio_supervisionado_em_ambiente_escolar.pdf',
  name: 'Relatorio_final_do_estagio_supervisionado_em_ambiente_escolar.pdf',
  size: 1048576,
  percent,
  extension: 'pdf',
});

function Formulario({layout, inicial}: {layout: number; inicial?: ArquivoAnexo}) {
  const {postArquivoGeral} = mainApi();
  // inicial is read on the first render only.
  const [arquivos, setArquivos] = useState<ArquivoAnexo[]>(inicial ? [inicial] : []);
  return (
    <>
      <AnexoComponent
        arquivos={arquivos}
        updateArquivosState={(lista, enviar) => {
          // The copy gives React a new reference, so the list renders again even if the array was
          // changed in place.
          setArquivos([...lista]);
          enviar?.();
        }}
        apiUploadArquivo={(fields: FormData, config: CallConfig) => postArquivoGeral({fields, config})}
        layout={layout}
      />
      {!inicial && <SharedButtonComponent onPress={() => setArquivos([])}>Cancelar</SharedButtonComponent>}
    </>
  );
}

/**
 * The reduced layout gets a file at 60 percent, the others one at 100.
 */
export default function AttachmentsPage() {
  return (
    <Pagina>
      {Object.entries(AnexoLayout).map(([nome, layout]) => (
        <Exemplo key={nome} titulo={nome}>
          <Formulario layout={layout} />
          <Formulario layout={layout} inicial={pronto(layout === AnexoLayout.REDUZIDO ? 60 : 100)} />
        </Exemplo>
      ))}
    </Pagina>
  );
}
