import {useEffect, useMemo, useState} from 'react';

import {avaApi} from '@/api/ava/AvaApi';
import type {AnexoSolicitacaoSae} from '@/api/ava/saeTypes';
import {answerOr} from '@/core/basics/quietly';
import {useSend} from '@/core/hooks/useSend';
import {screenEvents} from '@/core/log/screenEvents';
import {pickedFile} from '@/core/platform/files/pickedFile';
import {type Draft, draftOf} from '@/core/session/draftOf';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import type {ArquivoAnexo} from '@/shared/attachments/ArquivoAnexo';
import {useAviso} from '../../useAviso';

const {logEvent} = screenEvents('NovoSaeScreen');

interface Anexos {
  /** Picked, but not uploaded yet. */
  arquivos: ArquivoAnexo[];
  dsAnexo: string;
  /** Already uploaded. */
  listaAnexos: AnexoSolicitacaoSae[];
}

/** The files are uploaded one by one before the ticket, which then only names them. */
export function useAnexosDoAtendimento() {
  const {userDetail} = useGlobalContextService();
  const cdUsuario = userDetail?.cdUsuario;
  const {uploadArquivoSae} = avaApi();
  const avisar = useAviso();
  const [arquivos, setArquivos] = useState<Anexos['arquivos']>([]);
  const [dsAnexo, setDsAnexo] = useState('');
  const [listaAnexos, setListaAnexos] = useState<Anexos['listaAnexos']>([]);

  const rascunho = useMemo(() => draftOf<Anexos>('anexosDoAtendimento', cdUsuario, 'novo'), [cdUsuario]);
  const [lido, setLido] = useState<Draft<Anexos>>();
  useEffect(() => {
    // Before the stored draft has been read, the empty fields would overwrite it.
    if (lido === rascunho) rascunho.save({arquivos, dsAnexo, listaAnexos});
  }, [lido, rascunho, arquivos, dsAnexo, listaAnexos]);

  async function guardar({uri, name, extension, size = 0}: ArquivoAnexo): Promise<boolean> {
    const resposta = await uploadArquivoSae({
      codAluno: cdUsuario ?? '',
      // The support desk expects "image/png" for every kind of file.
      file: `data:image/png;base64,${await pickedFile.base64(uri)}`,
      nameFile: name,
      typeFile: extension,
      sizeFile: size,
    });
    return resposta.ok && Boolean(resposta.data?.sucess);
  }

  const {send: adicionar, flEnviando} = useSend(async () => {
    void logEvent('CLICOU', {tipoConteudo: 'BOTÃO', itemTela: 'BOTÃO ADICIONAR ANEXO'});
    const [arquivo] = arquivos;
    if (!arquivo) return avisar('ATENÇÃO!', 'Escolha o arquivo que deseja adicionar.');
    if (!(await answerOr(false, () => guardar(arquivo))))
      return avisar('ATENÇÃO!', 'Ops! Tivemos um problema ao fazer o upload do arquivo.');
    const {name, extension: type, size = 0} = arquivo;
    const anexo = {
      descricaoAnexo: dsAnexo,
      adicionadoPor: userDetail?.nmUsuario ?? '',
      anexo: {name, type, size},
    };
    setListaAnexos(lista => [anexo, ...lista]);
    setArquivos([]);
    // During the upload the student may already have typed the description of the next file.
    setDsAnexo(atual => (atual === dsAnexo ? '' : atual));
    return undefined;
  });

  return {
    campoAnexo: {
      arquivos,
      updateArquivosState: (lista: ArquivoAnexo[], enviar?: () => void) => {
        setArquivos([...lista]);
        enviar?.();
      },
      // `adicionar` uploads the file, once the student has described it.
      apiUploadArquivo: () => undefined,
    },
    dsAnexo,
    setDsAnexo,
    listaAnexos,
    adicionar,
    remover: (anexo: AnexoSolicitacaoSae) => setListaAnexos(lista => lista.filter(um => um !== anexo)),
    async retomar(flTexto: boolean) {
      const guardados = flTexto ? await rascunho.read() : null;
      if (guardados) {
        setArquivos(atuais => (atuais.length ? atuais : guardados.arquivos));
        setDsAnexo(atual => atual || guardados.dsAnexo);
        setListaAnexos(atuais => [...atuais, ...guardados.listaAnexos]);
      }
      setLido(rascunho);
    },
    esvaziar() {
      setListaAnexos([]);
      setDsAnexo('');
      // If the student has left the form meanwhile, the next form would otherwise start with these files.
      rascunho.forget();
    },
    flEnviando,
  };
}

export type AnexosDoAtendimento = ReturnType<typeof useAnexosDoAtendimento>;
