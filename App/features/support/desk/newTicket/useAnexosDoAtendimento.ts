import {useState} from 'react';

import {useAvaApi} from '../../../../api/ava/AvaApi';
import type {AnexoSolicitacaoSae} from '../../../../api/ava/saeTypes';
import {useSend} from '../../../../core/hooks/useSend';
import {eventosDaTela} from '../../../../core/log/eventosDaTela';
import {pickedFile} from '../../../../core/platform/files/pickedFile';
import {answerOr} from '../../../../core/platform/quietly';
import {useGlobalContextService} from '../../../../core/session/GlobalContextProvider';
import type {ArquivoAnexo} from '../../../../shared/attachments/ArquivoAnexo';
import {useAviso} from '../../useAviso';

const {registrar} = eventosDaTela('NovoSaeScreen');

/** The files of a ticket: each is described and sent by itself, before the ticket that names it. */
export function useAnexosDoAtendimento() {
  const {userDetail} = useGlobalContextService();
  const {uploadArquivoSae} = useAvaApi();
  const avisar = useAviso();
  /** The file in the box; there is never more than one. */
  const [arquivos, setArquivos] = useState<ArquivoAnexo[]>([]);
  const [dsAnexo, setDsAnexo] = useState('');
  /** Newest first. */
  const [listaAnexos, setListaAnexos] = useState<AnexoSolicitacaoSae[]>([]);

  async function guardar({uri, name, extension, size = 0}: ArquivoAnexo): Promise<boolean> {
    const resposta = await uploadArquivoSae({
      codAluno: userDetail?.cdUsuario ?? '',
      // The service desk wants this very beginning for every kind of file.
      file: `data:image/png;base64,${await pickedFile.base64(uri)}`,
      nameFile: name,
      typeFile: extension,
      sizeFile: size,
    });
    return resposta.ok && Boolean(resposta.data?.sucess);
  }

  const {send: adicionar, flEnviando} = useSend(async () => {
    void registrar('CLICOU', {tipoConteudo: 'BOTÃO', itemTela: 'BOTÃO ADICIONAR ANEXO'});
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
    // The description of the next file may stand there already.
    setDsAnexo(atual => (atual === dsAnexo ? '' : atual));
    return undefined;
  });

  return {
    /** The properties of `AnexoComponent`. */
    campoAnexo: {
      arquivos,
      updateArquivosState: (lista: ArquivoAnexo[], enviar?: () => void) => {
        setArquivos([...lista]);
        enviar?.();
      },
      // The file goes out once it is described.
      apiUploadArquivo: () => undefined,
    },
    dsAnexo,
    setDsAnexo,
    listaAnexos,
    adicionar,
    remover: (anexo: AnexoSolicitacaoSae) => setListaAnexos(lista => lista.filter(um => um !== anexo)),
    /** Those of a ticket that went out before: the service desk has them still. */
    retomar: (anexos: AnexoSolicitacaoSae[]) => setListaAnexos(lista => (lista.length ? lista : anexos)),
    esvaziar() {
      setListaAnexos([]);
      setDsAnexo('');
    },
    flEnviando,
  };
}

export type AnexosDoAtendimento = ReturnType<typeof useAnexosDoAtendimento>;
