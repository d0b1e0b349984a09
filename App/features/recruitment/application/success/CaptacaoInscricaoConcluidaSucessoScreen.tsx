/*
 * Confirms a sent application and leads on to the enrolment. The candidate and the admission label
 * arrive as route parameters, while name, CPF, course and place come from the flow context, so the
 * screen needs both. The button hands over to useConcluidaSucessoState, which looks the
 * application up and navigates; until it finishes, flFetching shows the button as loading and
 * disables it.
 */
import {StyleSheet} from 'react-native';

import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTextoH6Component} from '@/shared/texts/SharedTextoH6Component';
import {Colors} from '@/theme/Colors';
import {readableColor} from '@/theme/readableColor';
import {useTemaService} from '@/theme/useTemaService';
import {CadastroStepsComponent} from '../../flow/CadastroStepsComponent';
import {useCaptacaoInscricaoContextService} from '../../flow/CaptacaoInscricaoContext';
import {CaptacaoTextoConformidadeGraduacaoPosComponent} from '../../flow/CaptacaoTextoConformidadeGraduacaoPosComponent';
import {isPosGraduacao} from '../../flow/modalidades';
import type {EtapasDaInscricao} from '../../flow/navegarNaInscricao';
import {PaginaClara} from '../PaginaClara';
import {BaseCard} from './BaseCard';
import {useConcluidaSucessoState} from './useConcluidaSucessoState';

/**
 * Typed by the flow's own table of steps, so the parameters passed by trocarEtapa and those read
 * here can't drift apart.
 */
interface Props {
  route: {params: EtapasDaInscricao['CaptacaoInscricaoConcluidaSucessoScreen']};
}

export default function CaptacaoInscricaoConcluidaSucessoScreen({route: {params}}: Props) {
  const {colors} = useTemaService();
  const {lerDadosPessoais, cidadeSelecionada, cursoSelecionado, modalidadeSelecionada} =
    useCaptacaoInscricaoContextService();
  // Read from the context at render; the route's candidate isn't used for the name and CPF shown.
  const {nomeCompleto, cpf} = lerDadosPessoais();
  const {dsFormaIngressoSelecionada} = params;
  const {flFetching, onSeguirMatriculaPress} = useConcluidaSucessoState(
    params.data,
    dsFormaIngressoSelecionada,
  );
  // Pairs of label and value, drawn in this order. The label is also the React key, so each must
  // be unique. A missing value, such as nmPolo without a selected place, leaves the label standing
  // alone.
  const linhas = [
    ['Polo: ', cidadeSelecionada?.nmPolo],
    ['Data de Inscrição: ', new Date().toLocaleDateString('pt-BR')],
    ['Tipo de curso: ', cursoSelecionado?.nmCurso],
    ['Forma de Ingresso: ', dsFormaIngressoSelecionada],
    ['CPF: ', cpf],
  ];
  // The compliance text appears only for postgraduate courses. The press handler returns a
  // promise, which void discards.
  return (
    <PaginaClara>
      <CadastroStepsComponent etapaAtual={4} />
      <SharedTextoH6Component style={[styles.forte, {color: readableColor('#636363', colors)}]}>
        Tudo certo, {nomeCompleto}!
      </SharedTextoH6Component>
      <SharedTextoBody1Component style={{color: readableColor(Colors.cello, colors)}}>
        Sua inscrição foi concluída com sucesso. Agora você pode realizar sua matrícula!
      </SharedTextoBody1Component>
      {isPosGraduacao(modalidadeSelecionada) && (
        <CaptacaoTextoConformidadeGraduacaoPosComponent textAlign="left" />
      )}
      <BaseCard style={styles.cartao}>
        {linhas.map(([rotulo, valor]) => (
          <SharedTextoBody1Component key={rotulo}>
            <SharedTextoBody1Component style={styles.forte}>{rotulo}</SharedTextoBody1Component>
            {valor}
          </SharedTextoBody1Component>
        ))}
        <SharedButtonComponent
          buttonColor="#1FB40B"
          loading={flFetching}
          disabled={flFetching}
          onPress={() => void onSeguirMatriculaPress()}>
          Seguir para matrícula
        </SharedButtonComponent>
      </BaseCard>
    </PaginaClara>
  );
}

const styles = StyleSheet.create({forte: {fontWeight: 'bold'}, cartao: {padding: 16, gap: 8}});
