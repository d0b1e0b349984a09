import {useState} from 'react';

import {useAvaApi} from '../../../../api/ava/AvaApi';
import type {AreaSae, AssuntoSae} from '../../../../api/ava/saeTypes';
import {useLoad} from '../../../../core/hooks/useLoad';
import {useHoldBack} from '../../../../core/hooks/useHoldBack';
import {useSend} from '../../../../core/hooks/useSend';
import {eventosDaTela} from '../../../../core/log/eventosDaTela';
import {useGlobalContextService} from '../../../../core/session/GlobalContextProvider';
import {useAviso} from '../../useAviso';
import {useAnexosDoAtendimento} from './useAnexosDoAtendimento';
import {useRegistroDeAtendimento} from './useRegistroDeAtendimento';

const {registrar, useAcessoTela} = eventosDaTela('NovoSaeScreen');

export function useNovoSaeScreenState() {
  useAcessoTela();
  const {userDetail} = useGlobalContextService();
  const {listaAreaSae, listaAssuntoSae} = useAvaApi();
  const avisar = useAviso();
  const [area, setArea] = useState<AreaSae>();
  const registrarAtendimento = useRegistroDeAtendimento();
  const [assunto, setAssunto] = useState<AssuntoSae>();
  const [dsSolicitacao, setDsSolicitacao] = useState('');
  const anexos = useAnexosDoAtendimento();

  const areas = useLoad(listaAreaSae);
  const assuntos = useLoad(async () => (area ? listaAssuntoSae(area.idArea) : {ok: true}), {
    key: area?.idArea,
  });

  const {send: salvar, flEnviando: flSalvando} = useSend(async () => {
    if (!area || !assunto) return;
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
    if (registro.fim === 'incerto') return;
    await (registro.fim === 'enviado'
      ? avisar('SUCESSO!', `Protocolo número ${registro.protocolo}.\nAtendimento cadastrado.`)
      : avisar(
          'ERRO!',
          'Não foi possível registrar o Atendimento Eletrônico nesse momento, tente novamente mais tarde.',
        ));
  });
  // Whoever leaves would lose every word of a ticket that didn't arrive.
  useHoldBack(() => flSalvando);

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
    // A picked file goes with the ticket only once it has been added.
    flPodeSalvar: assunto !== undefined && dsSolicitacao.trim() !== '' && !anexos.campoAnexo.arquivos.length,
    flSalvando,
    salvar,
  };
}
