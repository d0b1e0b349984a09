import dayjs from 'dayjs';
import {useState} from 'react';

import type {EstagioAluno} from '../../../api/main/ambiente/estagioTypes';
import {registrosEmCurso} from '../../../core/hooks/registrosEmCurso';
import {useLoad} from '../../../core/hooks/useLoad';
import {SemConteudoComponent} from '../../../shared/lists/SemConteudoComponent';
import {SharedListagemPlaceHolderComponent} from '../../../shared/lists/SharedListagemPlaceHolderComponent';
import {Conteudo} from '../../../shared/screens/Conteudo';
import {FinalizarEstagioComponent} from './FinalizarEstagioComponent';
import {IniciarEstagioComponent} from './IniciarEstagioComponent';
import {OndeVoceEsta} from './OndeVoceEsta';
import {type Coordenadas, isFinalizada, type TipoEndereco} from './registroDePresenca';
import {chaveDoDia} from './useEnvioDePresenca';
import {useFrequenciaDeHoje} from './useFrequenciaDeHoje';

export interface LancarPresencaProps {
  estagio: EstagioAluno;
  coordenadas: Coordenadas;
  /** Loads the internships again. */
  buscarDados: () => void;
  fecharBottomSheetPai: () => void;
}

/** Clocks the student in or out, whichever comes next today. */
export function EstagioLancarPresencaComponent(props: LancarPresencaProps) {
  const {estagio} = props;
  const buscarHoje = useFrequenciaDeHoje(estagio);
  const hoje = useLoad(async () => {
    await registrosEmCurso.fim(chaveDoDia(estagio));
    return buscarHoje();
  });
  const [abertura] = useState(() => dayjs());
  const [tipoEndereco, setTipoEndereco] = useState<TipoEndereco>();

  if (tipoEndereco) return <IniciarEstagioComponent {...props} tipoEndereco={tipoEndereco} />;
  return (
    <Conteudo
      carga={hoje}
      carregando={<SharedListagemPlaceHolderComponent qtItens={4} />}
      textoFalha="Não foi possível carregar os dados da frequência.">
      {({frequencia}) => {
        if (!frequencia) return <OndeVoceEsta onEscolher={setTipoEndereco} />;
        if (isFinalizada(frequencia))
          return <SemConteudoComponent texto="Tudo certo! Você já registrou as frequências para hoje." />;
        return <FinalizarEstagioComponent {...props} frequencia={frequencia} abertura={abertura} />;
      }}
    </Conteudo>
  );
}
