/*
 * Lets the applicant choose country, type of course, course, state and city of the study centre,
 * in that order, and then sends the choice. Each field writes to the shared flow through
 * `definir`, and `useListasDoCurso` derives the next lists from that flow. A choice also clears
 * the later ones that depend on it, so an old city can't be sent with a new course. For a type
 * that ends in "TEC" the page also asks about secondary school.
 */
import {CustomSelectMenu} from '@/shared/fields/CustomSelectMenu';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {Colors} from '@/theme/Colors';
import {BotaoDeSeguir} from '../BotaoDeSeguir';
import {FundoDoCampo} from '../FundoDoCampo';
import {PaginaEscura} from '../PaginaEscura';
import {isImpedido, statusEnsinoMedio} from './ensinoMedio';
import {SelecaoDaLista} from './SelecaoDaLista';
import {useFormularioCursoState} from './useFormularioCursoState';
import {useListasDoCurso} from './useListasDoCurso';

/**
 * The page keeps no state of its own: the choices live in the flow, and the form's hook says when
 * the button is busy or disabled.
 */
export default function CaptacaoInscricaoFormularioCursoScreen() {
  const {fluxo, flOcupado, flDesabilitado, salvarInteresse} = useFormularioCursoState();
  const {definir, modalidadeSelecionada, statusEnsinoMedioSelecionado: ensinoMedio} = fluxo;
  // The types of course come with the flow and not from a request. Their field borrows the loading
  // state of the countries but drops the failure, so that only the country field offers a retry.
  const {paises, cursos, estados, polos} = useListasDoCurso(fluxo);
  // Spread into `definir`, these undefined values erase earlier choices. A new course clears state
  // and city through `semLugar`.
  const semLugar = {estadoSelecionado: undefined, cidadeSelecionada: undefined};
  // A new country or type clears the course as well, and with it state and city. Both objects must
  // stay in step with the order of the fields.
  const semCurso = {cursoSelecionado: undefined, ...semLugar};
  // Such as "PRO" of "EAD-PRO", which is also part of the codes of these courses.
  const tipo = modalidadeSelecionada?.value.split('-')[1];

  // The course list is narrowed to codes that contain `tipo`, and stays empty while no type is
  // chosen. When `isImpedido` holds, the legal notice takes the place of the button, so the choice
  // can't be sent from here.
  return (
    <PaginaEscura titulo="Onde você quer estudar?">
      <SelecaoDaLista
        rotulo="País"
        carga={paises}
        nome={({nmPais}) => nmPais}
        escolhido={fluxo.paisSelecionado?.nmPais}
        onEscolher={paisSelecionado =>
          definir({paisSelecionado, modalidadeSelecionada: undefined, ...semCurso})
        }
      />
      <SelecaoDaLista
        rotulo="Tipo de Curso"
        carga={{...paises, hasFailed: false, data: fluxo.modalidades}}
        nome={({label}) => label}
        escolhido={modalidadeSelecionada?.label}
        onEscolher={escolhida =>
          definir({
            modalidadeSelecionada: escolhida,
            statusEnsinoMedioSelecionado: undefined,
            ...semCurso,
          })
        }
      />
      <SelecaoDaLista
        multiline
        rotulo="Curso"
        carga={{...cursos, data: tipo ? cursos.data?.filter(({idCurso}) => `${idCurso}`.includes(tipo)) : []}}
        nome={({nmCurso}) => nmCurso}
        escolhido={fluxo.cursoSelecionado?.nmCurso}
        onEscolher={cursoSelecionado => definir({cursoSelecionado, ...semLugar})}
      />
      <SelecaoDaLista
        rotulo="Estado"
        carga={estados}
        nome={({nmEstado}) => nmEstado}
        escolhido={fluxo.estadoSelecionado?.nmEstado}
        onEscolher={estadoSelecionado => definir({estadoSelecionado, cidadeSelecionada: undefined})}
      />
      <SelecaoDaLista
        rotulo="Cidade do Polo"
        carga={polos}
        nome={({nmPolo}) => nmPolo}
        escolhido={fluxo.cidadeSelecionada?.nmPolo}
        onEscolher={cidadeSelecionada => definir({cidadeSelecionada})}
      />
      {tipo === 'TEC' && (
        <FundoDoCampo>
          <CustomSelectMenu
            placeholder="Ensino Médio?"
            data={statusEnsinoMedio}
            value={ensinoMedio?.id}
            valueExtractor={({id}) => id}
            labelExtractor={({descricao}) => descricao}
            multiline
            onChangeText={(_, posicao) => definir({statusEnsinoMedioSelecionado: statusEnsinoMedio[posicao]})}
          />
        </FundoDoCampo>
      )}
      {isImpedido(ensinoMedio) ? (
        <SharedTextoBody1Component style={{color: Colors.white}}>
          Conforme legislação em vigor, o MEC determina que só podem ingressar no Ensino Técnico, alunos que
          estão ao mesmo tempo e regularmente matriculados no ensino médio, ofertado por instituições ou
          escolas devidamente autorizadas.
        </SharedTextoBody1Component>
      ) : (
        <BotaoDeSeguir loading={flOcupado} disabled={flDesabilitado} onPress={() => void salvarInteresse()}>
          Acessar
        </BotaoDeSeguir>
      )}
    </PaginaEscura>
  );
}
