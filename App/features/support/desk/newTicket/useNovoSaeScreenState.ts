import {useState} from 'react';

import {useAvaApi} from '../../../../api/ava/AvaApi';
import type {AreaSae, AssuntoSae} from '../../../../api/ava/saeTypes';
import {useLoad} from '../../../../core/hooks/useLoad';
import {announceSave} from '../../../../core/hooks/useReloadAfterSave';
import {eventosDaTela} from '../../../../core/log/eventosDaTela';
import {useGlobalContextService} from '../../../../core/session/GlobalContextProvider';
import {useEnvioAvisado} from '../../useEnvioAvisado';
import {useAnexosDoAtendimento} from './useAnexosDoAtendimento';
import {useRegistroDeAtendimento} from './useRegistroDeAtendimento';

const {registrar, useAcessoTela} = eventosDaTela('NovoSaeScreen');

export function useNovoSaeScreenState() {
  useAcessoTela();
  const {userDetail} = useGlobalContextService();
  const {listaAreaSae, listaAssuntoSae} = useAvaApi();
  const [area, setArea] = useState<AreaSae>();
  const registrarAtendimento = useRegistroDeAtendimento();
  const [assunto, setAssunto] = useState<AssuntoSae>();
  const [dsSolicitacao, setDsSolicitacao] = useState('');
  const anexos = useAnexosDoAtendimento();

  const areas = useLoad(listaAreaSae);
  const assuntos = useLoad(async () => (area ? listaAssuntoSae(area.idArea) : {ok: true}), {
    key: area?.idArea,
  });

  const {send: salvar, flEnviando: flSalvando} = useEnvioAvisado(async () => {
    if (!area || !assunto) return undefined;
    void registrar('CLICOU', {tipoConteudo: 'BOTÃO', itemTela: 'BOTÃO SALVAR'});
    const registro = await registrarAtendimento({
      cdAluno: userDetail?.cdUsuario ?? '',
      idArea: area.idArea,
      area: area.descricao,
      idAssunto: assunto.idAssunto,
      assunto: assunto.descricao,
      descricaoSolicitacao: dsSolicitacao,
      listaAnexos: anexos.listaAnexos,
    });
    if (registro.fim === 'incerto') return undefined;
    if (registro.fim === 'falhou')
      return [
        'ERRO!',
        'Não foi possível registrar o Atendimento Eletrônico nesse momento, tente novamente mais tarde.',
      ];
    announceSave();
    return ['SUCESSO!', `Protocolo número ${registro.protocolo}.\nAtendimento cadastrado.`];
  });

  /** Why it can't be saved yet. */
  function oQueFalta(): string | undefined {
    if (!area) return 'Escolha a área.';
    if (!assunto) return 'Escolha o assunto.';
    if (!dsSolicitacao.trim()) return 'Escreva a descrição da solicitação.';
    if (anexos.flEnviando) return 'Aguarde o envio do arquivo.';
    // A picked file goes with the ticket only once it has been added.
    if (anexos.campoAnexo.arquivos.length)
      return 'Descreva o arquivo escolhido e toque em “Adicionar arquivo”, ou remova-o.';
    return undefined;
  }

  return {
    areas,
    area,
    escolherArea(nova: AreaSae) {
      if (nova.idArea === area?.idArea) return void assuntos.fetch();
      setArea(nova);
      setAssunto(undefined);
    },
    assuntos,
    assunto,
    setAssunto,
    dsSolicitacao,
    setDsSolicitacao,
    anexos,
    dsFalta: oQueFalta(),
    flSalvando,
    salvar,
  };
}
