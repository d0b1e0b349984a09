import {useEffect, useMemo, useState} from 'react';

import {useAvaApi} from '../../../../api/ava/AvaApi';
import type {AnexoSolicitacaoSae} from '../../../../api/ava/saeTypes';
import {useSend} from '../../../../core/hooks/useSend';
import {eventosDaTela} from '../../../../core/log/eventosDaTela';
import {pickedFile} from '../../../../core/platform/files/pickedFile';
import {answerOr} from '../../../../core/platform/quietly';
import {useGlobalContextService} from '../../../../core/session/GlobalContextProvider';
import {type Rascunho, rascunhoDe} from '../../../../core/session/rascunhoDe';
import type {ArquivoAnexo} from '../../../../shared/attachments/ArquivoAnexo';
import {useAviso} from '../../useAviso';

const {registrar} = eventosDaTela('NovoSaeScreen');

interface Anexos {
  /** The file in the box; there is never more than one. */
  arquivos: ArquivoAnexo[];
  dsAnexo: string;
  /** Newest first. The service desk has them already. */
  listaAnexos: AnexoSolicitacaoSae[];
}

/**
 * The files of a ticket: each is described and sent by itself, before the ticket that names it. The phone keeps them as
 * long as the ticket's words.
 */
export function useAnexosDoAtendimento() {
  const {userDetail} = useGlobalContextService();
  const cdUsuario = userDetail?.cdUsuario;
  const {uploadArquivoSae} = useAvaApi();
  const avisar = useAviso();
  const [arquivos, setArquivos] = useState<Anexos['arquivos']>([]);
  const [dsAnexo, setDsAnexo] = useState('');
  const [listaAnexos, setListaAnexos] = useState<Anexos['listaAnexos']>([]);

  const rascunho = useMemo(() => rascunhoDe<Anexos>('anexosDoAtendimento', cdUsuario, 'novo'), [cdUsuario]);
  const [lido, setLido] = useState<Rascunho<Anexos>>();
  useEffect(() => {
    // Before that it holds those of the ticket before, which may still be on its way.
    if (lido === rascunho) rascunho.gravar({arquivos, dsAnexo, listaAnexos});
  }, [lido, rascunho, arquivos, dsAnexo, listaAnexos]);

  async function guardar({uri, name, extension, size = 0}: ArquivoAnexo): Promise<boolean> {
    const resposta = await uploadArquivoSae({
      codAluno: cdUsuario ?? '',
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
    async retomar(flTexto: boolean) {
      const guardados = flTexto ? await rascunho.ler() : null;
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
      // Whoever has left the form meanwhile opens the next one.
      rascunho.esquecer();
    },
    flEnviando,
  };
}

export type AnexosDoAtendimento = ReturnType<typeof useAnexosDoAtendimento>;
