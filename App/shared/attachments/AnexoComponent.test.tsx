import {act, screen, userEvent} from '@testing-library/react-native';
import {useState} from 'react';

import type {CallConfig} from '@/core/http/types';
import {documentPicker, type PickedDocument} from '@/core/platform/files/documentPicker';
import {renderInApp} from '@/testing/renderInApp';
import {AnexoComponent} from './AnexoComponent';
import {AnexoLayout, type ArquivoAnexo} from './ArquivoAnexo';

const MB = 1048576;
const ESCOLHER = 'Clique aqui e selecione o arquivo para upload';

const envio = {config: {} as CallConfig, end: (_error?: Error) => {}};
const apiUploadArquivo = jest.fn(
  (...[, config, , , arquivo]: [FormData, CallConfig, number, unknown, ArquivoAnexo]) => {
    envio.config = config;
    return new Promise<void>((resolve, reject) => {
      envio.end = error => {
        if (error) return reject(error);
        arquivo.uploaded = {name: 'a1b2.pdf'};
        resolve();
      };
    });
  },
);

interface Opcoes {
  tamanhoMax?: number | string;
  layout?: number;
}

function Formulario({tamanhoMax, layout = AnexoLayout.REDUZIDO}: Opcoes) {
  const [arquivos, setArquivos] = useState<ArquivoAnexo[]>([]);
  return (
    <AnexoComponent
      arquivos={arquivos}
      updateArquivosState={(lista, enviar) => {
        setArquivos([...lista]);
        enviar?.();
      }}
      apiUploadArquivo={apiUploadArquivo}
      layout={layout}
      tamanhoMax={tamanhoMax}
    />
  );
}

async function abrir(opcoes: Opcoes = {}) {
  await renderInApp(<Formulario {...opcoes} />, {login: null});
  return screen.findByText(opcoes.layout === AnexoLayout.PADRAO ? /PROCURAR/ : ESCOLHER);
}

async function escolher(documento: Partial<PickedDocument>, opcoes?: Opcoes) {
  const picked = {uri: 'blob:1', name: 'Relatório Final.rev.PDF', mimeType: 'application/pdf', ...documento};
  jest.spyOn(documentPicker, 'pick').mockResolvedValue([picked]);
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response('conteúdo'));
  await userEvent.press(await abrir(opcoes));
}
afterEach(() => jest.restoreAllMocks());

test.each([
  [undefined, 40 * MB - 1, null],
  [undefined, 40 * MB, '40 MB'],
  [0, 40 * MB, '40 MB'],
  ['10', 10 * MB, '10 MB'],
  ['10', undefined, null],
])('with the limit %j a file of %j bytes is refused: %j', async (tamanhoMax, size, limite) => {
  await escolher({size}, {tamanhoMax});
  if (limite)
    expect(
      await screen.findByText(
        `Ops! O tamanho do arquivo escolhido é maior que o limite suportado.(${limite})`,
      ),
    ).toBeTruthy();
  else expect(await screen.findByText('Relatorio_Final_rev.PDF')).toBeTruthy();
});

test('a file that can’t be read is told, and the second of two taps says nothing', async () => {
  const problema = 'Ops! Tivemos um problema ao fazer o upload do arquivo.';
  let falhar = (_motivo: Error) => {};
  jest
    .spyOn(documentPicker, 'pick')
    .mockRejectedValue(new Error('Different document picking in progress.'))
    .mockImplementationOnce(() => new Promise((_, reject) => (falhar = reject)));
  const procurar = await abrir({layout: AnexoLayout.PADRAO});
  await userEvent.press(procurar);
  await userEvent.press(procurar);
  expect(screen.queryByText(problema)).toBeNull();
  await act(() => falhar(new Error('Failed to read the selected document.')));
  expect(await screen.findByText(problema)).toBeTruthy();
});

test('a file can be removed once its upload has failed halfway, not before', async () => {
  await escolher({size: 1000});
  const remover = () => screen.getByLabelText('Remover o arquivo');
  await screen.findByText('Relatorio_Final_rev.PDF');
  await act(() => envio.config.onUploadProgress?.({loaded: 509}));
  expect(screen.getByLabelText('Progresso do envio').props['aria-valuenow']).toBe(50);
  expect(remover()).toBeDisabled();

  await act(() => envio.end(new Error('cut')));
  expect(remover()).toBeEnabled();
  await userEvent.press(remover());
  expect(await screen.findByText(ESCOLHER)).toBeTruthy();

  await act(() => envio.config.onUploadProgress?.({loaded: 700}));
  expect(screen.getByText(ESCOLHER)).toBeTruthy();
});

test('a picked file says how far it has come, and when it has arrived', async () => {
  await escolher({size: 1000}, {layout: AnexoLayout.PADRAO});
  expect(await screen.findByText('Carregando arquivo… 0%')).toBeTruthy();
  await act(() => envio.config.onUploadProgress?.({loaded: 1100}));
  expect(screen.getByText('Carregando arquivo… 99%')).toBeTruthy();
  await act(() => envio.end());
  expect(screen.getByText('Arquivo carregado')).toBeTruthy();
});
